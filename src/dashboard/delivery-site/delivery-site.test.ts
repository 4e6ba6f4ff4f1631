/*
 * Checks which address the delivery screen starts with and what the messages of its pages lead to.
 * A message is judged by the addresses that reach the mocked browser, or by the calls of close.
 */
import { openInAppBrowser } from '@/device/browser';

import { createUri } from './addresses';
import { handlePageMessage } from './page-messages';

jest.mock('@/device/browser', () => ({ openInAppBrowser: jest.fn(async () => undefined) }));

const SITE = 'http://localhost:4101';

// An order number wins over an address, an empty one counts as missing, and its slash is encoded
// so that it stays one path segment.
test.each([
  [undefined, undefined, SITE],
  ['D1', 'https://shop.example/', `${SITE}/orders/D1`],
  ['../a b', undefined, `${SITE}/orders/..%2Fa%20b`],
  ['', 'https://shop.example/', 'https://shop.example/'],
  [undefined, 'javascript:alert(1)', SITE],
])('order %s and address %s open %s', (orderNumber, uri, opened) => {
  expect(createUri(orderNumber, uri)).toBe(opened);
});

const close = jest.fn();
// Clears the recorded calls but keeps the implementation, so the mock still returns a promise.
beforeEach(() => jest.clearAllMocks());

// The schema lets data be absent but not null, so the null message is dropped whole, while an
// unknown key does no harm.
test.each([
  ['{"type":"OPEN_POST_TRACKING_URL","data":"1&2"}', /sid1=1%262$/],
  ['{"type":"OPEN_POST_TRACKING_URL"}', /sid1=$/],
  ['{"type":"OPEN_SHOPPING_MALL_URL","data":"https://shop.example/"}', /^https:\/\/shop\.example\/$/],
  ['{"type":"OPEN_SHOPPING_MALL_URL","data":"intent://scan"}', null],
  ['{"type":"OPEN_SHOPPING_MALL_URL"}', null],
  ['{"type":"OPEN_PRICING_URL","data":null}', null],
  ['{"type":"OPEN_PRICING_URL","more":1}', /pricing$/],
])('the message %s opens %s', (text, address) => {
  handlePageMessage(text, close);
  const opened = jest.mocked(openInAppBrowser).mock.calls.map(([url]) => url);
  expect(opened).toEqual(address ? [expect.stringMatching(address)] : []);
});

test.each([
  ['{"type":"CLOSE_WEB_VIEW"}', 1],
  ['{"type":"CLOSE_WEB_VIEW","data":5}', 0],
  ['{"type":"close"}', 0],
  ['CLOSE_WEB_VIEW', 0],
  ['null', 0],
])('the message %s closes the screen %i times', (text, times) => {
  handlePageMessage(text, close);
  expect(close).toHaveBeenCalledTimes(times);
});

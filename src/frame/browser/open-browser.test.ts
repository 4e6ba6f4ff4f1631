/*
 * Checks that `openBrowser` hands http and https addresses to the in-app browser, whatever their
 * letter case, and none of the other addresses listed.
 */
import { openInAppBrowser } from '@/device/browser';

import { openBrowser } from './open-browser';

jest.mock('@/device/browser', () => ({ openInAppBrowser: jest.fn(async () => undefined) }));

test.each([
  ['https://www.bramvelt.example/terms', true],
  ['HTTP://www.bramvelt.example', true],
  ['javascript:alert(1)', false],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['file:///data/data/com.bramvelt.app', false],
  [' https:', false],
])('%s opens: %s', async (url, opens) => {
  jest.clearAllMocks();
  // A refusal may reject; only the number of calls matters, counted afresh for each address.
  await openBrowser({ url }).catch(() => undefined);
  expect(openInAppBrowser).toHaveBeenCalledTimes(opens ? 1 : 0);
});

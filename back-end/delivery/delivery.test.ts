/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import { startTestBackEnd } from '../testing';

jest.setTimeout(60_000);

/**
 * The clock is shared by the tests of this back end, so a date set by one must not last into the
 * next.
 */
const { ask, control, send, signIn } = startTestBackEnd();
afterEach(() => control('clock', { now: null }));

const ORDERS = graphql(`
  query Orders($data: GetDeliveryOrderListInput!) {
    getDeliveryOrderList(data: $data) {
      orderList {
        orderNumber
        items {
          id
          productName
        }
      }
    }
  }
`);

it("lists the user's own orders of the days asked for, newest first", async () => {
  // The clock is set before the reset, since the seeds date their orders back from it: at 21:00 on
  // 10 March in Korea, D601 falls on the 9th and D602 on the 8th.
  await control('clock', { now: '2026-03-10T12:00:00.000Z' });
  await control('reset');
  const { accessToken } = await signIn('home1');
  const numbers = async (startDate: string, endDate: string, limit = 2) => {
    const { data } = await ask(ORDERS, accessToken, { data: { limit, startDate, endDate } });
    return data?.getDeliveryOrderList.orderList.map(({ orderNumber }) => orderNumber);
  };
  // Midnight in Korea is 15:00 UTC of the day before, the moment that these orders carry.
  const [yesterday, dayBefore] = ['2026-03-08T15:00:00.000Z', '2026-03-07T15:00:00.000Z'];
  expect(await numbers('2026-02-26T15:00:00.000Z', '2026-03-10T14:59:59.999Z')).toEqual(['D601', 'D602']);
  expect(await numbers(dayBefore, yesterday, 1)).toEqual(['D601']);
  // The same moment as start and end still finds its order, so both bounds are inclusive. One
  // millisecond later, D601 is out.
  expect(await numbers(dayBefore, dayBefore)).toEqual(['D602']);
  expect(await numbers('2026-03-08T15:00:00.001Z', '2026-03-10T14:59:59.999Z')).toEqual([]);
});

// One segment may follow `orders`, but not two, and the name of the file on disk is no page.
it.each([
  ['/delivery/', 200],
  ['/delivery/orders/D601', 200],
  ['/delivery/shipping-form', 200],
  ['/delivery/orders/D601/more', 404],
  ['/delivery/site.html', 404],
])('the page %s answers %i', async (path, status) => {
  expect((await send('GET', path)).status).toBe(status);
});

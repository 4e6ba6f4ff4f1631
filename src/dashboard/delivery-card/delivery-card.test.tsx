/*
 * Draws the delivery card with prepared orders and checks both the words it shows and the span of
 * dates it asks for.
 */
import { screen } from '@testing-library/react-native';

import { draw } from '@/frame/testing/draw';

import { DeliveryDashboardListItem } from './delivery-dashboard-list-item';

jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => true }), router: {} }));

/**
 * A fixed present, from which the age of each order is counted.
 */
const NOW = new Date('2026-03-17T12:00:00.000Z');
// Microtasks and nextTick stay real, so that pending promises can settle while the clock stands
// still.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

type Status = 'REQUESTED' | 'ARRIVED' | 'INSPECTING' | 'PAYMENT_WAITING' | 'DELIVERED' | 'CANCELLED_BY_USER';

const order = (status: Status, index: number, daysAgo: number) => ({
  id: index,
  status,
  createdAt: new Date(NOW.getTime() - daysAgo * 86_400_000).toISOString(),
  orderNumber: `D${index}`,
  postTrackingNo: null,
  items: [],
});

// Statuses, their age in days and the expected texts. The two cases with a delivered parcel differ
// in age alone: after 6 days it is still told, after 8 the card reads as if empty.
test.each<[Status[], number, string[]]>([
  [[], 0, ['부대에서 편하게 쇼핑하고']],
  [['REQUESTED'], 0, ['택배신청이 완료됐어요']],
  [['CANCELLED_BY_USER', 'ARRIVED'], 2, ['이동중인 택배가 있어요']],
  [['DELIVERED'], 6, ['배송완료 되었어요', '이용해 주셔서 감사해요!']],
  [['DELIVERED'], 8, ['부대에서 편하게 쇼핑하고']],
  [['ARRIVED', 'INSPECTING'], 1, ['이동중인 택배가 있어요', '도착대기 2']],
  [['ARRIVED', 'PAYMENT_WAITING'], 1, ['이동중인 택배와', '결제대기인 택배가 있어요']],
])('%j of %i days ago read %j', async (statuses, daysAgo, texts) => {
  const { sent } = await draw(<DeliveryDashboardListItem />, {
    getDeliveryOrderList: { orderList: statuses.map((status, index) => order(status, index + 1, daysAgo)) },
  });
  for (const text of texts) expect(screen.getByText(text)).toBeVisible();
  // Twelve days back up to the end of today makes thirteen days, less the last millisecond.
  const { startDate, endDate } = sent('GetDeliveryOrderList')[0]?.['data'] as Record<string, string>;
  expect(Date.parse(endDate ?? '') - Date.parse(startDate ?? '')).toBe(13 * 86_400_000 - 1);
});

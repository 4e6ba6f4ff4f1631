/*
 * Builds the starting delivery orders, each tied to a seeded person by key and dated back from the
 * current day in Korea. The dates thus move with the clock, which must be set before seeding.
 */
import type { People } from '../accounts/people';
import { koreaDay } from '../clock';

import type { DeliveryData, DeliveryOrderRecord } from './records';

export function seedDelivery(people: People): DeliveryData {
  const deliveryOrders: DeliveryOrderRecord[] = [];

  function order(
    id: number,
    by: string,
    status: DeliveryOrderRecord['status'],
    daysAgo: number,
    products: string[],
  ): void {
    // Only these two statuses carry a tracking number, so an order that has ARRIVED has null
    // there. Order 601, SHIPPING, becomes D601 with 6012345678901.
    const isSent = status === 'SHIPPING' || status === 'DELIVERED';
    deliveryOrders.push({
      id,
      userId: people.get(by).id,
      status,
      createdAt: koreaDay({ days: -daysAgo }),
      orderNumber: `D${id}`,
      postTrackingNo: isSent ? `${id}2345678901` : null,
      products,
    });
  }

  order(501, 'soldier', 'INSPECTING', 1, ['러닝화', '기능성 양말']);
  order(502, 'soldier', 'SHIPPING', 4, ['무선 이어폰']);
  order(511, 'partner', 'REQUESTED', 0, ['핫팩', '초콜릿', '립밤']);
  order(521, 'family', 'DELIVERED', 3, ['홍삼 스틱']);
  order(531, 'suspended', 'PAYMENT_WAITING', 2, ['문제집']);

  // The delivery tests count on home1 having exactly these two orders, one and two days old.
  order(601, 'home1', 'SHIPPING', 1, ['운동화', '양말']);
  order(602, 'home1', 'PAYMENT_WAITING', 2, ['책']);
  order(611, 'home2', 'CANCELLED_BY_USER', 1, ['베개']);
  order(612, 'home2', 'ARRIVED', 2, ['손목시계']);
  order(621, 'home3', 'DELIVERED', 8, ['비타민']);
  order(631, 'home7', 'SHIPPING', 1, ['텀블러']);
  order(632, 'home7', 'SHIPPING', 2, ['슬리퍼', '수건']);

  return { deliveryOrders };
}

import type { Glyph } from '@/design/icon';

import type { DeliveryOrder } from './documents';
import { ClipboardFillIcon, CoinsFillIcon, HouseFillIcon, TruckFillIcon } from './step-icons';

type Status = DeliveryOrder['status'];

export interface DeliveryStep {
  title: string;
  icon: Glyph;
  statuses: readonly Status[];
  /** The card's title about an order at this step: a highlighted part, and what follows it. */
  label: string;
  tail: string;
}

/** A parcel's way, from its order to the barracks. */
export const deliverySteps: readonly DeliveryStep[] = [
  {
    title: '택배신청',
    icon: ClipboardFillIcon,
    statuses: ['REQUESTED'],
    label: '택배신청',
    tail: '이 완료됐어요',
  },
  {
    title: '도착대기',
    icon: TruckFillIcon,
    statuses: ['PARTIAL_ARRIVED', 'ARRIVED', 'INSPECTING', 'INSPECTION_DONE'],
    label: '이동중',
    tail: '인 택배가 있어요',
  },
  {
    title: '결제대기',
    icon: CoinsFillIcon,
    statuses: ['PAYMENT_WAITING', 'PREPARING'],
    label: '결제대기',
    tail: ' 중인 택배가 있어요',
  },
  {
    title: '배송중',
    icon: TruckFillIcon,
    statuses: ['SHIPPING'],
    label: '배송중',
    tail: '인 택배가 있어요',
  },
  {
    title: '배송완료',
    icon: HouseFillIcon,
    statuses: ['DELIVERED'],
    label: '배송완료',
    tail: ' 되었어요',
  },
];

/** Cancelled orders are at no step. */
const stepOf = (status: Status) => deliverySteps.find(({ statuses }) => statuses.includes(status));

export const getDeliveryStatusLabelText = (status: Status) => stepOf(status)?.label;
export const getDeliveryStatusTailText = (status: Status) => stepOf(status)?.tail;

const DELIVERED_DAYS = 7;

/** Whether the card shows an order: one that is on its way, or has arrived lately. */
export function isFilteredOrder({ status, createdAt }: Pick<DeliveryOrder, 'status' | 'createdAt'>) {
  if (status !== 'DELIVERED') return stepOf(status) !== undefined;
  const now = new Date();
  return new Date(createdAt).getTime() >= now.setDate(now.getDate() - DELIVERED_DAYS);
}

/*
 * Rows of delivery orders, as the seeds build them and the resolvers filter and page them.
 */
import type { Input } from '../input';

export interface DeliveryOrderRecord {
  id: number;
  userId: number;
  status: Input<'DeliveryOrderStatus'>;
  /**
   * Compared as text with the bounds of a query, so it needs their format.
   */
  createdAt: string;
  orderNumber: string;
  postTrackingNo: string | null;
  products: string[];
}

export interface DeliveryData {
  deliveryOrders: DeliveryOrderRecord[];
}

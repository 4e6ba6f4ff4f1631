/*
 * Answers the delivery queries from the shared store: a user gets only their own orders within the
 * dates asked for, and each order's items are made from its product names when asked.
 */
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { cursorPage } from '../paging';

import type { DeliveryOrderRecord } from './records';

export const delivery = {
  Query: {
    getDeliveryOrderList(
      _: unknown,
      { data: { limit, startDate, endDate } }: { data: Input<'GetDeliveryOrderListInput'> },
      context: Context,
    ) {
      const user = requireUser(context);
      const orders = context.store.data.deliveryOrders.filter(
        ({ userId, createdAt }) => userId === user.id && createdAt >= startDate && createdAt <= endDate,
      );
      // The id settles the order of rows created at the same moment.
      const { rows } = cursorPage(orders, { limit }, ({ createdAt, id }) => [createdAt, id]);
      return { orderList: rows };
    },
  },

  DeliveryOrder: {
    // Items have no ids of their own: order 601 gives 60100 and 60101, distinct up to 100 products
    // an order.
    items: ({ id, products }: DeliveryOrderRecord) =>
      products.map((productName, index) => ({ id: id * 100 + index, productName })),
  },
};

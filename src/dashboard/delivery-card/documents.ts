/*
 * Defines the query for delivery orders and derives the DeliveryOrder type from its result, so a
 * field has to be asked for here before the card can read it.
 */
import { graphql, type ResultOf } from '@/frame/data/graphql';

const stepItemFragment = graphql(`
  fragment StepItemFragment on DeliveryOrder @_unmask {
    id
    status
    postTrackingNo
    orderNumber
  }
`);

const deliveryTrackingBottomSheetFragment = graphql(`
  fragment DeliveryTrackingBottomSheetFragment on DeliveryOrder @_unmask {
    id
    items {
      id
      productName
    }
  }
`);

/**
 * Fragments spread in the query must also be in the array at its end, or their fields are unknown
 * to it.
 */
export const getDeliveryOrderListQuery = graphql(
  `
    query GetDeliveryOrderList($data: GetDeliveryOrderListInput!) {
      getDeliveryOrderList(data: $data) {
        orderList {
          id
          status
          createdAt
          ...StepItemFragment
          ...DeliveryTrackingBottomSheetFragment
        }
      }
    }
  `,
  [stepItemFragment, deliveryTrackingBottomSheetFragment],
);

export type DeliveryOrder = ResultOf<
  typeof getDeliveryOrderListQuery
>['getDeliveryOrderList']['orderList'][number];

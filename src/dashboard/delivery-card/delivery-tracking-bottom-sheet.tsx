/*
 * Lists the orders in a bottom sheet, one row each, so that one of them can be opened. The caller
 * owns the ref and presents the sheet through it, and the same ref is used here to dismiss it. A
 * pressed row hands the opening of its order to dismissWith.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { List, ListBody, ListDivider, ListRightChevronIcon, ListTitle } from '@/design/list/list';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';

import type { DeliveryOrder } from './documents';
import { useOpenDelivery } from './use-open-delivery';

interface DeliveryTrackingBottomSheetProps {
  ref: ReturnType<typeof useBottomSheetRef>;
  /**
   * An order with the products A and B gets the row title "A,B"; one without items gets an empty
   * title.
   */
  orders: readonly DeliveryOrder[];
}

export function DeliveryTrackingBottomSheet({ ref, orders }: DeliveryTrackingBottomSheetProps) {
  // Added to a fixed 40, so the last row stays clear of the system's bottom area: an inset of 34
  // makes a padding of 74.
  const { bottom } = useSafeAreaInsets();
  const { openOrder } = useOpenDelivery();
  const { dismissWith } = useDismissThen(ref);
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView style={{ paddingBottom: bottom + 40 }}>
        <BottomSheetHeader>
          <BottomSheetHeaderText>배송조회</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton />
        </BottomSheetHeader>
        <BottomSheetBody variant="slot">
          {orders.map((order) => (
            <List key={order.id} onPress={() => dismissWith(() => openOrder(order))}>
              <ListDivider />
              <ListBody>
                <ListTitle>{order.items.map(({ productName }) => productName).join(',')}</ListTitle>
              </ListBody>
              <ListRightChevronIcon />
            </List>
          ))}
        </BottomSheetBody>
      </BottomSheetView>
    </BottomSheet>
  );
}

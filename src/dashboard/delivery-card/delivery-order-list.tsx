/*
 * Draws the dashboard card for a list of delivery orders in one of three forms, chosen by their
 * number: an invitation to send a parcel, one order, or several. The two forms with orders share a
 * pressable frame, in which the button, the steps and the remaining area lead to different places.
 * With one order, the tracking button opens it at once; with several, it presents a bottom sheet
 * where one is picked. Pages are opened through useOpenDelivery.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { CardFrame } from '@/design/card-frame';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';

import { DeliveryBear } from './delivery-bear';
import { DoubleDeliveryOrdersTitle, SingleDeliveryOrderTitle } from './delivery-order-title';
import { DeliveryStepList } from './delivery-step-list';
import { DeliveryTrackingBottomSheet } from './delivery-tracking-bottom-sheet';
import type { DeliveryOrder } from './documents';
import { useOpenDelivery } from './use-open-delivery';

export function DeliveryOrderList({ orders }: { orders: readonly DeliveryOrder[] }) {
  // With three orders, the title speaks of the first two, while the steps and the sheet still get
  // the whole list.
  const [first, second] = orders;
  if (!first) return <EmptyDeliveryOrder />;
  if (!second) return <SingleDeliveryOrder order={first} />;
  return <DoubleDeliveryOrders orders={orders} first={first} second={second} />;
}

function SingleDeliveryOrder({ order }: { order: DeliveryOrder }) {
  // No onChooseOrder is passed along, since a list of one order can't put two at the same step.
  const { openOrder } = useOpenDelivery();
  return (
    <OrdersFrame onTrack={() => openOrder(order)}>
      <SingleDeliveryOrderTitle status={order.status} />
      <DeliveryStepList orders={[order]} />
    </OrdersFrame>
  );
}

interface DoubleDeliveryOrdersProps {
  orders: readonly DeliveryOrder[];
  first: DeliveryOrder;
  second: DeliveryOrder;
}

function DoubleDeliveryOrders({ orders, first, second }: DoubleDeliveryOrdersProps) {
  // Ties the two siblings together: the sheet attaches itself to this ref, and the button, or a
  // step with several orders, calls present on it. Until the sheet is mounted the ref is empty and
  // a press does nothing.
  const ref = useBottomSheetRef();
  const openSheet = () => ref.current?.present();
  return (
    <>
      <OrdersFrame onTrack={openSheet}>
        <DoubleDeliveryOrdersTitle first={first} second={second} />
        <DeliveryStepList orders={orders} onChooseOrder={openSheet} />
      </OrdersFrame>
      <DeliveryTrackingBottomSheet ref={ref} orders={orders} />
    </>
  );
}

/** The box around one's orders. It opens the site's list of them, except where something else is pressed. */
function OrdersFrame({ onTrack, children }: { onTrack: () => void; children: ReactNode }) {
  const { openDeliveryOrdersPage } = useOpenDelivery();
  return (
    // For a screen reader it would hide the buttons inside.
    <Pressable accessible={false} focusable={false} tabIndex={-1} onPress={openDeliveryOrdersPage}>
      <CardFrame className="gap-6 p-4">
        {children}
        <OutlineButton variant="tertiary" onPress={onTrack}>
          <OutlineButtonText>배송조회</OutlineButtonText>
        </OutlineButton>
      </CardFrame>
    </Pressable>
  );
}

function EmptyDeliveryOrder() {
  // There is no OrdersFrame here, so the card itself can't be pressed and the button is the way
  // on.
  const { openShippingForm } = useOpenDelivery();
  return (
    <CardFrame className="h-[314px] justify-between p-4">
      <View className="gap-1">
        <Text className="font-semibold text-title1">부대에서 편하게 쇼핑하고</Text>
        <Text className="font-semibold text-title1">우체국 택배 배송 받아보세요!</Text>
      </View>
      <DeliveryBear className="self-center" />
      <SolidButton onPress={openShippingForm}>
        <SolidButtonText>택배 신청하기</SolidButtonText>
      </SolidButton>
    </CardFrame>
  );
}

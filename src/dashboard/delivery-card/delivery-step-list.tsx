/*
 * Draws the delivery steps in a row and lights up those where an order stands. The list hands each
 * step the orders whose status belongs to it, and the step decides by their number what a press
 * does: nothing for none, opening the order for one, and the caller's onChooseOrder for more.
 */
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';

import type { DeliveryOrder } from './documents';
import { type DeliveryStep, deliverySteps } from './steps';
import { useOpenDelivery } from './use-open-delivery';

/**
 * Has to agree with the w-12 and size-12 classes in StepItem, because the gap is computed from it.
 */
const ITEM_WIDTH = 48;
/** What the card's margins and padding take of the window. */
const CARD_INSET = 64;
/**
 * The free space between two neighbouring steps. In a window 360 wide, 360 - 64 - 5 * 48 leaves
 * 56, which makes 14 for each of the 4 gaps; at a width of 304 nothing is left.
 */
const useGap = () =>
  (useWindowSize().width - CARD_INSET - deliverySteps.length * ITEM_WIDTH) / (deliverySteps.length - 1);

interface DeliveryStepListProps {
  orders: readonly DeliveryOrder[];
  /** Lets the person choose between several orders at one step. */
  onChooseOrder?: () => void;
}

/** How far the parcels have come. */
export function DeliveryStepList({ orders, onChooseOrder }: DeliveryStepListProps) {
  // The line comes first so that the circles cover it. Its middle lies at 23.25 + 0.75 = 24, half
  // the height of a circle.
  return (
    <View className="flex-row justify-between">
      <View className="absolute inset-x-6 top-[23.25px] h-[1.5px] bg-semantic-line-strong" />
      {deliverySteps.map((step) => (
        <StepItem
          key={step.title}
          step={step}
          orders={orders.filter(({ status }) => step.statuses.includes(status))}
          onChooseOrder={onChooseOrder}
        />
      ))}
    </View>
  );
}

interface StepItemProps {
  step: DeliveryStep;
  orders: readonly DeliveryOrder[];
  onChooseOrder: (() => void) | undefined;
}

function StepItem({ step: { title, icon }, orders, onChooseOrder }: StepItemProps) {
  const { openOrder } = useOpenDelivery();
  // The first order also serves as the sign that the step has any: it sets the colours, the button
  // role and whether the step takes focus.
  const [order] = orders;
  const press = () => {
    if (orders.length > 1) onChooseOrder?.();
    else if (order) openOrder(order);
  };
  // Half the gap as hitSlop lets the press areas of neighbours meet without overlapping: with a
  // gap of 14, each reaches out by 7.
  return (
    <SlopPressable
      // Also without orders: the press would otherwise reach the card, which opens the list of orders.
      onPress={press}
      {...(order ? { role: 'button' } : { focusable: false, tabIndex: -1 })}
      hitSlop={useGap() / 2}
      className="w-12 items-center gap-1.5"
    >
      <View
        className={cn(
          'size-12 items-center justify-center rounded-full bg-theme-neutral-95',
          order && 'bg-semantic-icon-primary',
        )}
      >
        <Icon as={icon} className="text-semantic-static-white" />
      </View>
      {/* With a number, the title is wider than its step. */}
      <View className="-mx-3 items-center self-stretch">
        <Text
          numberOfLines={1}
          className={cn(
            'font-medium text-caption1 text-semantic-text-alternative',
            order && 'font-semibold text-semantic-text-neutral',
          )}
        >
          {title}
          {orders.length > 1 && (
            <Text className="font-semibold text-caption1 text-semantic-text-primary"> {orders.length}</Text>
          )}
        </Text>
      </View>
    </SlopPressable>
  );
}

/*
 * Writes the headline of the delivery card from the statuses of one or two orders, with the label
 * highlighted and the rest in black. One status gives its label and tail on a single line. Two
 * orders with different labels get a line each.
 */
import { View } from 'react-native';

import { Text, type TextProps } from '@/design/text/text';

import type { DeliveryOrder } from './documents';
import { getDeliveryStatusLabelText, getDeliveryStatusTailText } from './steps';

/**
 * The props are spread last, so a className passed in would replace these classes instead of
 * adding to them.
 */
const DeliveryOrderTitleText = (props: TextProps) => (
  <Text className="font-semibold text-title1 text-semantic-static-black" {...props} />
);

const DeliveryOrderTitlePrimaryText = (props: TextProps) => (
  <Text className="font-semibold text-title1 text-semantic-text-primary" {...props} />
);

/**
 * A status that belongs to no step has neither label nor tail, and React draws nothing for either.
 */
export function SingleDeliveryOrderTitle({ status }: Pick<DeliveryOrder, 'status'>) {
  return (
    <View className="gap-1">
      <DeliveryOrderTitleText>
        <DeliveryOrderTitlePrimaryText>{getDeliveryStatusLabelText(status)}</DeliveryOrderTitlePrimaryText>
        {getDeliveryStatusTailText(status)}
      </DeliveryOrderTitleText>
      {status === 'DELIVERED' && <DeliveryOrderTitleText>이용해 주셔서 감사해요!</DeliveryOrderTitleText>}
    </View>
  );
}

interface DoubleDeliveryOrdersTitleProps {
  first: DeliveryOrder;
  second: DeliveryOrder;
}

export function DoubleDeliveryOrdersTitle({ first, second }: DoubleDeliveryOrdersTitleProps) {
  // Labels are compared, not statuses: ARRIVED and INSPECTING both give 이동중, so they share one
  // headline instead of naming the same label twice.
  const [label, otherLabel] = [first, second].map(({ status }) => getDeliveryStatusLabelText(status));
  if (label === otherLabel) return <SingleDeliveryOrderTitle status={first.status} />;
  return (
    <View className="gap-1">
      <DeliveryOrderTitleText>
        <DeliveryOrderTitlePrimaryText>{label}</DeliveryOrderTitlePrimaryText>인 택배와
      </DeliveryOrderTitleText>
      <DeliveryOrderTitleText>
        <DeliveryOrderTitlePrimaryText>{otherLabel}</DeliveryOrderTitlePrimaryText>인 택배가 있어요
      </DeliveryOrderTitleText>
    </View>
  );
}

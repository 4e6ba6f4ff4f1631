import { Children, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { tabularDigits } from './text/tabular-digits';
import { Text } from './text/text';

/** Gives the marker before the item of this number, counted from 1. */
export type CounterRenderer = (counter: number) => string;

export const bulletCounterRenderer: CounterRenderer = () => '•\u00a0';
export const numberCounterRenderer: CounterRenderer = (counter) => `${counter}.\u00a0`;

interface MarkedListProps extends ViewProps {
  counterRenderer: CounterRenderer;
  markerTextClassName?: string;
  className?: string;
  children: ReactNode;
}

/** A marker before each child; long lines wrap beside it. */
export function MarkedList({ counterRenderer, markerTextClassName, children, ...props }: MarkedListProps) {
  return (
    <View role="list" {...props}>
      {Children.toArray(children).map((child, index) => (
        <View key={index} role="listitem" className="flex-row">
          <Text className={markerTextClassName} style={tabularDigits}>
            {counterRenderer(index + 1)}
          </Text>
          <View className="shrink">{child}</View>
        </View>
      ))}
    </View>
  );
}

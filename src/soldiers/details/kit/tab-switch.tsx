/*
 * Switches between two titles with a white pill that slides under the chosen one. The parent owns
 * the index: a press only reports the other one, and nothing moves until the new index comes back
 * as a prop. That starts one shared animated position, from which the pill's place and width and
 * the fading of both titles are drawn, so they stay in step.
 */
import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, View } from 'react-native';
import {
  FadeIn,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';

interface TabSwitchProps {
  titles: readonly [string, string];
  /**
   * Either 0 or 1; a press reports 1 - index, whichever side was touched.
   */
  index: number;
  onIndexChange: (index: number) => void;
}

/** A pill with two sides. Any press turns it to the other one. */
export function TabSwitch({ titles, index, onIndexChange }: TabSwitchProps) {
  // Filled in as each side reports its layout. The update builds on the previous value, because
  // both sides may report before the next render and one would otherwise erase the other.
  const [layouts, setLayouts] = useState<Record<number, LayoutRectangle>>({});
  const position = useSharedValue(index);
  // On the first run the position already equals the index, so nothing visibly moves.
  useEffect(() => position.set(withTiming(index)), [index, position]);

  const { 0: first, 1: second } = layouts;
  // The sides may differ in width, so both values are blended: between x 4, width 60 and x 68,
  // width 50 the pill is at 36 and 55 wide halfway. The zeros are never seen, as the pill is not
  // drawn until both sides are measured.
  const slide = useAnimatedStyle(() => ({
    left: interpolate(position.get(), [0, 1], [first?.x ?? 0, second?.x ?? 0]),
    width: interpolate(position.get(), [0, 1], [first?.width ?? 0, second?.width ?? 0]),
  }));

  return (
    <View
      role="radiogroup"
      className="flex-row gap-1 rounded-full bg-semantic-fill-interactive-quaternary p-1"
    >
      {first && second && (
        <Animated.View
          entering={FadeIn}
          style={[{ position: 'absolute', top: 4, bottom: 4 }, slide]}
          className="rounded-full bg-semantic-static-white"
        />
      )}
      {titles.map((title, each) => (
        <TabSwitchItem
          key={each}
          title={title}
          index={each}
          isSelected={each === index}
          position={position}
          onPress={() => onIndexChange(1 - index)}
          onLayout={({ nativeEvent: { layout } }) => setLayouts((known) => ({ ...known, [each]: layout }))}
        />
      ))}
    </View>
  );
}

interface TabSwitchItemProps {
  title: string;
  index: number;
  isSelected: boolean;
  position: SharedValue<number>;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

function TabSwitchItem({ title, index, isSelected, position, onPress, onLayout }: TabSwitchItemProps) {
  // The distance from this side fades the two copies of the title against each other: at position
  // 0.25 the first side shows its selected copy at 0.75 and the other at 0.25.
  const selected = useAnimatedStyle(() => ({ opacity: 1 - Math.abs(position.get() - index) }));
  const unselected = useAnimatedStyle(() => ({ opacity: Math.abs(position.get() - index) }));
  // The selected copy gives the side its size, and the second lies over it without taking room.
  // The latter is hidden from screen readers, which would otherwise find the title twice.
  return (
    <SlopPressable
      role="radio"
      aria-checked={isSelected}
      aria-label={title}
      hitSlop={3}
      onPress={onPress}
      onLayout={onLayout}
      className="px-3 py-0.5"
    >
      <Animated.View style={selected}>
        <Text className="font-semibold text-body2 text-semantic-text-neutral">{title}</Text>
      </Animated.View>
      <Animated.View aria-hidden style={unselected} className="absolute inset-0 items-center justify-center">
        <Text className="font-semibold text-body2 text-semantic-text-alternative">{title}</Text>
      </Animated.View>
    </SlopPressable>
  );
}

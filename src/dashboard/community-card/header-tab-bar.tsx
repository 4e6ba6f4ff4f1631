/*
 * Draws a row of tabs whose choice belongs to the parent: a press just reports its index, and the
 * new index comes back as a prop. That index drives one shared position, from which both the pill
 * and the fading titles take their state, so they move in step. The pill is left out until each
 * title has reported its width.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import {
  FadeIn,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { arrowKeys } from '@/design/arrow-keys';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';

const GAP = 4;

interface HeaderTabBarProps {
  titles: readonly string[];
  index: number;
  onIndexChange: (index: number) => void;
}

/** A small switch: a white pill slides under the chosen title. */
export function HeaderTabBar({ titles, index, onIndexChange }: HeaderTabBarProps) {
  // Starts at the given index, so nothing slides on the first draw.
  const position = useSharedValue(index);
  // Filled by each tab's layout event. The update copies the latest list and sets one entry, so
  // events that arrive together do not overwrite each other.
  const [widths, setWidths] = useState<readonly number[]>([]);
  useEffect(() => position.set(withTiming(index)), [index, position]);

  return (
    <View
      role="tablist"
      className="flex-row rounded-full bg-semantic-fill-interactive-tertiary p-1"
      style={{ gap: GAP }}
    >
      {titles.every((_, at) => widths[at] !== undefined) && (
        <HeaderTabBarIndicator position={position} widths={widths} />
      )}
      {titles.map((title, at) => (
        <SlopPressable
          key={at}
          role="tab"
          aria-label={title}
          aria-selected={at === index}
          hitSlop={3}
          className="px-3 py-0.5"
          onPress={() => onIndexChange(at)}
          onLayout={({ nativeEvent: { layout } }) =>
            setWidths((known) => Object.assign([...known], { [at]: layout.width }))
          }
          {...arrowKeys(at === index)}
        >
          <Title title={title} index={at} position={position} />
        </SlopPressable>
      ))}
    </View>
  );
}

/**
 * Shared by both copies of a title, so that they have the same size and cover each other exactly.
 */
const TITLE = 'font-semibold text-body2';

/** Two copies, one over the other, that fade into each other. */
function Title({ title, index, position }: { title: string; index: number; position: SharedValue<number> }) {
  // Nearness to this tab, from 0 to 1. At position 0.25 the first title shows its chosen copy at
  // 0.75 and the other at 0.25. The cap keeps tabs further away at 0.
  const chosenStyle = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(Math.abs(position.get() - index), 1),
  }));
  const otherStyle = useAnimatedStyle(() => ({ opacity: Math.min(Math.abs(position.get() - index), 1) }));
  return (
    <>
      <Animated.View style={chosenStyle}>
        <Text className={`${TITLE} text-semantic-text-neutral`}>{title}</Text>
      </Animated.View>
      <Animated.View className="absolute inset-0 items-center justify-center" style={otherStyle}>
        <Text className={`${TITLE} text-semantic-text-alternative`}>{title}</Text>
      </Animated.View>
    </>
  );
}

interface HeaderTabBarIndicatorProps {
  position: SharedValue<number>;
  widths: readonly number[];
}

function HeaderTabBarIndicator({ position, widths }: HeaderTabBarIndicatorProps) {
  const indexes = widths.map((_, index) => index);
  // The left edge of each tab is the sum of the widths and gaps before it. Widths 60 and 48 give 0
  // and 64, so halfway the pill is 54 wide and 32 from the left.
  const lefts = widths.map((_, index) =>
    widths.slice(0, index).reduce((left, width) => left + width + GAP, 0),
  );
  const style = useAnimatedStyle(() => ({
    width: interpolate(position.get(), indexes, [...widths], 'clamp'),
    transform: [{ translateX: interpolate(position.get(), indexes, lefts, 'clamp') }],
  }));
  // The outer view fades in and the inner one slides, so the two animations do not share a view.
  // The inset matches the padding of the track, which puts offset 0 at the first tab.
  return (
    <Animated.View entering={FadeIn} className="absolute bottom-1 left-1 top-1">
      <Animated.View className="h-full rounded-full bg-semantic-static-white" style={style} />
    </Animated.View>
  );
}

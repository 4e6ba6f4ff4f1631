import { useEffect, useEffectEvent, useState } from 'react';
import { type LayoutChangeEvent, Pressable, View } from 'react-native';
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
import { Text } from '@/design/text/text';

import { useRequestedGroup } from './use-requested-group';

interface Route {
  key: string;
  title: string;
}

interface HeaderTabBarProps {
  navigationState: { index: number; routes: readonly Route[] };
  onIndexChange: (index: number) => void;
}

const GAP = 20;

/** The boards as large titles; a line slides under the one that is shown. */
export function HeaderTabBar({ navigationState: { index, routes }, onIndexChange }: HeaderTabBarProps) {
  const { group, timestamp } = useRequestedGroup();
  const position = useSharedValue(0);
  const [widths, setWidths] = useState<Readonly<Record<string, number>>>({});
  const isMeasured = routes.every(({ key }) => key in widths);

  useEffect(() => {
    if (isMeasured) position.set(withTiming(index));
  }, [isMeasured, index, position]);

  const showRequested = useEffectEvent(() => {
    const requested = routes.findIndex(({ key }) => key === group);
    if (requested >= 0) onIndexChange(requested);
  });
  useEffect(() => showRequested(), [timestamp]);

  return (
    <View role="tablist" className="h-full flex-row self-start" style={{ gap: GAP }}>
      {routes.map((route, at) => (
        <HeaderTabBarItem
          key={route.key}
          title={route.title}
          index={at}
          isSelected={at === index}
          position={position}
          onPress={() => onIndexChange(at)}
          onLayout={({ nativeEvent: { layout } }) =>
            setWidths((known) => ({ ...known, [route.key]: layout.width }))
          }
        />
      ))}
      {isMeasured && (
        <HeaderTabBarIndicator position={position} widths={routes.map(({ key }) => widths[key] ?? 0)} />
      )}
    </View>
  );
}

interface HeaderTabBarItemProps {
  title: string;
  index: number;
  isSelected: boolean;
  position: SharedValue<number>;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

const TITLE = 'font-bold text-headline2';

function HeaderTabBarItem({ title, index, isSelected, position, ...props }: HeaderTabBarItemProps) {
  const darkStyle = useAnimatedStyle(() => ({ opacity: 1 - Math.min(Math.abs(position.get() - index), 1) }));
  const greyStyle = useAnimatedStyle(() => ({ opacity: Math.min(Math.abs(position.get() - index), 1) }));
  return (
    <Pressable
      role="tab"
      aria-label={title}
      aria-selected={isSelected}
      className="h-full justify-center"
      {...arrowKeys(isSelected)}
      {...props}
    >
      <Animated.View style={darkStyle}>
        <Text className={TITLE}>{title}</Text>
      </Animated.View>
      <Animated.View className="absolute inset-0 justify-center" style={greyStyle}>
        <Text className={`${TITLE} text-semantic-text-assistive`}>{title}</Text>
      </Animated.View>
    </Pressable>
  );
}

function HeaderTabBarIndicator({
  position,
  widths,
}: {
  position: SharedValue<number>;
  widths: readonly number[];
}) {
  const indexes = widths.map((_, index) => index);
  const lefts = widths.map((_, index) =>
    widths.slice(0, index).reduce((left, width) => left + width + GAP, 0),
  );
  const style = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(position.get(), indexes, lefts, 'clamp') },
      { scaleX: interpolate(position.get(), indexes, [...widths], 'clamp') },
      // Makes the line grow from its left end.
      { translateX: 0.5 },
    ],
  }));
  return (
    <Animated.View entering={FadeIn} className="absolute bottom-0 left-0">
      <Animated.View className="h-0.5 w-px bg-semantic-line-primary" style={style} />
    </Animated.View>
  );
}

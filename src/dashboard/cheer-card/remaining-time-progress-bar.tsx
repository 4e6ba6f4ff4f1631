/*
 * Shows a wait as a number and its unit inside a ring. Two equal circles lie on each other, and
 * the upper, lighter one is a single dash that grows as the time left shrinks. A new remaining
 * time gives a new dash offset, which a shared value approaches by animation.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { Animated } from '@/design/animated';
import { Text } from '@/design/text/text';
import { useLanguage } from '@/frame/languages/use-language';

import { getTimeUnitLabel, type TimeUnit } from './cheer-cooldown';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const SIZE = 56;
const STROKE_WIDTH = 4;
/**
 * As long as one step of the count in seconds, so that in the last minute one move ends about when
 * the next begins.
 */
const MOVE_MS = 1000;

interface Ring {
  /** Of an hour or of a minute, in sixtieths. */
  remainingTime: number;
  size: number;
  strokeWidth: number;
}

/** The dash that covers the part of the ring that has passed. */
export function getProgressBarData({ remainingTime, size, strokeWidth }: Ring) {
  // The circumference along the middle of the stroke. Dash and gap are both this long, so the
  // offset alone decides how much is covered: 45 of 60 left shifts the dash by three quarters, and
  // it covers the first quarter.
  const strokeDasharray = Math.PI * (size - strokeWidth);
  return { strokeDasharray, strokeDashoffset: (remainingTime / 60) * strokeDasharray };
}

/**
 * Measured to the middle of the stroke: 26 plus half of the stroke width gives 28, so the outer
 * edge just touches the border of the picture.
 */
const RADIUS = (SIZE - STROKE_WIDTH) / 2;
/**
 * Starts at the top and runs clockwise. It takes two half circles, because an arc that ends where
 * it starts is not drawn.
 */
const CIRCLE = `M${SIZE / 2} ${STROKE_WIDTH / 2}a${RADIUS} ${RADIUS} 0 0 1 0 ${2 * RADIUS}a${RADIUS} ${RADIUS} 0 0 1 0 ${-2 * RADIUS}`;

interface RemainingTimeProgressBarProps {
  remainingTime: number;
  timeUnit: TimeUnit;
}

/** The time left as a number, in a ring that fills as it passes. */
export function RemainingTimeProgressBar({ remainingTime, timeUnit }: RemainingTimeProgressBarProps) {
  const { activeLanguage } = useLanguage();
  const { strokeDasharray, strokeDashoffset } = getProgressBarData({
    remainingTime,
    size: SIZE,
    strokeWidth: STROKE_WIDTH,
  });
  // Starts at the present offset, so the first picture is right without a move.
  const offset = useSharedValue(strokeDashoffset);
  // When the count passes from 2 minutes to 60 seconds, the offset rises from 2/60 to the full
  // length, and the lighter dash draws back within one move.
  useEffect(
    () => offset.set(withTiming(strokeDashoffset, { duration: MOVE_MS })),
    [offset, strokeDashoffset],
  );
  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: offset.get() }));

  return (
    <View className="size-14 flex-row items-center justify-center">
      <View className="absolute inset-0">
        <Svg width={SIZE} height={SIZE} fill="none" strokeWidth={STROKE_WIDTH}>
          <Path d={CIRCLE} stroke="#9B9B9B" />
          <AnimatedPath
            d={CIRCLE}
            stroke="#DCDCDC"
            strokeDasharray={[strokeDasharray, strokeDasharray]}
            animatedProps={animatedProps}
          />
        </Svg>
      </View>
      <Text className="font-semibold text-title2 text-semantic-text-neutral">{remainingTime}</Text>
      <Text className="mt-[7px] text-caption1 text-semantic-text-alternative">
        {getTimeUnitLabel(timeUnit, activeLanguage)}
      </Text>
    </View>
  );
}

import type { ViewProps } from 'react-native';
import { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Animated } from '@/design/animated';

import { useIsNavVisible } from './reader-store';

interface ShownWithNavProps extends ViewProps {
  className?: string;
  /** Whether it can be pressed while hidden. Otherwise such a tap reaches the letter below, and shows the bars. */
  worksHidden?: boolean;
}

/** Something around the letter that a tap shows and hides. Hidden, it keeps its place. */
export function ShownWithNav({ style, worksHidden = false, ...props }: ShownWithNavProps) {
  const isNavVisible = useIsNavVisible();
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isNavVisible ? 1 : 0, { duration: 150 }) }));
  const pointerEvents = isNavVisible || worksHidden ? 'auto' : 'none';
  return <Animated.View pointerEvents={pointerEvents} style={[style, fade]} {...props} />;
}

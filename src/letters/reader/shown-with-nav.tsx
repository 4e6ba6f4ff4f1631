import type { ViewProps } from 'react-native';
import { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Animated } from '@/design/animated';

import { useIsNavVisible } from './reader-stores';

/** Something around the letter that a tap shows and hides. Hidden, it keeps its place and takes presses. */
export function ShownWithNav({ style, ...props }: ViewProps & { className?: string }) {
  const isNavVisible = useIsNavVisible();
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isNavVisible ? 1 : 0, { duration: 150 }) }));
  return <Animated.View style={[style, fade]} {...props} />;
}

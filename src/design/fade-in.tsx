import type { ViewProps } from 'react-native';
import { FadeIn as FadeInPlace, FadeInDown, FadeInUp, FadeOut } from 'react-native-reanimated';

import { Animated } from './animated';

interface FadeInProps extends ViewProps {
  duration: number;
  /** The side from which it comes; else it stays in its place. */
  from?: 'above' | 'below';
  /** Milliseconds for going away. */
  outDuration?: number;
}

const entering = { above: FadeInUp, below: FadeInDown, place: FadeInPlace };

/** Comes into view when it is first drawn. */
export function FadeIn({ duration, from, outDuration, ...props }: FadeInProps) {
  return (
    <Animated.View
      entering={entering[from ?? 'place'].duration(duration)}
      {...(outDuration !== undefined && { exiting: FadeOut.duration(outDuration) })}
      {...props}
    />
  );
}

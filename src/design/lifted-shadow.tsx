import { useAnimatedStyle } from 'react-native-reanimated';
import { useItemContext } from 'react-native-sortables';

import { Animated } from './animated';

interface LiftedShadowProps {
  boxShadow?: string;
  borderRadius?: number;
}

/** Lies under an item of a sortable grid and shows while that is dragged. */
export function LiftedShadow({
  boxShadow = '0 0 8px rgba(0, 0, 0, 0.24)',
  borderRadius = 0,
}: LiftedShadowProps) {
  const { activationAnimationProgress } = useItemContext();
  const style = useAnimatedStyle(() => ({ opacity: activationAnimationProgress.get() }));
  return <Animated.View style={[{ position: 'absolute', inset: 0, borderRadius, boxShadow }, style]} />;
}

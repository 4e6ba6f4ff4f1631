import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { LinearGradient } from '@/design/linear-gradient';

import type { FlipCount } from './flip-count';

const HALF_TURN = 180;
const PERSPECTIVE = 1400;

interface FlipCardProps {
  flipCountSv: FlipCount;
  RegularContent: ReactNode;
  FlippedContent: ReactNode;
  /** Only for fingers and screen readers: what is seen follows the count. */
  isFlipped: boolean;
  /** For both faces. */
  cardClassName?: string;
  /** In milliseconds. */
  duration?: number;
}

/** A sheet with two faces that turns about its upright middle, a half turn for each count. */
export function FlipCard({
  flipCountSv,
  RegularContent,
  FlippedContent,
  isFlipped,
  cardClassName,
  duration = 500,
}: FlipCardProps) {
  const angle = useDerivedValue(() => withTiming(flipCountSv.get() * HALF_TURN, { duration }));
  /** 0 while the sheet lies flat, 1 where it is seen from its side. */
  const lift = useDerivedValue(() => Math.abs(Math.sin((angle.get() * Math.PI) / HALF_TURN)));
  // The near edge of a turning sheet comes towards the eye: held a little farther off, it stays on the screen.
  const heldStyle = useAnimatedStyle(() => ({ transform: [{ scale: 1 - 0.12 * lift.get() }] }));
  const shadowStyle = useAnimatedStyle(() => ({
    opacity: lift.get(),
    transform: [{ translateY: 14 * lift.get() }, { scaleX: Math.max(0.06, Math.sqrt(1 - lift.get() ** 2)) }],
  }));

  return (
    <Animated.View style={[styles.sheet, heldStyle]}>
      <Animated.View style={[styles.shadow, shadowStyle]} />
      {/* What is left of a sheet seen from its side. */}
      <View style={styles.edge} />
      <Face angle={angle} offset={0} isHidden={isFlipped} className={cardClassName}>
        {RegularContent}
      </Face>
      <Face angle={angle} offset={HALF_TURN} isHidden={!isFlipped} className={cardClassName}>
        {FlippedContent}
      </Face>
    </Animated.View>
  );
}

interface FaceProps {
  angle: SharedValue<number>;
  offset: number;
  isHidden: boolean;
  className: string | undefined;
  children: ReactNode;
}

function Face({ angle, offset, isHidden, className, children }: FaceProps) {
  const turnStyle = useAnimatedStyle(() => ({
    // A browser lets scrolled text show through the back of a sheet.
    opacity: Math.cos(((angle.get() + offset) * Math.PI) / HALF_TURN) < 0 ? 0 : 1,
    transform: [{ perspective: PERSPECTIVE }, { rotateY: `${angle.get() + offset}deg` }],
  }));
  // The light comes from the left: a face turned that way shines, one turned away lies in the shade.
  const turnToLight = useDerivedValue(() => Math.sin(((angle.get() + offset) * Math.PI) / HALF_TURN));
  const shadeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(turnToLight.get(), [0, 1], [0, 0.3], 'clamp'),
  }));
  const shineStyle = useAnimatedStyle(() => ({
    opacity: interpolate(turnToLight.get(), [-1, 0], [0.7, 0], 'clamp'),
  }));

  return (
    <Animated.View
      pointerEvents={isHidden ? 'none' : 'auto'}
      aria-hidden={isHidden}
      style={[offset === 0 ? styles.front : styles.back, turnStyle]}
    >
      <View className={className}>{children}</View>
      <Animated.View style={[styles.light, styles.shade, shadeStyle]} />
      <Animated.View style={[styles.light, shineStyle]}>
        <LinearGradient
          colors={['#ffffff00', '#ffffffe6', '#ffffff33']}
          locations={[0, 0.55, 1]}
          start={{ x: 0, y: 0.2 }}
          end={{ x: 1, y: 0.8 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Animated.View>
  );
}

const face = { ...StyleSheet.absoluteFill, backfaceVisibility: 'hidden' } as const;
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  front: { ...face, zIndex: 2 },
  back: { ...face, zIndex: 1 },
  shadow: {
    position: 'absolute',
    top: 24,
    right: 12,
    bottom: 4,
    left: 12,
    backgroundColor: '#0000002e',
    boxShadow: '0px 0px 22px 10px #00000040',
  },
  edge: {
    position: 'absolute',
    top: 1,
    bottom: 1,
    left: '50%',
    width: 2,
    marginLeft: -1,
    backgroundColor: '#d9d4cc',
  },
  light: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  shade: { backgroundColor: '#1b1512' },
});

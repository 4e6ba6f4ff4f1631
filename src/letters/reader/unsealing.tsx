/*
 * Plays the opening of a sealed letter around the sheet passed in as children. Each step has a
 * progress from 0 to 1 that starts after its own delay, and the styles work out position, size and
 * opacity from these numbers alone. The steps overlap, and the whole takes 2000 ms. The sheet is
 * mounted from the start and hidden until it is drawn out.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { tick } from '@/device/haptics';

import { ENVELOPE, EnvelopeBack, EnvelopeFlap, EnvelopeFront, EnvelopeSeal, FLAP_HEIGHT } from './envelope';

/** What happens, one after the other: from when, and for how long. */
const STEPS = {
  arrive: [0, 420],
  breakSeal: [700, 220],
  openFlap: [860, 320],
  drawOut: [1120, 380],
  unfold: [1440, 560],
} as const;

/**
 * Every delay counts from mounting, not from the end of the step before: openFlap runs from 860 to
 * 1180 ms, and drawOut sets in at 1120. To move one step, its neighbours' times must be checked
 * too.
 */
function useStep(name: keyof typeof STEPS) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const [start, duration] = STEPS[name];
    progress.set(withDelay(start, withTiming(1, { duration, easing: Easing.inOut(Easing.cubic) })));
  }, [name, progress]);
  return progress;
}

/** The first opening of a letter: its seal breaks, and the sheet comes out of the envelope and unfolds. */
export function Unsealing({ children }: { children: ReactNode }) {
  const arrive = useStep('arrive');
  const breakSeal = useStep('breakSeal');
  const openFlap = useStep('openFlap');
  const drawOut = useStep('drawOut');
  const unfold = useStep('unfold');
  useEffect(() => {
    // The tick comes at 700 ms, together with the breaking of the seal. Leaving the letter earlier
    // cancels it.
    const timer = setTimeout(tick, STEPS.breakSeal[0]);
    return () => clearTimeout(timer);
  }, []);

  // The back and the front of the envelope share this style, so they move as one. It rises by 60
  // on arrival and sinks by 320 while the sheet unfolds: halfway through that, it is 160 down and
  // half transparent.
  const envelopeStyle = useAnimatedStyle(() => ({
    opacity: arrive.get() * (1 - unfold.get()),
    transform: [{ translateY: 60 * (1 - arrive.get()) + 320 * unfold.get() }],
  }));
  const sealStyle = useAnimatedStyle(() => ({
    opacity: 1 - breakSeal.get(),
    transform: [{ scale: 1 + 0.5 * breakSeal.get() }, { rotate: `${-12 * breakSeal.get()}deg` }],
  }));
  // Two flaps share one movement. This one shrinks to nothing in the first half, with a scale of
  // 0.5 at progress 0.25.
  const closedFlapStyle = useAnimatedStyle(() => ({
    opacity: openFlap.get() < 0.5 ? 1 : 0,
    transform: [{ scaleY: Math.max(0, 1 - 2 * openFlap.get()) }],
  }));
  // The second half belongs to the inside of the flap. Its scale goes from 0 to -1, which mirrors
  // it upwards over the envelope's top edge: at 0.75 it is -0.5.
  const openFlapStyle = useAnimatedStyle(() => ({
    opacity: openFlap.get() < 0.5 ? 0 : 1,
    transform: [{ scaleY: Math.min(0, 1 - 2 * openFlap.get()) }],
  }));
  // Folded, the sheet is small enough to lie in the envelope.
  const sheetStyle = useAnimatedStyle(() => ({
    opacity: drawOut.get() > 0 ? 1 : 0,
    transform: [
      { translateY: interpolate(drawOut.get(), [0, 1], [0, -80]) * (1 - unfold.get()) },
      { scaleX: interpolate(unfold.get(), [0, 1], [0.68, 1]) },
      { scaleY: interpolate(unfold.get(), [0, 1], [0.25, 1]) },
    ],
  }));
  // A blank cover over the writing, as if the sheet were still folded. It is whole up to 0.2, half
  // gone at 0.55 and away from 0.9; the clamp holds it at 1 and 0 outside that range.
  const foldedStyle = useAnimatedStyle(() => ({
    opacity: interpolate(unfold.get(), [0.2, 0.9], [1, 0], 'clamp'),
  }));

  // The order makes the depth: the open flap and the back lie behind the sheet, the front, the
  // closed flap and the seal before it. So the sheet comes out from between them.
  return (
    <View className="flex-1">
      <Animated.View style={[styles.envelope, envelopeStyle]}>
        <Animated.View style={[styles.flap, openFlapStyle]}>
          <EnvelopeFlap isInside />
        </Animated.View>
        <EnvelopeBack />
      </Animated.View>
      <Animated.View style={[styles.sheet, sheetStyle]}>
        {children}
        <Animated.View style={[styles.folded, foldedStyle]} />
      </Animated.View>
      <Animated.View style={[styles.envelope, envelopeStyle]}>
        <EnvelopeFront />
        <Animated.View style={[styles.flap, closedFlapStyle]}>
          <EnvelopeFlap />
        </Animated.View>
        <Animated.View style={[styles.seal, sealStyle]}>
          <EnvelopeSeal />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * The envelope's corner is put at the centre and moved back by half its size. The flaps turn about
 * their top edge, on which the mirrored scale depends.
 */
const styles = StyleSheet.create({
  envelope: {
    position: 'absolute',
    pointerEvents: 'none',
    left: '50%',
    top: '50%',
    marginLeft: -ENVELOPE.width / 2,
    marginTop: -ENVELOPE.height / 2,
    ...ENVELOPE,
  },
  flap: { position: 'absolute', top: 0, height: FLAP_HEIGHT, transformOrigin: 'top' },
  seal: { position: 'absolute', top: FLAP_HEIGHT - 44, left: ENVELOPE.width / 2 - 30 },
  sheet: { flex: 1 },
  folded: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: '#fffdf8' },
});

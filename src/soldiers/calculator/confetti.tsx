import { useFocusEffect } from 'expo-router';
import { type PropsWithChildren, useCallback, useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { createProvidedContext } from '@/frame/storage/provided';
import { useIsBeforeEnlistment, useIsInMilitaryService } from '@/soldiers/status/soldier-status-store';

import { ConfettiFall } from '@/design/confetti-fall';

export const CONFETTI_FADE_DURATION = 300;

type Phase = 'idle' | 'running' | 'fading';

interface Confetti {
  startConfetti: () => void;
  stopConfetti: () => void;
}

const [ConfettiContext, useConfettiContext] = createProvidedContext<Confetti>(
  'Missing ConfettiContextProvider',
);
export { useConfettiContext };

/** Lets confetti fall over a calculator and all its pages. */
export function ConfettiProvider({ children }: PropsWithChildren) {
  const [phase, setPhase] = useState<Phase>('idle');
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // The focus effects below and in the pages run anew whenever they get other functions.
  const startConfetti = useCallback(() => setPhase((now) => (now === 'idle' ? 'running' : now)), []);
  const stopConfetti = useCallback(() => setPhase((now) => (now === 'running' ? 'fading' : now)), []);
  useFocusEffect(useCallback(() => stopConfetti, [stopConfetti]));

  useEffect(() => {
    opacity.set(withTiming(phase === 'running' ? 1 : 0, { duration: CONFETTI_FADE_DURATION }));
    if (phase !== 'fading') return;
    const timer = setTimeout(() => setPhase('idle'), CONFETTI_FADE_DURATION);
    return () => clearTimeout(timer);
  }, [phase, opacity]);

  return (
    <ConfettiContext value={{ startConfetti, stopConfetti }}>
      {children}
      {phase !== 'idle' && (
        <Animated.View
          testID="confetti"
          pointerEvents="none"
          style={[{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 3 }, style]}
        >
          <ConfettiFall />
        </Animated.View>
      )}
    </ConfettiContext>
  );
}

/** Celebrates the page in view when its soldier has finished service. */
export function useConfetti({ index, page }: { index: number; page: number }) {
  const { startConfetti, stopConfetti } = useConfettiContext();
  const isInMilitaryService = useIsInMilitaryService();
  const isBeforeEnlistment = useIsBeforeEnlistment();

  useFocusEffect(
    useCallback(() => {
      if (page !== index) return;
      if (isInMilitaryService || isBeforeEnlistment) stopConfetti();
      else startConfetti();
    }, [index, page, isInMilitaryService, isBeforeEnlistment, startConfetti, stopConfetti]),
  );
}

/*
 * Shares one flip count, and which side it shows, with the components below the provider. The
 * count is a shared value that animations can follow without rendering; a reaction derives the
 * side from it and copies that into React state.
 */
import { type ReactNode, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { createProvidedContext } from '@/frame/storage/provided';

import { type FlipCount, isBackShown } from '../flip-count';

interface FlipState {
  flipCountSv: FlipCount;
  /** Follows the count. */
  isFlipped: boolean;
}

const [FlipStateContext, useFlipStateContext] = createProvidedContext<FlipState>(
  'Missing FlipStateContextProvider',
);
export { useFlipStateContext };

/** The turns of the sheet that is being read. They outlast the letter on it. */
export function FlipStateContextProvider({ children }: { children: ReactNode }) {
  const flipCountSv = useSharedValue(0);
  const [isFlipped, setIsFlipped] = useState(false);
  // The first run has a wasBack of null and is skipped, since isFlipped already starts out
  // matching the count 0. From 1 to 2 the side changes and is sent over; scheduleOnRN is needed
  // because the reaction runs off the React thread.
  useAnimatedReaction(
    () => isBackShown(flipCountSv.get()),
    (isBack, wasBack) => {
      if (wasBack !== null && isBack !== wasBack) scheduleOnRN(setIsFlipped, isBack);
    },
  );
  return <FlipStateContext value={{ flipCountSv, isFlipped }}>{children}</FlipStateContext>;
}

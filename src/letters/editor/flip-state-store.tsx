import { type ReactNode } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { createProvidedStore } from '@/frame/storage/provided';

import { type FlipCount, isBackShown } from '../papers/flip-count';

interface FlipStateStore {
  flipCountSharedValue: FlipCount;
  /** Doesn't follow the count by itself: set it with every change of the count. */
  isFlipped: boolean;
  actions: {
    setIsFlipped: (isFlipped: boolean) => void;
    toggleIsFlipped: () => void;
  };
}

const { Provider, useSelect } = createProvidedStore<FlipStateStore, { flipCountSharedValue: FlipCount }>(
  'Missing FlipStateStoreProvider',
  ({ flipCountSharedValue }) =>
    (set) => ({
      flipCountSharedValue,
      isFlipped: false,
      actions: {
        setIsFlipped: (isFlipped) => set({ isFlipped }),
        toggleIsFlipped: () => set(({ isFlipped }) => ({ isFlipped: !isFlipped })),
      },
    }),
);

/** The turns of the sheet that is being written on. */
export function FlipStateStoreProvider({ children }: { children: ReactNode }) {
  return <Provider flipCountSharedValue={useSharedValue(0)}>{children}</Provider>;
}

export const useFlipCountSharedValue = () => useSelect((state) => state.flipCountSharedValue);
export const useIsFlipped = () => useSelect((state) => state.isFlipped);
export const useFlipStateActions = () => useSelect((state) => state.actions);

/** Turns the sheet to its front, if it isn't there. */
export function useShowFront() {
  const flipCount = useFlipCountSharedValue();
  const { setIsFlipped } = useFlipStateActions();
  return () => {
    if (isBackShown(flipCount.get())) flipCount.set(flipCount.get() + 1);
    setIsFlipped(false);
  };
}

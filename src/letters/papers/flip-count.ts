import { Gesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Half turns of a sheet, signed: to the right they count up, to the left down. Odd, and the back shows. */
export type FlipCount = SharedValue<number>;

/** Shorter swipes are slips of the finger. */
const SWIPE_DISTANCE = 20;

export function isBackShown(count: number) {
  'worklet';
  return Math.abs(count) % 2 === 1;
}

/** Turns the sheet on the interface thread, the way that it was swiped. */
export const createFlipSwipe = (flipCountSv: FlipCount, onFlip?: () => void) =>
  Gesture.Pan().onEnd(({ translationX }) => {
    if (Math.abs(translationX) < SWIPE_DISTANCE) return;
    flipCountSv.set(flipCountSv.get() + (translationX > 0 ? 1 : -1));
    if (onFlip) scheduleOnRN(onFlip);
  });

import { Gesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Half turns of a sheet, signed: to the right they count up, to the left down. Odd, and the back shows. */
export type FlipCount = SharedValue<number>;

/** Whether the text on a sheet was scrolled or marked since the finger came down. */
export type HasTextMoved = SharedValue<boolean>;

/** Shorter swipes are slips of the finger. */
const SWIPE_DISTANCE = 20;

export function isBackShown(count: number) {
  'worklet';
  return Math.abs(count) % 2 === 1;
}

interface FlipSwipeOptions {
  onFlip?: () => void;
  hasTextMoved?: HasTextMoved;
}

/** Turns the sheet on the interface thread, the way that it was swiped. */
export function createFlipSwipe(flipCountSv: FlipCount, { onFlip, hasTextMoved }: FlipSwipeOptions = {}) {
  return Gesture.Pan()
    .onBegin(() => hasTextMoved?.set(false))
    .onEnd(({ translationX }) => {
      // A finger that moved the text meant the text.
      if (Math.abs(translationX) < SWIPE_DISTANCE || hasTextMoved?.get()) return;
      flipCountSv.set(flipCountSv.get() + (translationX > 0 ? 1 : -1));
      if (onFlip) scheduleOnRN(onFlip);
    });
}

import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Half turns of a sheet, signed: to the right they count up, to the left down. Odd, and the back shows. */
export type FlipCount = SharedValue<number>;

/** Whether the text on a sheet was scrolled or marked since the finger came down. */
export type HasTextMoved = SharedValue<boolean>;

/** Shorter swipes are slips of the finger. */
const SWIPE_DISTANCE = 20;
/** Up to here a finger may stray sideways while it scrolls the text. */
const SCROLL_SLACK = 10;

export function isBackShown(count: number) {
  'worklet';
  return Math.abs(count) % 2 === 1;
}

interface FlipSwipeOptions {
  onFlip?: () => void;
  hasTextMoved?: HasTextMoved;
}

/** Turns the sheet on the interface thread, the way that it was swiped. */
export function useFlipSwipe(flipCountSv: FlipCount, { onFlip, hasTextMoved }: FlipSwipeOptions = {}) {
  // The gesture's own translation counts only from where it was recognised.
  const startX = useSharedValue(0);
  return Gesture.Pan()
    .activeOffsetX([-SCROLL_SLACK, SCROLL_SLACK])
    .onBegin(({ absoluteX }) => {
      startX.set(absoluteX);
      hasTextMoved?.set(false);
    })
    .onEnd(({ absoluteX }) => {
      const distance = absoluteX - startX.get();
      // A finger that moved the text meant the text.
      if (Math.abs(distance) < SWIPE_DISTANCE || hasTextMoved?.get()) return;
      flipCountSv.set(flipCountSv.get() + (distance > 0 ? 1 : -1));
      if (onFlip) scheduleOnRN(onFlip);
    });
}

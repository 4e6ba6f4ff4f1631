/*
 * Checks the cutting of percentages to a number of digits, and the rhythm of the frame loop with
 * hand-driven frames.
 */
import { act, renderHook } from '@testing-library/react-native';

import { getPercentText } from './get-percent-text';
import { useThrottleRafLoop } from './use-throttle-raf-loop';

// 4.35 reads as 4.34 because 4.35 * 100 is 434.99999999999994 in floating point, and the cut drops
// the rest.
test.each([
  [63.2598765, 7, '63.2598765%'],
  [63.2598765, 5, '63.25987%'],
  [63.2598765, 2, '63.25%'],
  [46.505, 2, '46.50%'],
  [4.35, 2, '4.34%'],
  [99.999, 2, '99.99%'],
  [100, 7, '100.0000000%'],
  [0, 2, '0.00%'],
])('%d with %i digits reads as %s', (percent, fractionDigits, text) => {
  expect(getPercentText({ percent, fractionDigits })).toBe(text);
});

test('the loop keeps to a grid of 50 ms, and rests once it is stopped', () => {
  let nextFrame: FrameRequestCallback | undefined;
  jest.spyOn(global, 'requestAnimationFrame').mockImplementation((callback) => {
    nextFrame = callback;
    return 1;
  });
  jest.spyOn(global, 'cancelAnimationFrame').mockImplementation(() => (nextFrame = undefined));
  let now = 0;
  const fired: number[] = [];
  const { result } = renderHook(() =>
    useThrottleRafLoop((stop) => {
      fired.push(now);
      if (fired.length === 9) stop();
    }),
  );
  expect(nextFrame).toBeUndefined();

  const [, start] = result.current;
  act(start);
  for (now = 1000; now <= 1600; now += 16) nextFrame?.(now);
  // The frame at 1064 counts as 1050, so the next call comes at 1112. At 1400 exactly 50 ms have
  // passed, which is not yet enough: the ninth call waits for 1416.
  expect(fired).toEqual([1000, 1064, 1112, 1160, 1208, 1256, 1304, 1352, 1416]);
  expect(nextFrame).toBeUndefined();
});

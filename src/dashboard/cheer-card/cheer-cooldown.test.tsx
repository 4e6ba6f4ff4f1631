/*
 * Tests the wait after a cheer message: how the remaining time reads, when it ends, and how the
 * ring shows it. Time is faked, and messages are written to the real store for user 7, from which
 * the hook works out what is left of one hour.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useLastWrittenCheerMessageStore } from '@/cheer/last-written-cheer-message';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';

import { useGetCheerMessageRemainingTime } from './cheer-cooldown';
import { getProgressBarData } from './remaining-time-progress-bar';

const NOW = Date.parse('2026-03-17T12:00:00.000Z');
beforeEach(() => {
  // Microtasks and nextTick stay real, so work queued on them runs without moving the clock.
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] });
  useAuthTokenStore.setState({ currentUserId: '7' });
});
afterEach(() => jest.useRealTimers());

const { updateLastWrittenCheerMessage: write } = useLastWrittenCheerMessageStore.getState().actions;
const writtenTo = () => [
  ...(useLastWrittenCheerMessageStore.getState().lastWrittenCheerMessage.get('7') ?? []),
];

/**
 * Backdates the message so that the given time is left: 90 seconds means it was written 3510
 * seconds ago. The second celebrity is written to just now and serves as the control.
 */
async function draw(secondsLeft: number) {
  const writtenAt = new Date(NOW - (3600 - secondsLeft) * 1000).toISOString();
  await act(async () => {
    write('7', '1', writtenAt);
    write('7', '2', new Date(NOW).toISOString());
  });
  const { result, unmount } = renderHook(() => useGetCheerMessageRemainingTime({ celebrityId: '1' }));
  await act(async () => undefined);
  return { unmount, read: () => `${result.current.remainingTime}${result.current.timeUnit}` };
}

// Above 60 seconds the time is rounded up to minutes, so 61 reads as two; from 60 down it is in
// seconds and stops at zero.
test.each([
  [3600, '60분'],
  [3541, '60분'],
  [3540, '59분'],
  [121, '3분'],
  [120, '2분'],
  [61, '2분'],
  [60, '60초'],
  [1, '1초'],
  [0, '0초'],
  [-5, '0초'],
])('%i seconds left read %s', async (secondsLeft, text) => {
  const { read, unmount } = await draw(secondsLeft);
  expect(read()).toBe(text);
  unmount();
  // No timer may outlive the component, even where the wait was already over.
  expect(jest.getTimerCount()).toBe(0);
});

test('the last minute is counted in seconds, and its end lets only that celebrity be written to', async () => {
  const { read } = await draw(90);
  const wait = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
  expect(read()).toBe('2분');
  await wait(30);
  expect(read()).toBe('60초');
  await wait(59);
  expect(read()).toBe('1초');
  await wait(1);
  expect(read()).toBe('0초');
  // When the wait ends, the entry of celebrity 1 is gone, while that of 2 still has most of its
  // hour.
  expect(writtenTo().map(([celebrityId]) => celebrityId)).toEqual(['2']);
});

test('the ring is covered by the time left', () => {
  const { strokeDasharray, strokeDashoffset } = getProgressBarData({
    remainingTime: 15,
    size: 56,
    strokeWidth: 4,
  });
  // The radius is (56 - 4) / 2 = 26, so the circumference is 2π × 26 ≈ 163.363; 15 of 60 seconds
  // gives a quarter of it as the offset.
  expect(strokeDasharray).toBeCloseTo(163.363, 3);
  expect(strokeDashoffset).toBeCloseTo(163.363 / 4, 3);
});

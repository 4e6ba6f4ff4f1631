/*
 * Checks the daily limit at its edge, midnight in Korea: first the comparison of two moments by
 * day, then the hook on a screen that stays mounted while the day changes.
 */
import { act, renderHook } from '@testing-library/react-native';

import { whenHydrated } from '@/frame/storage/persisted';

import { useLastSentLetterStore } from '../records/last-sent-letter';

import { checkTodayInKST, useCheckLetterSentToday } from './use-check-letter-sent-today';

jest.mock('expo-router', () => ({ useFocusEffect: () => undefined }));
jest.mock('@/frame/session/current-user', () => ({ useCurrentUser: () => ({ id: 7 }) }));

afterEach(() => jest.useRealTimers());

// Columns are the present moment, the sending moment and the expected answer. The second pair lies
// one second apart yet on two days. In the third the letter is later than the present, and still
// counts, because the days alone are compared.
test.each([
  ['2025-03-07T23:59:00+09:00', '2025-03-07T00:00:00+09:00', true],
  ['2025-03-08T00:00:00+09:00', '2025-03-07T23:59:59+09:00', false],
  ['2025-03-07T00:00:00+09:00', '2025-03-07T23:59:59+09:00', true],
  // Still the day before in most of the world.
  ['2025-03-07T08:00:00+09:00', '2025-03-07T01:00:00+09:00', true],
])('at %s a letter of %s is of today: %s', (now, sentAt, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(checkTodayInKST(new Date(sentAt).toISOString())).toBe(expected);
});

test('a screen that stays open over midnight learns that it may write again', async () => {
  // Loading is over before the letter is recorded, so stored state cannot arrive afterwards and
  // replace it.
  await whenHydrated(useLastSentLetterStore);
  jest.useFakeTimers({ now: new Date('2025-03-07T23:59:30+09:00') });
  useLastSentLetterStore.getState().actions.updateLastSentLetter('7', 'a', new Date().toISOString());
  const { result } = renderHook(() =>
    useCheckLetterSentToday({ mailboxSecureId: 'a' }).checkLetterSentToday(),
  );
  expect(result.current).toBe(true);
  act(() => jest.advanceTimersByTime(30_000));
  expect(result.current).toBe(false);
});

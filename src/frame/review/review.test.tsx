import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { watchForeground } from '@/device/foreground';
import { isStoreReviewAvailable, requestStoreReview } from '@/device/store-review';

import { useUpdateStoreReviewLastOpenedDates } from './opened-dates';
import { requestReviewOnSoldierShare, requestReviewOnTabPress } from './request-review';

jest.mock('@/device/store-review');
jest.mock('@/device/foreground', () => ({ watchForeground: jest.fn(() => () => undefined) }));
jest.mock('../analytics/log-event', () => ({
  LogEvent: { showStoreReview: { tab: 'tab', share: 'share' } },
  logEvent: jest.fn(async () => undefined),
}));

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const now = new Date(2025, 4, 20, 12).getTime();
const dates = (...ages: number[]) => ages.map((age) => new Date(now - age));
const store = (key: string, value: unknown) => AsyncStorage.setItem(`review:${key}`, JSON.stringify(value));
const openings = async () =>
  JSON.parse((await AsyncStorage.getItem('review:lastOpenedDates')) ?? '[]') as string[];

beforeEach(async () => {
  jest.useFakeTimers({ now });
  jest.clearAllMocks();
  await AsyncStorage.clear();
  jest.mocked(isStoreReviewAvailable).mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

test('openings within five minutes count as one, and the three latest are kept', async () => {
  renderHook(useUpdateStoreReviewLastOpenedDates);
  const comeBack = jest.mocked(watchForeground).mock.lastCall?.[0].onReturn;
  await act(async () => undefined);
  const counts = [(await openings()).length];
  for (const seconds of [100, 200, 1, 301, 301]) {
    jest.advanceTimersByTime(seconds * 1000);
    await act(async () => comeBack?.());
    counts.push((await openings()).length);
  }
  expect(counts).toEqual([1, 1, 1, 2, 3, 3]);
  expect((await openings())[0]).toBe(new Date(now + 301_000).toISOString());
});

const today = dates(30 * MINUTE, 20 * MINUTE, 10 * MINUTE);

test.each([
  ['often today', { first: dates(DAY)[0], last: today }, { tab: true, share: true }],
  ['less than a day after the first opening', { first: dates(DAY - 1)[0], last: today }, {}],
  ['never before', { last: today }, {}],
  [
    'with one opening yesterday',
    { first: dates(9 * DAY)[0], last: dates(13 * 60 * MINUTE, 60_000, 0) },
    { share: true },
  ],
  ['twice', { first: dates(DAY)[0], last: today.slice(1) }, { share: true }],
  [
    'six days after a request',
    { first: dates(30 * DAY)[0], last: today, request: dates(7 * DAY - 1)[0] },
    {},
  ],
  [
    'a week after a request',
    { first: dates(30 * DAY)[0], last: today, request: dates(7 * DAY)[0] },
    { tab: true, share: true },
  ],
  ['with unreadable dates', { first: 'soon', last: [1], request: 'never' }, {}],
  [
    'with an unreadable request',
    { first: dates(DAY)[0], last: today, request: 5 },
    { tab: true, share: true },
  ],
])(
  'who has opened the app %s is asked for a review: %#',
  async (
    _,
    { first, last, request }: { first?: unknown; last: unknown; request?: unknown },
    expected: { tab?: boolean; share?: boolean },
  ) => {
    const asked = async (ask: () => Promise<void>, delayMs: number) => {
      await store('firstOpenedDate', first ?? null);
      await store('lastOpenedDates', last);
      await store('lastStoreReviewRequestDate', request ?? null);
      jest.mocked(requestStoreReview).mockClear();
      const done = ask();
      await jest.advanceTimersByTimeAsync(delayMs - 1);
      expect(requestStoreReview).not.toHaveBeenCalled();
      await jest.advanceTimersByTimeAsync(1);
      await done;
      return jest.mocked(requestStoreReview).mock.calls.length > 0;
    };
    expect(await asked(requestReviewOnTabPress, 4000)).toBe(expected.tab ?? false);
    jest.setSystemTime(now);
    expect(await asked(requestReviewOnSoldierShare, 2000)).toBe(expected.share ?? false);
    if (expected.share) {
      await requestReviewOnSoldierShare();
      expect(requestStoreReview).toHaveBeenCalledTimes(1);
    }
  },
);

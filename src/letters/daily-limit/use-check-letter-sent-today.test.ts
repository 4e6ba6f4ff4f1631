import { checkTodayInKST } from './use-check-letter-sent-today';

afterEach(() => jest.useRealTimers());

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

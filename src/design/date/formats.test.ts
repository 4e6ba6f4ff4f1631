/*
 * Checks the date texts with and without a named time zone, and the Korean wording of distances in
 * time.
 */
import {
  formatRelativeTime,
  formatyyyyMMddInKorean,
  formatyyyyMMddInKoreanInTimezone,
  formatyyyyMMddWithDots,
  formatyyyyMMddWithDotsInTimezone,
} from './formats';

/**
 * Midnight of 7 March in Seoul, nine hours ahead, and 10:00 of 6 March in New York, five hours
 * behind.
 */
const text = '2025-03-06T15:00:00Z';

test.each([text, new Date(text)])('%s falls on the next day in Korea', (instant) => {
  expect(formatyyyyMMddWithDotsInTimezone(instant, 'Asia/Seoul')).toBe('2025.03.07');
  expect(formatyyyyMMddInKoreanInTimezone(instant, 'Asia/Seoul')).toBe('2025년 03월 07일');
  expect(formatyyyyMMddWithDotsInTimezone(instant, 'America/New_York')).toBe('2025.03.06');
});

test("without a zone the device's own date counts", () => {
  // Built from local parts, so the expected day holds in whatever zone the test runs.
  const lastMinute = new Date(2025, 2, 7, 23, 59);
  expect(formatyyyyMMddWithDots(lastMinute)).toBe('2025.03.07');
  expect(formatyyyyMMddInKorean(lastMinute)).toBe('2025년 03월 07일');
});

test('the distance from now has its suffix', () => {
  // The clock is held at 15:00 UTC, so 14:57 lies three minutes back and 17:00 two hours ahead.
  jest.useFakeTimers({ now: new Date(text) });
  expect(formatRelativeTime('2025-03-06T14:57:00Z')).toBe('3분 전');
  expect(formatRelativeTime('2025-03-06T17:00:00Z')).toBe('약 2시간 후');
});

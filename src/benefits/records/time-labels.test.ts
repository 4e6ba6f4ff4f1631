/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "America/Los_Angeles"}
 */
import { getFormattedTimeRemaining, isNewBenefit } from './time-labels';

// 14:50 in Korea, and 21:50 the day before on the device.
const now = '2026-03-05T05:50:00.000Z';
// Both functions take `Date.now()` as their default, so the frozen clock puts the dates below
// exactly on their limits.
beforeEach(() => jest.useFakeTimers({ now: new Date(now) }));
afterEach(() => jest.useRealTimers());

// The limit itself is no longer new, since 7 < 7 is false. The empty string makes an invalid date,
// which must not pass for new.
test.each([
  ['6 days and 23 hours ago', '2026-02-26T06:50:00.000Z', true],
  ['exactly 7 days ago', '2026-02-26T05:50:00.000Z', false],
  ['in the future', '2026-04-01T00:00:00.000Z', true],
  ['at no time', '', false],
])('a benefit made %s', (_, createdAt, isNew) => expect(isNewBenefit(new Date(createdAt))).toBe(isNew));

// Days are Korean calendar days: 15:01Z is 00:01 of the next day there, so 9 hours and 11 minutes
// already read as one day.
test.each([
  ['always', '9999-12-31T23:59:59.999Z', null],
  ['for 30 days and an hour', '2026-04-04T06:50:00.000Z', null],
  ['for 30 days less an hour, over the change to summer time', '2026-04-04T03:50:00.000Z', '30일 남음'],
  ['until a minute after midnight in Korea', '2026-03-05T15:01:00.000Z', '1일 남음'],
  ['for 5 hours and 40 minutes', '2026-03-05T11:30:00.000Z', '5시간 남음'],
  ['for 59 minutes', '2026-03-05T06:49:00.000Z', '59분 남음'],
  ['for 59 seconds', '2026-03-05T05:50:59.000Z', '59초 남음'],
  ['no longer', now, null],
  ['nobody knows how long', 'soon', null],
])('a benefit that runs %s', (_, endDate, label) =>
  expect(getFormattedTimeRemaining(new Date(endDate))).toBe(label),
);

/*
 * Checks the labels at their edges: the days around the start and the end of service, a missing
 * date, the days around a birthday, and a rank without cheers. The time is passed in, so the real
 * clock plays no part.
 */
import { getDDay, getRank, getTodayBirthday } from './celebrity-labels';

// Of the device's own calendar, wherever the test runs.
const at = (...date: [year: number, month: number, day: number, hour?: number]) =>
  new Date(date[0], date[1] - 1, date[2], date[3] ?? 0);

const START = at(2025, 3, 10).toISOString();
const END = at(2026, 9, 9).toISOString();

// Calendar days count, not hours: at 23:00 on the eve one hour is left, yet the label is D-1. On
// 10 March 2025 the count turns to the end date, 548 days away.
test.each([
  [at(2025, 3, 5), 'D-5'],
  [at(2025, 3, 9, 23), 'D-1'],
  [at(2025, 3, 10), 'D-548'],
  [at(2026, 9, 8, 23), 'D-1'],
  [at(2026, 9, 9), 'D-0'],
  [at(2026, 9, 9, 23), 'D-0'],
  [at(2026, 9, 10), 'D+1'],
])('at %s the label is %s', (now, label) =>
  expect(getDDay({ startDateString: START, endDateString: END }, now.getTime())).toBe(label),
);

test.each([
  { startDateString: null, endDateString: END },
  { startDateString: START, endDateString: null },
])('with a date missing the label is D-0: %j', (service) =>
  expect(getDDay(service, at(2025, 5, 1).getTime())).toBe('D-0'),
);

test.each([
  [at(2026, 5, 5, 23), false],
  [at(2026, 5, 6), true],
  [at(2026, 5, 7), false],
])('a birthday lasts for its day: %s', (now, isBirthday) =>
  expect(getTodayBirthday(at(1996, 5, 6).toISOString(), now.getTime())).toBe(isBirthday),
);

test.each([
  [{ cheerMessageCount: 0, rank: 4 }, null],
  [{ cheerMessageCount: null, rank: 4 }, null],
  [{ cheerMessageCount: 1, rank: 4 }, 4],
])('who has not been cheered has no rank: %j', (ranking, shown) => expect(getRank(ranking)).toBe(shown));

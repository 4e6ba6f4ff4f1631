/*
 * Checks the logic behind the calendar without drawing anything: how months fall into years, which
 * state a day gets and how the days of service are counted. A service from 2024-05-13 to
 * 2025-11-12 runs through the tests, and single cases put other dates in its place where an edge
 * needs them.
 */
import { startOnDevice } from '@/service-calendar/day-keys';

import { getDayStateVariant, getVacationDays } from './day-state';
import { countRestServiceDays, countServiceDays } from './service-days';
import { getMilitaryServiceYears } from './service-months';

const [first, last] = ['2024-05-13', '2025-11-12'];

test('the months of a service by years', () => {
  const years = (from: string, to: string) =>
    getMilitaryServiceYears(from, to).map((months) => [months[0], months.length, months.at(-1)]);
  expect(years(first, last)).toEqual([
    ['2024-05-01', 8, '2024-12-01'],
    ['2025-01-01', 11, '2025-11-01'],
  ]);
  // A start on the 31st must not skip shorter months, and a last day on 1 January still opens a
  // year with one month.
  expect(years('2024-03-31', '2026-01-01').map(([, count]) => count)).toEqual([10, 12, 1]);
  expect(years('2024-03-31', '2024-04-01')).toEqual([['2024-03-01', 2, '2024-04-01']]);
});

test.each([
  ['the day before enlistment', '2024-05-12', 'inactive'],
  ['enlistment', '2024-05-13', 'normal'],
  ['a leave day on a Saturday', '2025-03-08', 'vacation'],
  ['a leave day that is today', '2025-03-10', 'today'],
  ['a trip without an end', '2025-04-02', 'vacation'],
  ['the day after it', '2025-04-03', 'normal'],
  ['a Sunday', '2025-03-16', 'weekendAndHoliday'],
  ['a public holiday on a Monday', '2025-03-03', 'weekendAndHoliday'],
  ['discharge', '2025-11-12', 'discharge'],
  ['the day after discharge', '2025-11-13', 'inactive'],
])('%s is coloured', (_, day, state) => {
  // Writes the days as instants of the device's own midnight, so the cases don't depend on the
  // time zone of the machine.
  const trip = (from: string, to: string | null) => ({
    startDate: startOnDevice(from).toISOString(),
    endDate: to && startOnDevice(to).toISOString(),
  });
  const vacationDays = getVacationDays([trip('2025-03-08', '2025-03-10'), trip('2025-04-02', null)]);
  const service = { first, last, today: '2025-03-10', vacationDays };
  // A day can stand for its month here, because only the first seven characters are compared.
  expect(getDayStateVariant(day, day, service)).toBe(state);
  // Days that only fill the weeks of the month before stay grey, or blank outside the service.
  const asNeighbour = state === 'inactive' ? state : 'differentMonth';
  expect(getDayStateVariant(day, '2024-01-01', service)).toBe(asNeighbour);
  // On the last day itself, discharge wins over today.
  expect(getDayStateVariant(last, last, { ...service, today: last })).toBe('discharge');
});

test('days of service, off and of work', () => {
  // Weekends and 26 public holidays on weekdays.
  expect(countServiceDays(first, last)).toEqual({ all: 549, off: 156 + 26, work: 392 - 26 });
  // Before enlistment the count starts at the first day and not at tomorrow.
  expect(countRestServiceDays(first, last, '2024-05-01')).toEqual(countServiceDays(first, last));
  expect(countRestServiceDays(first, last, '2025-11-10')).toEqual({ all: 2, off: 0, work: 1 });
  expect(countRestServiceDays(first, last, '2025-11-11')).toEqual({ all: 1, off: 0, work: 0 });
  // The only day left is a Saturday: off, though it is also the last.
  expect(countRestServiceDays(first, '2025-11-15', '2025-11-14')).toEqual({ all: 1, off: 1, work: 0 });
  // Tomorrow now lies after the last day, and the counts must stop at zero instead of going
  // negative.
  for (const today of [last, '2026-01-01']) {
    expect(countRestServiceDays(first, last, today)).toEqual({ all: 0, off: 0, work: 0 });
  }
});

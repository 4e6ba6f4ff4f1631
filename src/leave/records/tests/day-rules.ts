/*
 * Registers one set of tests for the zone its caller names; each zone's test file calls it once
 * under a Jest environment set to that zone. Days written as plain text are turned into instants
 * by the device's clock, passed through the calendar, anniversary, trip and balance functions, and
 * compared as days again. Expectations are therefore the same in both zones, save where a stored
 * date is read on the device.
 */
import {
  dayOnDevice,
  daysFrom,
  monthGrid,
  plusDays,
  plusMonths,
  startOnDevice,
  toStoredDate,
} from '@/service-calendar/day-keys';
import { TIMEZONE_LOCAL } from '@/service-calendar/zone';

import { getAnniversaries } from '../anniversaries';
import { getRestPassDays, getRestVacationDays, getTotalVacationDays } from '../balances';
import { formatDateRange, getDaysToNextTrip, getMarkedDates, getVacationScheduleForDate } from '../trips';

/** The instant at which the device's clock begins a day. */
const at = (day: string) => startOnDevice(day).toISOString();
/**
 * A null end passes through the && untouched, so an open trip stays open and the clock conversion
 * never sees null. Every trip has the id 1; tests tell them apart by their dates.
 */
const trip = (startDate: string, endDate: string | null) => ({
  id: 1,
  startDate: at(startDate),
  endDate: endDate && at(endDate),
  isDeleted: false,
});

/** Rules that go by the device's calendar, and must give the same days in every zone. */
export function testDayRules(zone: string) {
  // Guards the rest: most expectations are equal in both zones, so they could pass even if the
  // zone setting had not taken effect.
  test('runs on a device of the zone', () => expect(TIMEZONE_LOCAL).toBe(zone));

  test('days and months are counted without hours', () => {
    // In Los Angeles the clocks go forward on 2024-03-10 and back on 2024-11-03, so these spans
    // cross days that are not 24 hours long.
    expect(plusDays('2024-03-09', 2)).toBe('2024-03-11');
    expect(daysFrom('2024-03-09', '2024-11-04')).toBe(240);
    // A day that the target month lacks falls back to its last one: 31 August becomes 30
    // September, 28 February and 30 June.
    expect([1, 6, -2].map((months) => plusMonths('2024-08-31', months))).toEqual([
      '2024-09-30',
      '2025-02-28',
      '2024-06-30',
    ]);
    // A month that begins on a Sunday, and has but four weeks.
    const grid = monthGrid('2026-02-17');
    // Weeks run from Sunday to Saturday. February 2026 fills rows 0 to 3 exactly, yet the grid
    // still has a sixth row, whose last cell is the 42nd day, 14 March.
    expect([grid[0]?.[0], grid[3]?.[6], grid[5]?.[6]]).toEqual(['2026-02-01', '2026-02-28', '2026-03-14']);
    // March 2025 begins on a Saturday, so the first row reaches back to Sunday 23 February.
    expect(monthGrid('2025-03-31')[0]?.[0]).toBe('2025-02-23');
  });

  test('a stored day is one day before in the west, and stays itself when saved', () => {
    const stored = toStoredDate('2025-03-05');
    // Midnight of 5 March in Seoul is 15:00 UTC on the 4th, which in Los Angeles is still the
    // morning of the 4th.
    expect(stored).toBe('2025-03-04T15:00:00.000Z');
    expect(dayOnDevice(stored)).toBe(zone === 'Asia/Seoul' ? '2025-03-05' : '2025-03-04');
  });

  // Pay days fall on the 10th and count on the first and last day of service too: the first row
  // has three, the second only 06-10. In the last row a promotion on the day of enlistment takes
  // the place of the enlistment entry.
  test.each([
    // [enlistment, discharge, promotions, days with their anniversaries]
    ['2024-05-10', '2024-07-10', [], '05-10 입대일,월급날 06-10 월급날 07-10 전역일,월급날'],
    ['2024-05-11', '2024-07-09', [], '05-11 입대일 06-10 월급날 07-09 전역일'],
    [
      '2024-05-01',
      '2024-06-20',
      ['2024-06-10'],
      '05-01 입대일 05-10 월급날 06-10 일병_진급일,월급날 06-20 전역일',
    ],
    ['2024-05-13', '2024-06-20', ['2024-05-13'], '05-13 일병_진급일 06-10 월급날 06-20 전역일'],
  ])('from %s to %s with promotions on %j', (start, end, [promotion], expected) => {
    // An empty promotion list leaves promotion undefined, which becomes a null date here.
    const soldier = {
      startDate: at(start),
      endDate: at(end),
      clsPromotionDates0: promotion ? at(promotion) : null,
      clsPromotionDates1: null,
      clsPromotionDates2: null,
    };
    // Sorting without a comparator compares each entry as text, which begins with its day, so the
    // result runs by date. The types within a day keep the order in which they were given, so that
    // order is tested as well.
    const read = (soldierType: string) =>
      [...getAnniversaries({ data: { ...soldier, soldierType } })]
        .sort()
        .map(([day, types]) => `${day.slice(5)} ${types.join()}`)
        .join(' ');
    expect(read('Army')).toBe(expected);
    // The same promotion dates give no promotion entry for this soldier type.
    expect(read('Sergeant')).not.toContain('진급');
  });

  test('without a stored end, the service ends by rule', () => {
    // Enlistment on 2024-05-13 plus 18 months, less a day, is 2025-11-12. Both ends are stored
    // dates, so in Los Angeles both shift back by a day and still match.
    const stored = { startDate: toStoredDate('2024-05-13'), endDate: null, soldierType: 'Army' };
    const rest = { clsPromotionDates0: null, clsPromotionDates1: null, clsPromotionDates2: null };
    const last = dayOnDevice(toStoredDate('2025-11-12'));
    expect(getAnniversaries({ data: { ...stored, ...rest } }).get(last)).toEqual(['전역일']);
  });

  test('trips are marked and found on the same days', () => {
    const first = trip('2025-03-07', '2025-03-09');
    const short = trip('2025-03-12', '2025-03-12');
    const open = trip('2025-04-01', null);
    const data = [first, short, open];
    // The open trip leaves no mark at all, while the one-day trip carries both end flags on a
    // single key.
    expect(getMarkedDates({ data })).toEqual({
      '2025-03-07': { startingDay: true, endingDay: false, marked: true },
      '2025-03-08': { marked: true },
      '2025-03-09': { startingDay: false, endingDay: true, marked: true },
      '2025-03-12': { startingDay: true, endingDay: true, marked: true },
    });
    const found = (dateString: string | null) => getVacationScheduleForDate({ data, dateString });
    expect(['2025-03-06', '2025-03-07', '2025-03-09', '2025-03-10'].map(found)).toEqual([
      undefined,
      first,
      first,
      undefined,
    ]);
    // The open trip is found on its first day and years later, though it is never marked.
    expect(['2025-03-31', '2025-04-01', '2030-01-01'].map(found)).toEqual([undefined, open, open]);
    // No chosen day gives null, unlike a day without a trip, which gives undefined.
    expect(found(null)).toBeNull();
    expect(formatDateRange(first.startDate, first.endDate)).toBe('2025. 03. 07 ~ 2025. 03. 09');
    expect(formatDateRange(open.startDate, open.endDate)).toBe('2025. 04. 01');
  });

  test('the next trip begins after today', () => {
    const trips = [trip('2025-03-20', null), trip('2025-03-12', null), trip('2025-03-10', null)];
    const deleted = { ...trip('2025-03-11', null), isDeleted: true };
    // The trip of the 10th begins today and is not ahead, and the one of the 11th is deleted, so
    // the 12th is next.
    expect(getDaysToNextTrip([...trips, deleted], '2025-03-10')).toBe(2);
    expect(getDaysToNextTrip([...trips, deleted], '2025-03-20')).toBeUndefined();
  });

  test('days left and days in all', () => {
    const leave = (
      type: 'ANNUAL_LEAVE' | 'PASS' | 'OUTING',
      totalAmount: number,
      used: number[],
      expiry: string | null = null,
      isDeleted = false,
    ) => ({
      type,
      totalAmount,
      userVacationUsages: used.map((amount) => ({ amount })),
      expiryDate: expiry && at(expiry),
      isDeleted,
    });
    // On 10 March the vacation days left are 10 - 5 = 5 plus 4 from the leave that expires that
    // very day. The leave that expired on the 9th and the deleted one add nothing, and passes are
    // counted apart.
    const leaves = [
      leave('ANNUAL_LEAVE', 10, [3, 2]),
      leave('ANNUAL_LEAVE', 4, [], '2025-03-10'),
      leave('ANNUAL_LEAVE', 5, [2], '2025-03-09'),
      leave('ANNUAL_LEAVE', 50, [], null, true),
      leave('PASS', 2, []),
      leave('OUTING', 1, []),
    ];
    const count = (today: string) =>
      [getRestVacationDays, getRestPassDays, getTotalVacationDays].map((figure) =>
        figure(leaves, startOnDevice(today)),
      );
    expect(count('2025-03-10')).toEqual([9, 2, 16]);
    // A day later the unused leave of 4 has lapsed, so the first and last figures both fall by 4.
    expect(count('2025-03-11')).toEqual([5, 2, 12]);
  });
}

/*
 * Checks the numbers behind the detail cards at chosen moments in Korea. Most of the tables build
 * a soldier whose clock stands at the moment of the row, run the figure functions on him and
 * compare with values worked out by hand. The rows sit on the edges where a count changes: before
 * enlistment, the minute a meal or a night ends, the eve of a pay day and the day of discharge.
 * Trips, leave and pay rates are plain objects with just the fields the functions need.
 */
import type { TFunction } from 'i18next';

import type { GeneralSoldier } from '@/service-calendar/general-soldier';
import { getRemainingNonWorkingDay, getRemainingWorkDay } from '@/soldiers/records/preview-items/figures';
import { createSoldierInstance } from '@/soldiers/records/soldier-instance';

import {
  getRemainingCongratsDay,
  getRemainingDNDay,
  getRemainingMealCount,
  getRemainingReligiousActivitiesCount,
} from './anniversaries/figures';
import { getNextLongHoliday } from './common-schedule/next-long-holiday';
import {
  getRemainingPersonalHours,
  getRemainingServiceHours,
  getRemainingSleepHours,
  getRemainingWorkHours,
} from './remaining-hours/figures';
import { getSalaryFigures } from './salary/figures';
import { getRemainingVacationDay, getWorkDayDensity } from './service-period/figures';
import { getFormattedMonthDay } from './texts';

/**
 * A day alone means midnight: "2026-07-04" becomes 2026-07-04T00:00:00+09:00, while "2026-07-04
 * 10:00" keeps its hour. The written offset makes the moment the same whatever time zone the tests
 * run in.
 */
const korea = (moment: string) =>
  new Date(`${moment.replace(' ', 'T')}${moment.length > 10 ? '' : 'T00:00'}:00+09:00`);

/** A soldier as he is at a moment "2026-07-04 10:00" in Korea. */
const soldierAt = (moment: string, startDay = '2025-01-07', endDay = '2026-07-06', soldierType = 'Army') =>
  createSoldierInstance(
    {
      startDate: korea(startDay).toISOString(),
      endDate: korea(endDay).toISOString(),
      soldierType,
      customedCls: null,
      clsPromotionDates0: null,
      clsPromotionDates1: null,
      clsPromotionDates2: null,
    },
    korea(moment),
  );

/**
 * A null end day stays null, for a trip that names only its first day. One usage is made for each
 * type given.
 */
const trip = (startDay: string, endDay: string | null, ...types: string[]) => ({
  startDate: korea(startDay).toISOString(),
  endDate: endDay && korea(endDay).toISOString(),
  isDeleted: false,
  userVacationUsages: types.map((type) => ({ userVacation: { type } })),
});

// The discharge, 2026-07-06, is a Monday.
test.each([
  ['before enlistment', '2025-01-01 12:00', 51, { title: 499, dDay: 52 }, 3 * 545, 78],
  ['the first morning', '2025-01-07 08:59', 45, { title: 499, dDay: 46 }, 3 * 545, 78],
  ['on a mark, the next one counts', '2026-03-29 10:00', 3, { title: 9, dDay: 90 }, 2 + 3 * 98, 14],
  ['the eve of a congratulation', '2026-06-28 13:00', 1, { title: 9, dDay: 0 }, 1 + 3 * 7, 1],
  ['on its day', '2026-06-29 09:00', 7, { title: 9, dDay: 0 }, 2 + 3 * 6, 1],
  ['the last Saturday', '2026-07-04 10:00', 2, { title: 9, dDay: 0 }, 5, 1],
  ['the last evening', '2026-07-05 19:00', 1, { title: 9, dDay: 0 }, 0, 0],
  ['the day of discharge', '2026-07-06 00:00', 0, { title: 9, dDay: 0 }, 0, 0],
])('congratulations, D-N marks, meals and Sundays ahead: %s', (_, moment, congrats, mark, meals, sundays) => {
  const soldier = soldierAt(moment);
  // A date has to lie strictly ahead to count. Seven days before discharge is 29 June, so its eve
  // gives 1; on 29 June itself that date is past and the discharge is next, 7 days away.
  expect(getRemainingCongratsDay(soldier)).toBe(congrats);
  expect(getRemainingDNDay(soldier)).toEqual(mark);
  // At 13:00 on 28 June lunch is already over, which leaves dinner, and the 7 days from 29 June to
  // 5 July bring three meals each: 1 + 3 * 7 = 22.
  expect(getRemainingMealCount(soldier)).toBe(meals);
  // 28 June is itself a Sunday and is not counted, so 5 July is the one left.
  expect(getRemainingReligiousActivitiesCount(soldier)).toBe(sundays);
});

// Service lasts to the end of the day of discharge: at noon on its eve 12 hours of today and 24 of
// tomorrow make 36. Parts of an hour are dropped, so 17.5 at 06:30 gives 17. At 03:00 on 5 July
// the 12 hours of sleep are 8 for the coming night and 4 for the one under way.
test.each([
  ['before enlistment', '2025-01-01 12:00', [24 * 546, 4632]],
  ['tonight in full', '2026-07-05 12:00', [36, 8]],
  ['the night under way', '2026-07-05 03:00', [45, 12]],
  ['an hour asleep', '2026-07-05 23:00', [25, 7]],
  ['the last morning', '2026-07-06 05:00', [19, 1]],
  ['up for the last time', '2026-07-06 06:30', [17, 0]],
  ['the day after', '2026-07-07 00:00', [0, 0]],
])('hours of service and of sleep: %s', (_, moment, hours) => {
  const soldier = soldierAt(moment);
  expect([getRemainingServiceHours(soldier), getRemainingSleepHours(soldier)]).toEqual(hours);
});

// After the last Friday only a weekend is left: no work, and 12.5 hours of one's own on each day.
test.each([
  ['before work', '2026-07-03 08:00', [], 8, 28],
  ['in the middle', '2026-07-03 10:30', [], 6, 28],
  ['at lunch', '2026-07-03 12:30', [], 5, 28],
  ['after work', '2026-07-03 19:30', [], 0, 26],
  ['on a pass', '2026-07-03 08:00', [trip('2026-07-03', null, 'PASS')], 0, 25],
  ['on an outing', '2026-07-03 08:00', [trip('2026-07-03', '2026-07-04', 'OUTING')], 8, 12],
  ['a Saturday afternoon', '2026-07-04 14:00', [], 0, 19],
  ['the day of discharge', '2026-07-06 00:00', [], 0, 0],
  // Liberation Day is a Saturday in 2026, and the Monday after it off in its place.
  ['a holiday among the days ahead', '2026-08-14 21:00', [], 8, 3 * 12.5 + 3, '2026-08-19'],
])('hours of work and of one’s own: %s', (_, moment, trips, work, personal, endDay = '2026-07-06') => {
  const soldier = soldierAt(moment, '2025-01-07', endDay);
  // A pass takes the working day away, 8 hours to 0, but an outing on the same Friday leaves the 8
  // in place and takes only from the soldier's own time.
  expect(getRemainingWorkHours(soldier, trips)).toBe(work);
  // The table holds the sum before rounding and the function gives whole hours: 3 * 12.5 + 3 is
  // 40.5 and must come out as 40.
  expect(getRemainingPersonalHours(soldier, trips)).toBe(Math.floor(personal));
});

test.each([
  ['before enlistment', '2025-01-01', 546],
  ['in service', '2026-06-28 15:00', 8],
  ['on leave', '2026-06-28 15:00', 8, [trip('2026-07-01', '2026-07-04', 'ANNUAL_LEAVE')]],
  ['an outing', '2026-06-28 15:00', 8, [trip('2026-07-01', null, 'OUTING')]],
])('days of work and days off make up the days left: %s', (_, moment, left, trips = []) => {
  const soldier = soldierAt(moment);
  const [work, off] = [getRemainingWorkDay(soldier, trips), getRemainingNonWorkingDay(soldier, trips)];
  expect(soldier.remainingServiceDay()).toBe(left);
  // The day of discharge is among the days left but is neither work nor a day off, hence one less:
  // 8 days left split into 7. Leave may move days from one side to the other, but the sum must
  // hold.
  expect(work + off).toBe(left - 1);
  // The share is taken of all the days left, the day of discharge included. With 5 days of work
  // among 8, 62.5 rounds to 63.
  expect(getWorkDayDensity(soldier, trips)).toBe(Math.round((work / left) * 100));
});

test('leave left: no passes, no outings, nothing expired, and less than none where too much was drawn', () => {
  const leave = (
    type: string,
    totalAmount: number,
    drawn: number[] = [],
    expiryDate: string | null = null,
  ) => ({
    type,
    totalAmount,
    expiryDate,
    userVacationUsages: drawn.map((amount) => ({ amount })),
  });
  const vacationData = [
    leave('ANNUAL_LEAVE', 24, [4, 1]),
    leave('REWARD_LEAVE', 3, [5]),
    leave('COMPENSATORY_LEAVE', 2, [], '2025-06-29T15:00:00Z'),
    leave('PASS', 2),
    leave('OUTING', 1),
  ];
  // Annual leave has 24 - 5 = 19, reward leave 3 - 5 = -2 and compensatory leave 2, which add up
  // to 19. The overdrawn kind lowers the total instead of stopping at 0.
  expect(getRemainingVacationDay({ vacationData, nowDate: new Date('2025-06-01') })).toBe(19);
  // The compensatory leave ran out at midnight on 30 June in Korea, so its 2 days are gone and 19
  // - 2 = 17 remain.
  expect(getRemainingVacationDay({ vacationData, nowDate: new Date('2025-08-01') })).toBe(17);
});

// The days off of 3 to 9 October 2025 hold four overlapping runs of four, starting on the 3rd to
// the 6th. On the 5th the one under way is that of the 3rd, which ends on the 6th, so the later
// starts are passed over and the answer is 14 February, 132 days on. In 2090 only weekends are
// known, and two days are too few.
test.each([
  ['the Wednesday before', '2026-02-11 09:00', 3],
  ['under way', '2026-02-16 09:00', 220],
  ['within seven days off, to the next ones', '2025-10-05', 132],
  ['no holiday known', '2090-01-01', 0],
])('days to the next long holiday: %s', (_, moment, days) => {
  expect(getNextLongHoliday({ nowDate: korea(moment) })).toBe(days);
});

// Months are those of the calendar, not 30 days each: 549 days after 5 March 2024 is 5 September
// 2025, a full 18 months, and one day less is 17 months and 30 days. A part that is zero is left
// out, except that nothing at all reads 0d.
test.each([
  [549, '18m'],
  [548, '17m 30d'],
  [20, '20d'],
  [0, '0d'],
])('%i days from 5 March 2024 as months and days', (dayOffset, text) => {
  // Takes the place of the translator: it fills the placeholders and shortens the units, so the
  // result shows which parts the chosen key has.
  const t = ((key: string, { m, d }: { m?: number; d?: number }) =>
    key.replace('{{m}}개월', `${m}m`).replace('{{d}}일', `${d}d`)) as unknown as TFunction;
  expect(getFormattedMonthDay({ startDate: korea('2024-03-05'), dayOffset, t })).toBe(text);
});

/**
 * The newer table comes first, and the position in each list is the rank. 15:00 UTC on 31 December
 * is midnight on 1 January in Korea, so the rates hold from the start of 2025 and of 2024.
 */
const rates = [
  ...[750_000, 900_000, 1_200_000, 1_500_000].map((amount, cls) => ({
    cls,
    amount,
    startDate: '2024-12-31T15:00:00Z',
  })),
  ...[640_000, 800_000, 1_000_000, 1_250_000].map((amount, cls) => ({
    cls,
    amount,
    startDate: '2023-12-31T15:00:00Z',
  })),
];

// Pay falls on the 10th, at midnight. The 13 pays from July 2024 to July 2025 make 2 * 640,000 + 4
// * 800,000 + 2 * 900,000 + 5 * 1,200,000 = 12,280,000, and the pay day adds 1,200,000 from its
// first minute. The second rank spans the new year, so it shows 800,000 before enlistment and
// 900,000 in 2025.
test.each([
  ['before enlistment', '2024-06-01', [39, 0, 0], [640_000, 800_000, 1_200_000, 1_500_000], undefined],
  [
    'the eve of a pay day',
    '2025-08-09 23:00',
    [1, 1_200_000, 12_280_000],
    [640_000, 900_000, 1_200_000, 1_500_000],
    2,
  ],
  ['a pay day', '2025-08-10 00:00', [31, 1_200_000, 13_480_000], [640_000, 900_000, 1_200_000, 1_500_000], 2],
  [
    'after the last pay',
    '2025-12-11',
    [0, 1_500_000, 19_480_000],
    [640_000, 900_000, 1_200_000, 1_500_000],
    3,
  ],
  [
    'after discharge',
    '2025-12-16',
    [0, 1_500_000, 19_480_000],
    [640_000, 900_000, 1_200_000, 1_500_000],
    undefined,
  ],
])('pay: %s', (_, moment, sums, salaries, current) => {
  // The cast only informs the compiler; it is the default type, Army, that makes the soldier fit.
  const figures = getSalaryFigures(soldierAt(moment, '2024-06-17', '2025-12-16') as GeneralSoldier, rates);
  expect([figures.nextSalaryDay, figures.receivedSalary, figures.totalReceivedSalary]).toEqual(sums);
  expect(figures.ranks.map(({ salary }) => salary)).toEqual(salaries);
  // On the day of discharge no rank is current any more, so nothing is found and the result is
  // undefined.
  expect(figures.ranks.find(({ isCurrent }) => isCurrent)?.cls).toBe(current);
});

test('ranks before the pay table begins have no pay', () => {
  const figures = getSalaryFigures(
    soldierAt('2023-01-15', '2022-11-01', '2024-04-30') as GeneralSoldier,
    rates,
  );
  // Pay days have gone by at this moment, but the table has no rate for them, and they add 0.
  expect(figures).toMatchObject({ receivedSalary: 0, totalReceivedSalary: 0 });
  // Null tells an unknown salary from one of 0. The last rank reaches into 2024, where the older
  // table begins, and so has its 1,250,000.
  expect(figures.ranks.map(({ salary }) => salary)).toEqual([null, null, null, 1_250_000]);
});

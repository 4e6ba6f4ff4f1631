/*
 * Pins the day counts behind the preview figures to fixed moments. The clock is faked because
 * `getPreviewItemDday` takes its moment from `soldier.now()`, so each test sets the time before it
 * asks for a figure. The first table covers single figures without trips, the next test the coming
 * trip of each kind, and the rest the days of work left.
 */
import type { SoldierPreviewItem } from '@/service-calendar/preview-items';

import { createSoldierInstance } from '../soldier-instance';

import { getFormattedPreviewItemDday, getPreviewItemDday } from './figures';

/**
 * The offset is written out, so a row means the same moment in whatever time zone the tests run.
 */
const korea = (day: string, time = '00:00') => `${day}T${time}:00+09:00`;

let lastId = 0;
/**
 * A null end stays null, which makes a trip of a single day. A null among the types makes a usage
 * whose leave is missing.
 */
const trip = (startDay: string, endDay: string | null, types: (string | null)[], isDeleted = false) => ({
  id: ++lastId,
  startDate: korea(startDay),
  endDate: endDay && korea(endDay),
  isDeleted,
  userVacationUsages: types.map((type) => ({ userVacation: type === null ? null : { type } })),
});

const soldierOf = (startDay: string, endDay: string, soldierType = 'Army') =>
  createSoldierInstance({
    startDate: korea(startDay),
    endDate: korea(endDay),
    soldierType,
    customedCls: null,
    clsPromotionDates0: null,
    clsPromotionDates1: null,
    clsPromotionDates2: null,
  });

const serving = soldierOf('2024-07-22', '2026-01-20');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The pay day in these rows is the 10th. Discharge on 5 January comes before 10 January, so from
// 20 December it is 16 days and not 21. Before enlistment on 15 May the pay day of 10 May is
// passed over for 10 June, 40 days from 1 May. The next pay step after 10 March falls on 1 April,
// 22 days on.
test.each<[string, SoldierPreviewItem, string, typeof serving, number | '-']>([
  ['on a pay day, the next one', 'remainingNextSalaryDay', korea('2025-03-10', '09:00'), serving, 31],
  ['on the eve of a pay day', 'remainingNextSalaryDay', korea('2025-03-09', '23:59'), serving, 1],
  [
    'discharged before the next pay day',
    'remainingNextSalaryDay',
    korea('2025-12-20'),
    soldierOf('2024-07-06', '2026-01-05'),
    16,
  ],
  [
    'before enlistment',
    'remainingNextSalaryDay',
    korea('2025-05-01'),
    soldierOf('2025-05-15', '2026-11-14'),
    40,
  ],
  ['after discharge', 'remainingNextSalaryDay', korea('2026-02-01'), serving, 0],
  ['the next pay step', 'remainingNextSalaryPromotionDay', korea('2025-03-10', '09:00'), serving, 22],
  [
    'no pay steps in a career',
    'remainingNextSalaryPromotionDay',
    korea('2025-03-10'),
    soldierOf('2024-07-22', '2028-01-20', 'ShortSergeant'),
    0,
  ],
  ['a holiday today counts no more', 'nextHoliday', korea('2025-10-09', '12:00'), serving, 77],
  ['a holiday tomorrow', 'nextHoliday', korea('2025-10-08', '23:00'), serving, 1],
  ['holidays of the year after', 'nextHoliday', korea('2025-12-31'), serving, 1],
  ['the next major holiday', 'nextKoreanHoliday', korea('2025-10-01'), serving, 5],
  ['no holiday known', 'nextHoliday', korea('2090-01-01'), serving, '-'],
  ['no trip ahead', 'nextVacationDay', korea('2025-03-10'), serving, '-'],
  ['nothing left to serve', 'remainingServiceDay', korea('2026-02-01'), serving, 0],
])('%s (%s)', (_, type, now, soldier, expected) => {
  jest.setSystemTime(new Date(now));
  const dday = getPreviewItemDday({ vacationScheduleData: [], soldier, type });
  // Compares the formatted value, since that is where the two meanings of zero part: no known
  // holiday gives a dash, while no service left stays 0.
  expect(getFormattedPreviewItemDday({ type, dday })).toBe(expected);
});

test('the next trip of each kind; one that draws on no leave is of every kind', () => {
  jest.setSystemTime(new Date(korea('2025-03-10', '15:00')));
  // Of the trips before 13 March none counts: the first began at midnight today, the second is
  // deleted, and the third mixes a pass with annual leave and so is of no kind. The pass of 20
  // April stands before that of 30 March to show that the earliest is taken, not the first in the
  // list.
  const vacationScheduleData = [
    trip('2025-03-10', '2025-03-14', ['ANNUAL_LEAVE']),
    trip('2025-03-11', null, ['ANNUAL_LEAVE'], true),
    trip('2025-03-12', null, ['PASS', 'ANNUAL_LEAVE']),
    trip('2025-03-13', null, []),
    trip('2025-04-20', null, ['PASS']),
    trip('2025-03-30', null, ['PASS']),
    trip('2025-03-15', null, ['OUTING']),
    trip('2025-03-25', null, ['REWARD_LEAVE', null]),
  ];
  const daysTo = (type: SoldierPreviewItem) =>
    getPreviewItemDday({ vacationScheduleData, soldier: serving, type });
  expect([daysTo('nextVacationDay'), daysTo('nextPassDay'), daysTo('nextOutingDay')]).toEqual([3, 3, 3]);
  // Takes out the trip of 13 March, which draws on no leave. Each kind then falls back to its own:
  // 25 March, 30 March and 15 March. The first of these also shows that a usage without its leave
  // still counts as a vacation.
  vacationScheduleData.splice(3, 1);
  expect([daysTo('nextVacationDay'), daysTo('nextPassDay'), daysTo('nextOutingDay')]).toEqual([15, 20, 5]);
});

// 2026-01-20 is a Tuesday; 1 January the only holiday before it.
test.each([
  ['weekends and holidays', '2025-12-29', [], 14],
  [
    'a leave over a weekend and a holiday counts each day once',
    '2025-12-29',
    [trip('2026-01-01', '2026-01-05', ['ANNUAL_LEAVE'])],
    12,
  ],
  [
    'two trips that share a day',
    '2025-12-29',
    [trip('2026-01-05', '2026-01-06', ['PASS']), trip('2026-01-06', '2026-01-07', ['ETC'])],
    11,
  ],
  ['outings are days of work', '2025-12-29', [trip('2026-01-05', null, ['OUTING'])], 14],
  ['deleted trips too', '2025-12-29', [trip('2026-01-05', null, ['PASS'], true)], 14],
  ['the eve of discharge', '2026-01-19', [], 0],
  ['the day of discharge', '2026-01-20', [], 0],
])('days of work left: %s', (_, today, vacationScheduleData, expected) => {
  // For the first row, 21 days lie between 29 December and 20 January. Six weekend days and 1
  // January go off, which leaves 14. The leave from 1 to 5 January takes only the 2nd and the 5th
  // more, hence 12.
  jest.setSystemTime(new Date(korea(today, '10:00')));
  expect(getPreviewItemDday({ vacationScheduleData, soldier: serving, type: 'remainingWorkDay' })).toBe(
    expected,
  );
});

test('before enlistment the first day of service counts as a day of work', () => {
  jest.setSystemTime(new Date(korea('2026-01-01')));
  // Monday to the Monday after: five days of work between them, and the discharge left out.
  const soldier = soldierOf('2026-01-12', '2026-01-19');
  // The service days before the discharge are 12 to 18 January, seven in all; the Saturday and
  // Sunday go off. The days from 1 to 11 January must not enter the count.
  expect(getPreviewItemDday({ vacationScheduleData: [], soldier, type: 'remainingWorkDay' })).toBe(5);
});

/*
 * Works out the number behind each preview figure from a soldier, the user's trips and the current
 * moment. `getPreviewItemDday` picks the calculation by the item's key, and
 * `getFormattedPreviewItemDday` then decides whether a zero is shown as a number or as a dash.
 * Distances to a coming date run from the start of today in Korea, so the hour does not alter
 * them. Days of work are what remains of the service once trips, holidays and weekends are taken
 * off, each day once.
 */
import { graphql } from '@/frame/data/graphql';
import { payDayAfter } from '@/service-calendar/career-soldier';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { KOREAN_HOLIDAY_LIST, PUBLIC_HOLIDAY_LIST } from '@/service-calendar/holidays';
import { DASH, type SoldierPreviewItem } from '@/service-calendar/preview-items';
import {
  addDays,
  readDay,
  startOfDay,
  TIMEZONE_KOREA,
  weekday,
  wholeDaysBetween,
} from '@/service-calendar/zone';

import type { SoldierInstance } from '../soldier-context';

import {
  getDaysBetween,
  getNextOutingDay,
  getNextPassDay,
  getNextVacationDay,
  getVacationScheduleDatesWithoutOuting,
  getVacationScheduleDatesWithoutOutingFragment,
} from './leave-trips';

export const getRemainingWorkDayFragment = graphql(
  `
    fragment GetRemainingWorkDayFragment on UserSchedule @_unmask {
      id
      ...GetVacationScheduleDatesWithoutOutingFragment
    }
  `,
  [getVacationScheduleDatesWithoutOutingFragment],
);

/**
 * Taken from the function that needs the most of a trip, its end included, so the same list also
 * fits the functions that look for the next trip.
 */
type Trips = Parameters<typeof getVacationScheduleDatesWithoutOuting>[0]['vacationScheduleData'];

const midnightOf = (date: Date) => startOfDay(date.getTime(), TIMEZONE_KOREA);
/**
 * At 23:59 on 9 March the 10th is still one day ahead, because the count starts at midnight. A
 * date already past gives 0 and no negative number.
 */
const daysFromToday = (nowDate: Date, time: number) =>
  Math.max(0, wholeDaysBetween(midnightOf(nowDate), time, TIMEZONE_KOREA));

const toDates = (days: readonly string[]) => days.map((day) => new Date(readDay(day, TIMEZONE_KOREA)));

/** The public holidays, in order, as their first moments in Korea. */
export const getHolidayDates = (): Date[] => toDates(PUBLIC_HOLIDAY_LIST);

function daysToNext(dates: readonly Date[], nowDate: Date): number {
  const today = midnightOf(nowDate);
  // Relies on the list being in ascending order, as the first later date is taken for the nearest.
  // Today's holiday equals `today` exactly, so the strict comparison passes over it.
  const next = dates.find((date) => date.getTime() > today);
  return next ? daysFromToday(nowDate, next.getTime()) : 0;
}

/** Days to the next public holiday, never today's; 0 when none is known. */
export const getNextHoliday = ({ nowDate }: { nowDate: Date }) => daysToNext(getHolidayDates(), nowDate);

/** The same for the major holidays. */
export const getNextKoreanHoliday = ({ nowDate }: { nowDate: Date }) =>
  daysToNext(toDates(KOREAN_HOLIDAY_LIST), nowDate);

export function getRemainingNextSalaryDay(soldier: SoldierInstance): number {
  const nowDate = soldier.now();
  // Before enlistment the search starts at the first day of service, so that a pay day which comes
  // too early for the soldier is not counted.
  const from = Math.max(nowDate.getTime(), soldier.startDate().getTime());
  // Service may end before the next pay day, and the count then runs to the discharge. After
  // discharge that date lies in the past, which `daysFromToday` turns into 0.
  const payDay = Math.min(payDayAfter(from, TIMEZONE_KOREA), soldier.endDate().getTime());
  return daysFromToday(nowDate, payDay);
}

export const getRemainingNextSalaryPromotionDay = (options: {
  nowDate: Date;
  nextSalaryPromotionDate: Date;
}) => daysFromToday(options.nowDate, options.nextSalaryPromotionDate.getTime());

/**
 * The weekday has to be read in Korea: midnight there on a Saturday is still Friday in UTC.
 */
export const isWeekend = (date: Date) => [0, 6].includes(weekday(date.getTime(), TIMEZONE_KOREA));

export const getWeekendDates = ({ startDate, endDate }: { startDate: Date; endDate: Date }): Date[] =>
  getDaysBetween(startDate, endDate).filter(isWeekend);

/** Days off between today and the day of discharge, both left out. */
export function getRemainingNonWorkingDay(soldier: SoldierInstance, trips: Trips): number {
  const now = soldier.now();
  const startDate = soldier.startDate();
  const endDate = soldier.endDate();
  if (now >= endDate) return 0;

  // Before enlistment the limit is the midnight before the first day, so that this day passes the
  // strict comparison below: for 12 January it is 11 January. While serving, the limit is the
  // present moment, which today's midnight never exceeds, so today drops out.
  const after = now < startDate ? new Date(addDays(midnightOf(startDate), -1, TIMEZONE_KOREA)) : now;
  // The three lists hold first moments of days in Korea. A date at another hour would escape the
  // removal of duplicates below.
  const daysOff = [
    ...getVacationScheduleDatesWithoutOuting({ vacationScheduleData: trips }),
    ...getHolidayDates(),
    ...getWeekendDates({ startDate: after, endDate }),
  ].filter((date) => after < date && date < endDate);
  // Compares times, because a Set takes two Date objects for the same day as different. A leave
  // from 1 to 5 January 2026 covers a holiday and a weekend: eight entries, but five days off.
  return new Set(daysOff.map((date) => date.getTime())).size;
}

/** Days of work between today and the day of discharge, both left out. */
export function getRemainingWorkDay(soldier: SoldierInstance, trips: Trips): number {
  // The 1 taken off leaves out the day of discharge: 22 days remaining make 21 in between, and
  // with 7 off 14 are left. After discharge 0 - 1 would be negative, hence the lower bound.
  return Math.max(0, soldier.remainingServiceDay() - 1 - getRemainingNonWorkingDay(soldier, trips));
}

interface PreviewItemOptions {
  vacationScheduleData: Trips;
  soldier: SoldierInstance;
  type: SoldierPreviewItem;
}

/** The number of days behind a preview item, at this moment. */
export function getPreviewItemDday({ vacationScheduleData, soldier, type }: PreviewItemOptions): number {
  const nowDate = soldier.now();
  // Without a default case, strict type checking reports a key that is added to
  // `SoldierPreviewItem` and not handled here.
  switch (type) {
    case 'nextVacationDay':
      return getNextVacationDay({ vacationScheduleData, nowDate });
    case 'nextPassDay':
      return getNextPassDay({ vacationScheduleData, nowDate });
    case 'nextOutingDay':
      return getNextOutingDay({ vacationScheduleData, nowDate });
    case 'totalServiceDay':
    case 'remainingServiceDay':
    case 'currentServiceDay':
      // These three keys are also the names of the soldier's methods, so renaming either side
      // breaks the call.
      return soldier[type]();
    case 'remainingNextClsPromotionDay':
      // A career soldier has no such promotion; the catalogue leaves the figure out for them, and
      // 0 answers a caller who asks all the same.
      return soldier instanceof GeneralSoldier ? soldier.remainingNextClsPromotionDay() : 0;
    case 'remainingNextSalaryPromotionDay':
      return soldier instanceof GeneralSoldier
        ? getRemainingNextSalaryPromotionDay({
            nowDate,
            nextSalaryPromotionDate: soldier.getNextSalaryPromotionDate(),
          })
        : 0;
    case 'remainingNextSalaryDay':
      return getRemainingNextSalaryDay(soldier);
    case 'nextHoliday':
      return getNextHoliday({ nowDate });
    case 'nextKoreanHoliday':
      return getNextKoreanHoliday({ nowDate });
    case 'remainingWorkDay':
      return getRemainingWorkDay(soldier, vacationScheduleData);
  }
}

/**
 * The other figures stay out of this list because zero is a real answer for them, such as no
 * service left after discharge.
 */
const NEXT_DATE_ITEMS: readonly SoldierPreviewItem[] = [
  'nextVacationDay',
  'nextPassDay',
  'nextOutingDay',
  'nextHoliday',
  'nextKoreanHoliday',
];

/** What to show: for a date that is always ahead, zero days mean that there is none. */
export const getFormattedPreviewItemDday = ({ type, dday }: { type: SoldierPreviewItem; dday: number }) =>
  dday === 0 && NEXT_DATE_ITEMS.includes(type) ? DASH : dday;

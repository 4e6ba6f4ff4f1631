/*
 * Works out how many whole hours of service, work, personal time and sleep a soldier has left.
 * Service is plain elapsed time, work and personal time are summed from tables of times of day,
 * and sleep counts nights of fixed length. Trips reduce work and personal time, but not service or
 * sleep. Fractions are kept while summing and dropped once at the end.
 */
import { getDDay } from '@/service-calendar/dates';
import { checkHoliday } from '@/service-calendar/holidays';
import { addDays, hourOfDay, startOfDay, TIMEZONE_KOREA } from '@/service-calendar/zone';
import { getRemainingWorkDay, isWeekend } from '@/soldiers/records/preview-items/figures';
import {
  getDaysBetween,
  getVacationScheduleDatesWithoutOuting,
  type LeaveTripWithEnd,
} from '@/soldiers/records/preview-items/leave-trips';
import type { SoldierInstance } from '@/soldiers/records/soldier-context';

const HOUR = 3_600_000;

/** Times of day in hours, from and to. */
type Hours = readonly (readonly [from: number, to: number])[];

/**
 * Eight hours around a gap. In hoursLeft an hour of 10.5 leaves 1.5 + 5 = 6.5, 12.5 leaves 0 + 5,
 * and 18 or later leaves nothing.
 */
const WORK: Hours = [
  [9, 12],
  [13, 18],
];
const PERSONAL: Hours = [[18, 21]];
const PERSONAL_ON_A_DAY_OFF: Hours = [[8.5, 21]];
/** Hours of a night, from 22:00 to 06:30. */
const NIGHT = 8.5;

/** What is left of the hours at a time of day. */
const hoursLeft = (hours: Hours, hour = 0) =>
  hours.reduce((sum, [from, to]) => sum + Math.max(0, to - Math.max(from, hour)), 0);

const koreaHour = (date: Date) => hourOfDay(date.getTime(), TIMEZONE_KOREA);
const koreaDay = (date: Date) => startOfDay(date.getTime(), TIMEZONE_KOREA);
/**
 * Goes back to the start of the Korean day first, so the time of day of the input doesn't carry
 * over.
 */
const moveDays = (date: Date, days: number) => new Date(addDays(koreaDay(date), days, TIMEZONE_KOREA));

const isDayOff = (date: Date) => isWeekend(date) || checkHoliday(date);

/** The day of discharge counts to its end. */
export function getRemainingServiceHours(soldier: SoldierInstance): number {
  // Before enlistment the count starts at the start date. It ends at the midnight after the end
  // date, so at 22:30 on the last evening 1.5 hours remain and 1 is returned.
  const from = Math.max(soldier.now().getTime(), soldier.startDate().getTime());
  return Math.max(0, Math.floor((moveDays(soldier.endDate(), 1).getTime() - from) / HOUR));
}

/** Outings leave a day of work as it is; every other trip takes it away. */
function isWorkDay(date: Date, trips: readonly LeaveTripWithEnd[]): boolean {
  // Days are matched by exact milliseconds, so the trip days must be starts of Korean days, as
  // koreaDay gives.
  const daysAway = getVacationScheduleDatesWithoutOuting({ vacationScheduleData: trips });
  return !isDayOff(date) && !daysAway.some((day) => day.getTime() === koreaDay(date));
}

export function getRemainingWorkHours(soldier: SoldierInstance, trips: readonly LeaveTripWithEnd[]): number {
  const now = soldier.now();
  if (now >= soldier.endDate()) return 0;

  // Today's share comes on top of the whole days, which relies on getRemainingWorkDay leaving
  // today out. With 10 days ahead, 14:00 on a day of work gives 10 * 8 + 4 = 84.
  const isAtWork = now >= soldier.startDate() && isWorkDay(now, trips);
  const today = isAtWork ? hoursLeft(WORK, koreaHour(now)) : 0;
  return Math.floor(getRemainingWorkDay(soldier, trips) * hoursLeft(WORK) + today);
}

/** Time of one's own in the barracks: no trip has any, outings included. */
export function getRemainingPersonalHours(
  soldier: SoldierInstance,
  trips: readonly LeaveTripWithEnd[],
): number {
  const now = soldier.now();
  const startDate = soldier.startDate();
  if (now >= soldier.endDate()) return 0;

  // Overlapping trips put a day in the set once, and a trip without an end is taken to end on its
  // start day.
  const daysAway = new Set(
    trips
      .flatMap((trip) => getDaysBetween(new Date(trip.startDate), new Date(trip.endDate ?? trip.startDate)))
      .map((day) => day.getTime()),
  );
  const hoursOf = (date: Date, hour?: number) => {
    if (daysAway.has(koreaDay(date))) return 0;
    return hoursLeft(isDayOff(date) ? PERSONAL_ON_A_DAY_OFF : PERSONAL, hour);
  };

  // The days ahead count in full; today is kept apart because part of it may be over.
  const daysAhead = getDaysBetween(
    now < startDate ? startDate : moveDays(now, 1),
    moveDays(soldier.endDate(), -1),
  );
  const today = now < startDate ? 0 : hoursOf(now, koreaHour(now));
  return Math.floor(daysAhead.reduce((sum, day) => sum + hoursOf(day), today));
}

/** Every night until the morning of discharge, on leave too. */
export function getRemainingSleepHours(soldier: SoldierInstance): number {
  const now = soldier.now();
  const startDate = soldier.startDate();
  const nightsFrom = (date: Date) => getDDay({ targetDate: soldier.endDate(), currentDate: date });
  if (now < startDate) return Math.floor(nightsFrom(startDate) * NIGHT);

  const nights = nightsFrom(now);
  // Negative once the day of discharge has passed. On that day itself it is 0, and the early
  // morning still counts.
  if (nights < 0) return 0;
  const hour = koreaHour(now);
  // The night already under way is not among the nights to come, so its rest is added. At 02:00
  // with 3 nights ahead: 4.5 + 25.5 = 30.
  const thisMorning = Math.max(0, 6.5 - hour);
  // Tonight is in the count in full, so hours since 22:00 come off: at 23:00 with 3 nights, 25.5 -
  // 1 gives 24. With no night ahead nothing is taken off, or the result would fall below 0.
  const sleptTonight = nights > 0 ? Math.max(0, hour - 22) : 0;
  return Math.floor(thisMorning + nights * NIGHT - sleptTonight);
}

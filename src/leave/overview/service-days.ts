import { daysFrom, eachDay, isWeekend, plusDays } from '@/service-calendar/day-keys';
import { PUBLIC_HOLIDAY_LIST } from '@/service-calendar/holidays';

/** Days from one to another, both included; none when they stand the other way round. */
const countDays = (from: string, to: string) => Math.max(0, daysFrom(from, to) + 1);

/** Weekends and public holidays. */
function countDaysOff(from: string, to: string): number {
  const wholeWeeks = Math.floor(countDays(from, to) / 7);
  const weekends = 2 * wholeWeeks + eachDay(plusDays(from, 7 * wholeWeeks), to).filter(isWeekend).length;
  return weekends + PUBLIC_HOLIDAY_LIST.filter((day) => from <= day && day <= to && !isWeekend(day)).length;
}

/** Counts the days of a service from one of them to the last, which is never one of work. */
export function countServiceDays(from: string, last: string) {
  const dayBefore = plusDays(last, -1);
  return {
    all: countDays(from, last),
    off: countDaysOff(from, last),
    work: countDays(from, dayBefore) - countDaysOff(from, dayBefore),
  };
}

/** Counts what is still ahead from tomorrow on, or all of a service that has yet to begin. */
export function countRestServiceDays(first: string, last: string, today: string) {
  const tomorrow = plusDays(today, 1);
  return countServiceDays(tomorrow < first ? first : tomorrow, last);
}

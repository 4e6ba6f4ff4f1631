import { addDays, addMonths, startOfDay, TIMEZONE_KOREA, wholeDaysBetween } from '@/service-calendar/zone';
import { getHolidayDates, getWeekendDates } from '@/soldiers/records/preview-items/figures';

/** Days off in a row that make a long holiday. */
const LENGTH = 4;

/** Days to the next long holiday within a year, never to the one under way; 0 when none is known. */
export function getNextLongHoliday({ nowDate }: { nowDate: Date }): number {
  const today = startOfDay(nowDate.getTime(), TIMEZONE_KOREA);
  // One that is under way has begun before today.
  const from = addMonths(today, -1, TIMEZONE_KOREA);
  const to = addMonths(nowDate.getTime(), 12, TIMEZONE_KOREA);
  const daysOff = new Set(
    [...getHolidayDates(), ...getWeekendDates({ startDate: new Date(from), endDate: new Date(to) })]
      .map((date) => date.getTime())
      .filter((day) => from <= day && day <= to),
  );

  const lastDay = (start: number) => addDays(start, LENGTH - 1, TIMEZONE_KOREA);
  const starts = [...daysOff]
    .filter((day) =>
      Array.from({ length: LENGTH }, (_, index) => addDays(day, index, TIMEZONE_KOREA)).every((each) =>
        daysOff.has(each),
      ),
    )
    .sort((a, b) => a - b);
  const underWay = starts.find((start) => start <= today && today <= lastDay(start));
  const after = underWay === undefined ? today : lastDay(underWay);
  const next = starts.find((start) => start > after);
  return next === undefined ? 0 : wholeDaysBetween(today, next, TIMEZONE_KOREA);
}

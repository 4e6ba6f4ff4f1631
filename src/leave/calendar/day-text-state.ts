/*
 * Chooses the style of a day's number in a calendar from the day's state, its weekday and the
 * public holidays.
 */
import { weekdayOf } from '@/service-calendar/day-keys';
import { isPublicHoliday } from '@/service-calendar/holidays';

import type { CalendarDayState } from './month-calendar-list';

/** Classes of a day's number. */
export const dayTextStateVariants = {
  today: 'font-semibold text-semantic-static-white',
  disabled: 'font-regular text-semantic-text-alternative',
  sundayAndHoliday: 'text-[#DB6767]',
  saturday: 'text-[#6E88E2]',
  normal: 'text-semantic-text-normal',
};

/** What colours a day's number: the first that holds. */
export function getDayTextVariantsProps(
  day: string,
  state: CalendarDayState,
): keyof typeof dayTextStateVariants {
  // Each state is also a key of the variants, so it is returned as it stands. It goes first: today
  // on a Sunday is 'today', not 'sundayAndHoliday'.
  if (state) return state;
  // Comes before the Saturday check, so a holiday on a Saturday takes the holiday colour.
  if (weekdayOf(day) === 0 || isPublicHoliday(day)) return 'sundayAndHoliday';
  return weekdayOf(day) === 6 ? 'saturday' : 'normal';
}

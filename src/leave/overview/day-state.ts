import { colorOf } from '@/design/tokens/colors';
import { dayOnDevice, eachDay, isWeekend } from '@/service-calendar/day-keys';
import { isPublicHoliday } from '@/service-calendar/holidays';

const dayTokens = {
  /** Outside the service: blank on the page. */
  inactive: 'semantic-static-white',
  differentMonth: 'semantic-fill-interactive-quaternary',
  discharge: 'semantic-fill-warning',
  today: 'semantic-fill-primary',
  vacation: 'theme-danger-70',
  weekendAndHoliday: 'primitive-blue-90',
  normal: 'theme-brand-primary-90',
};
export type DayState = keyof typeof dayTokens;

export const getDayColor = (state: DayState) => colorOf(dayTokens[state]);

/** A term of service and its leave, by days "yyyy-MM-dd". */
export interface Service {
  first: string;
  last: string;
  today: string;
  vacationDays: ReadonlySet<string>;
}

/** What a day is in the calendar of a month. The first that holds wins. */
export function getDayStateVariant(day: string, month: string, service: Service): DayState {
  if (day < service.first || service.last < day) return 'inactive';
  if (!day.startsWith(month.slice(0, 7))) return 'differentMonth';
  if (day === service.last) return 'discharge';
  if (day === service.today) return 'today';
  if (service.vacationDays.has(day)) return 'vacation';
  return isWeekend(day) || isPublicHoliday(day) ? 'weekendAndHoliday' : 'normal';
}

/** Every day of the trips. One without an end counts as a single day. */
export const getVacationDays = (trips: readonly { startDate: string; endDate: string | null }[]) =>
  new Set(
    trips.flatMap(({ startDate, endDate }) =>
      eachDay(dayOnDevice(startDate), dayOnDevice(endDate ?? startDate)),
    ),
  );

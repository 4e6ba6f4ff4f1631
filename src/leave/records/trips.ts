import { dayOnDevice, daysFrom, eachDay } from '@/service-calendar/day-keys';

import { formatDayWithDots } from '../calendar/day-texts';

interface Trip {
  startDate: string;
  endDate: string | null;
}

/** The trip that covers a day. One without an end covers every day from its start on. */
export function getVacationScheduleForDate<Covering extends Trip>({
  data,
  dateString,
}: {
  data: readonly Covering[];
  dateString: string | null;
}): Covering | null | undefined {
  if (dateString === null) return null;
  return data.find(
    ({ startDate, endDate }) =>
      dayOnDevice(startDate) <= dateString && (endDate === null || dateString <= dayOnDevice(endDate)),
  );
}

export interface DayMark {
  startingDay?: boolean;
  endingDay?: boolean;
  marked?: boolean;
}

export type MarkedDates = Readonly<Record<string, DayMark | undefined>>;

/** The days of the trips, for a calendar to draw as bars. */
export function getMarkedDates({ data }: { data: readonly Trip[] }): MarkedDates {
  const marks: Record<string, DayMark | undefined> = {};
  for (const { startDate, endDate } of data) {
    if (endDate === null) continue;
    const [start, end] = [dayOnDevice(startDate), dayOnDevice(endDate)];
    marks[start] = { startingDay: true, endingDay: start === end };
    if (start !== end) marks[end] = { startingDay: false, endingDay: true };
    for (const day of eachDay(start, end)) marks[day] = { ...marks[day], marked: true };
  }
  return marks;
}

const withDots = (date: string) => formatDayWithDots(dayOnDevice(date));

/** "2025. 03. 05 ~ 2025. 03. 08", or the start alone. */
export const formatDateRange = (startDate: string, endDate?: string | null) =>
  endDate ? `${withDots(startDate)} ~ ${withDots(endDate)}` : withDots(startDate);

/** Whether a trip begins on a later day than today; until then it is a plan. */
export const isPlanned = ({ startDate }: Pick<Trip, 'startDate'>, today: string) =>
  daysFrom(today, dayOnDevice(startDate)) > 0;

/** Days until the next trip, of whatever kind. */
export function getDaysToNextTrip(
  trips: readonly (Pick<Trip, 'startDate'> & { isDeleted: boolean })[],
  today: string,
): number | undefined {
  const ahead = trips.filter((trip) => !trip.isDeleted && isPlanned(trip, today));
  const days = ahead.map(({ startDate }) => daysFrom(today, dayOnDevice(startDate)));
  return days.length > 0 ? Math.min(...days) : undefined;
}

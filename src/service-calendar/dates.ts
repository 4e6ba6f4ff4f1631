import { z } from 'zod';

import { calendarDaysBetween, formatDay, readDay, TIMEZONE_KOREA, TIMEZONE_LOCAL } from './zone';

/** A text "yyyy-MM-dd" that names a real calendar date. */
export const dateStringSchema = z.iso.date();

/**
 * 00:00 in Korea of the calendar day that the device shows: the form in which every service date is stored. Only for
 * dates that somebody chose: abroad, the present may be another day than in Korea, which `getKoreaStartOfDay` tells.
 */
export function getKoreaMidnight(date: Date): Date {
  return new Date(readDay(formatDay(date.getTime(), TIMEZONE_LOCAL), TIMEZONE_KOREA));
}

export function formatyyyyMMddWithDash(date: Date, options?: { timeZone?: string }): string {
  return formatDay(date.getTime(), options?.timeZone ?? TIMEZONE_LOCAL);
}

/** Calendar days from `currentDate` (the present) to `targetDate`: positive when the target lies ahead. */
export function getDDay(options: { targetDate: Date; currentDate?: Date; timezone?: string }): number {
  const { targetDate, currentDate = new Date(), timezone = TIMEZONE_KOREA } = options;
  return calendarDaysBetween(currentDate.getTime(), targetDate.getTime(), timezone);
}

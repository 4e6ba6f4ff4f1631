import { z } from 'zod';

import { getKoreaMidnight } from '@/service-calendar/dates';
import { moveWallClock, TIMEZONE_KOREA, TIMEZONE_LOCAL, TIMEZONE_UTC } from '@/service-calendar/zone';

export const checkValidDateString = (text: string) => !Number.isNaN(Date.parse(text));

export const dateTextSchema = z.string().refine(checkValidDateString);

export function clampDateToRange(date: Date, min: Date, max: Date): Date {
  if (date < min) return min;
  return date > max ? max : date;
}

const FIRST_SOLDIER_DATE = new Date(1950, 0, 1);
const LAST_SOLDIER_DATE = new Date(2100, 11, 31);

/** Service dates were picked on the device's own calendar: its day is the one that counts. */
export const readSoldierDate = (text: string) =>
  getKoreaMidnight(clampDateToRange(new Date(text), FIRST_SOLDIER_DATE, LAST_SOLDIER_DATE));

/** One date beyond these, and the back-end refuses all that is sent with it. */
const FIRST_DATE = new Date('1000-01-01');
const LAST_DATE = new Date('9899-12-31');

const WITHOUT_OFFSET = /^[\d-]+(T[\d:.]+)?$/;

/** Leave dates are Korea's wall clock. Where a text names an instant, it is what the device's clock shows then. */
export function readKoreaWallClock(text: string): string {
  // Read as UTC, since the device's own clock may skip the hour.
  const time = WITHOUT_OFFSET.test(text)
    ? moveWallClock(Date.parse(text.includes('T') ? `${text}Z` : text), TIMEZONE_UTC, TIMEZONE_KOREA)
    : moveWallClock(Date.parse(text), TIMEZONE_LOCAL, TIMEZONE_KOREA);
  return clampDateToRange(new Date(time), FIRST_DATE, LAST_DATE).toISOString();
}

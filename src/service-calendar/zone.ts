import { tzOffset } from '@date-fns/tz';

export const TIMEZONE_KOREA = 'Asia/Seoul';
export const TIMEZONE_LOCAL = Intl.DateTimeFormat().resolvedOptions().timeZone;
export const TIMEZONE_UTC = 'UTC';
export const TIMEZONE_LOS_ANGELES = 'America/Los_Angeles';
export const TIMEZONE_BRISBANE = 'Australia/Brisbane';
export const TIMEZONE_NIUE = 'Pacific/Niue';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const KOREA_OFFSET = 9 * 60 * MINUTE;
/** Korea last put its clocks back on this day. Since then its offset has never changed. */
const KOREA_FIXED_SINCE = Date.UTC(1988, 9, 9);

// The arithmetic below works on the zone's wall clock, written as the milliseconds that UTC would have at that
// reading. Going through `Intl` for each date is slow on a phone, so the two zones that the app really uses
// (Korea and the device's own) are answered without it.

function offsetAt(time: number, zone: string): number {
  if (zone === TIMEZONE_KOREA && time >= KOREA_FIXED_SINCE) return KOREA_OFFSET;
  if (zone === TIMEZONE_LOCAL) return -new Date(time).getTimezoneOffset() * MINUTE;
  return tzOffset(zone, new Date(time)) * MINUTE;
}

const toWall = (time: number, zone: string) => time + offsetAt(time, zone);

/** A reading that the clocks skip moves forward; one that they show twice means the first time, as with `Date`. */
function fromWall(wall: number, zone: string): number {
  const before = offsetAt(wall - DAY, zone);
  const after = offsetAt(wall + DAY, zone);
  const skippedOrFirst = wall - before;
  if (before === after || offsetAt(skippedOrFirst, zone) === before) return skippedOrFirst;
  return offsetAt(wall - after, zone) === after ? wall - after : skippedOrFirst;
}

/** The instant at which the clocks of one zone show what those of another show at `time`. */
export const moveWallClock = (time: number, from: string, to: string) => fromWall(toWall(time, from), to);

const dayNumber = (wall: number) => Math.floor(wall / DAY);
const timeOfDay = (wall: number) => wall - dayNumber(wall) * DAY;

export function startOfDay(time: number, zone: string): number {
  return fromWall(dayNumber(toWall(time, zone)) * DAY, zone);
}

export function addDays(time: number, days: number, zone: string): number {
  return fromWall(toWall(time, zone) + days * DAY, zone);
}

/** Keeps the day of month, or takes the month's last day where it has no such day. */
export function addMonths(time: number, months: number, zone: string): number {
  const wall = toWall(time, zone);
  const date = new Date(wall);
  const year = date.getUTCFullYear();
  const month = date.getUTCMonth() + months;
  const lastDay = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return fromWall(Date.UTC(year, month, Math.min(date.getUTCDate(), lastDay)) + timeOfDay(wall), zone);
}

export function dayOfMonth(time: number, zone: string): number {
  return new Date(toWall(time, zone)).getUTCDate();
}

export function withDayOfMonth(time: number, day: number, zone: string): number {
  return addDays(time, day - dayOfMonth(time, zone), zone);
}

/** 0 for Sunday to 6 for Saturday. */
export function weekday(time: number, zone: string): number {
  return new Date(toWall(time, zone)).getUTCDay();
}

/** The time of day in hours: 9.5 at half past nine. Whole seconds count. */
export function hourOfDay(time: number, zone: string): number {
  return Math.floor(timeOfDay(toWall(time, zone)) / 1000) / 3600;
}

export function calendarDaysBetween(from: number, to: number, zone: string): number {
  return dayNumber(toWall(to, zone)) - dayNumber(toWall(from, zone));
}

/** Calendar days between the two, without a last day that the clock has not yet completed. */
export function wholeDaysBetween(from: number, to: number, zone: string): number {
  const fromWallClock = toWall(from, zone);
  const toWallClock = toWall(to, zone);
  const days = dayNumber(toWallClock) - dayNumber(fromWallClock);
  const clockAhead = timeOfDay(toWallClock) - timeOfDay(fromWallClock);
  if (days > 0 && clockAhead < 0) return days - 1;
  if (days < 0 && clockAhead > 0) return days + 1;
  return days;
}

/** Full calendar months first, then the days that are left over. */
export function monthsAndDaysBetween(from: number, to: number, zone: string) {
  let months = 0;
  while (addMonths(from, months + 1, zone) <= to) months++;
  return { months, days: wholeDaysBetween(addMonths(from, months, zone), to, zone) };
}

/** The calendar day as "yyyy-MM-dd". */
export function formatDay(time: number, zone: string): string {
  return new Date(toWall(time, zone)).toISOString().slice(0, 10);
}

/** The first moment of a "yyyy-MM-dd" day. */
export function readDay(day: string, zone: string): number {
  return fromWall(Date.parse(`${day}T00:00:00Z`), zone);
}

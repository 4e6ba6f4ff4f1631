import { formatDay, TIMEZONE_KOREA, TIMEZONE_LOCAL, readDay } from './zone';

// A calendar day as "yyyy-MM-dd", without time or zone. Such texts sort as the days do, so they compare with < and >.

const DAY = 86_400_000;
/** A date without a time counts as UTC, where every day has 24 hours. */
const toTime = (day: string) => Date.parse(day);
const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The day that the device shows at this instant. */
export const dayOnDevice = (instant: Date | string | number) =>
  formatDay(new Date(instant).getTime(), TIMEZONE_LOCAL);

/** The moment at which the device's clock begins a day. */
export const startOnDevice = (day: string) => new Date(readDay(day, TIMEZONE_LOCAL));

/** The day that a stored date means, wherever the device is: what a form begins with. */
export const dayInKorea = (instant: Date | string | number) =>
  formatDay(new Date(instant).getTime(), TIMEZONE_KOREA);

/** The instant under which a day is stored. */
export const toStoredDate = (day: string) => new Date(readDay(day, TIMEZONE_KOREA)).toISOString();

/** Whether a text is a day that the calendar has. */
export const isDay = (text: string) => !Number.isNaN(toTime(text)) && toDay(toTime(text)) === text;

export const plusDays = (day: string, days: number) => toDay(toTime(day) + days * DAY);

/** Keeps the day of the month, or takes the month's last day where it has no such day. */
export function plusMonths(day: string, months: number): string {
  const date = new Date(toTime(day));
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth() + months];
  const lastDay = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return toDay(Date.UTC(year, month, Math.min(date.getUTCDate(), lastDay)));
}

export const daysFrom = (from: string, to: string) => (toTime(to) - toTime(from)) / DAY;

/** 0 is Sunday. */
export const weekdayOf = (day: string) => new Date(toTime(day)).getUTCDay();

export const isWeekend = (day: string) => [0, 6].includes(weekdayOf(day));

export const dayOfMonth = (day: string) => Number(day.slice(8));

export const firstOfMonth = (day: string) => `${day.slice(0, 8)}01`;

/** Every day from one to another, both included. */
export const eachDay = (from: string, to: string) =>
  Array.from({ length: Math.max(0, daysFrom(from, to) + 1) }, (_, index) => plusDays(from, index));

/** The seven days, from Sunday on, of the week with this day. */
export function weekWith(day: string): string[] {
  const sunday = plusDays(day, -weekdayOf(day));
  return eachDay(sunday, plusDays(sunday, 6));
}

/** Six weeks, from Sunday on, that hold the whole month of this day. Days of the neighbouring months fill them. */
export function monthGrid(day: string): string[][] {
  const first = firstOfMonth(day);
  return Array.from({ length: 6 }, (_, week) => weekWith(plusDays(first, week * 7)));
}

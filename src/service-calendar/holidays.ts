import * as holidaysByYear from '@hyunbinseo/holidays-kr/all';

import { formatDay, TIMEZONE_KOREA } from './zone';

/** Every public holiday that the package knows, "yyyy-MM-dd" to its names, substitute and temporary ones included. */
const publicHolidays = new Map<string, readonly string[]>(
  Object.values(holidaysByYear).flatMap((year) => Object.entries<readonly string[]>(year)),
);

/** The days of all public holidays known, in order. */
export const PUBLIC_HOLIDAY_LIST: string[] = [...publicHolidays.keys()].sort();

/** Whether a day "yyyy-MM-dd" is a public holiday. */
export const isPublicHoliday = (day: string) => publicHolidays.has(day);

/** Whether the day in Korea is a public holiday; false for a date outside the years known. */
export function checkHoliday(date: Date): boolean {
  const time = date.getTime();
  return !Number.isNaN(time) && isPublicHoliday(formatDay(time, TIMEZONE_KOREA));
}

const FIXED_MAJOR_HOLIDAYS = [
  '2025-10-06',
  '2025-12-22',
  '2026-02-17',
  '2026-03-03',
  '2026-04-06',
  '2026-06-19',
];
const isMajor = (names: readonly string[]) => names.includes('설날') || names.includes('추석');

/** The days of the major holidays (명절) in order: a fixed list, continued by 설날 and 추석 as far as they are known. */
export const KOREAN_HOLIDAY_LIST: string[] = [
  ...FIXED_MAJOR_HOLIDAYS,
  ...[...publicHolidays]
    .filter(([day, names]) => isMajor(names) && FIXED_MAJOR_HOLIDAYS.every((fixed) => fixed < day))
    .map(([day]) => day)
    .sort(),
];

/*
 * Words the time left until the discharge day is over, naming only the units that aren't zero.
 */
import { tz } from '@date-fns/tz';
import { addDays, intervalToDuration } from 'date-fns';
import type { TFunction } from 'i18next';

import { TIMEZONE_KOREA } from '@/service-calendar/zone';

interface RemainingDateOptions {
  nowDate: Date;
  endDate: Date;
  t: TFunction;
}

/** The time left in years, months and days. The day of discharge itself still counts. */
export function getRemainingDate({ nowDate, endDate, t }: RemainingDateOptions): string {
  const end = addDays(endDate, 1, { in: tz(TIMEZONE_KOREA) }).getTime();
  // Only whole units count: from 8 April 12:00 to 11 May 00:00 is one month and two days, the
  // spare twelve hours being dropped.
  const { years: yy, months: MM, days: dd } = intervalToDuration({ start: nowDate, end });
  // The fullest combinations come first; testing yy alone earlier would lose the months and days.
  if (yy && MM && dd) return t('{{yy}}년 {{MM}}개월 {{dd}}일 남았습니다', { yy, MM, dd });
  if (yy && MM) return t('{{yy}}년 {{MM}}개월 남았습니다', { yy, MM });
  if (yy && dd) return t('{{yy}}년 {{dd}}일 남았습니다', { yy, dd });
  if (MM && dd) return t('{{MM}}개월 {{dd}}일 남았습니다', { MM, dd });
  if (yy) return t('{{yy}}년 남았습니다', { yy });
  if (MM) return t('{{MM}}개월 남았습니다', { MM });
  if (dd) return t('{{dd}}일 남았습니다', { dd });
  // With less than a full day left no unit is set, and a blank stands in place of a zero.
  return ' ';
}

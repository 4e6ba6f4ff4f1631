import type { TFunction } from 'i18next';

import { formatyyyyMMddWithDotsInTimezone } from '@/design/date/formats';
import { DASH } from '@/service-calendar/preview-items';
import { monthsAndDaysBetween, addDays, TIMEZONE_KOREA } from '@/service-calendar/zone';

/** A number of days. None reads as a dash, unless zero is an answer of its own. */
export const getFormattedDay = (options: { day: number; t: TFunction; isDash?: boolean }) => {
  const { day, t, isDash = true } = options;
  return isDash && day === 0 ? DASH : t('{{d}}일', { d: day });
};

/** A number of days as the months and days that follow a date. */
export function getFormattedMonthDay(options: { startDate: Date; dayOffset: number; t: TFunction }): string {
  const { startDate, dayOffset, t } = options;
  const start = startDate.getTime();
  const end = addDays(start, dayOffset, TIMEZONE_KOREA);
  const { months: m, days: d } = monthsAndDaysBetween(start, end, TIMEZONE_KOREA);
  if (m === 0) return t('{{d}}일', { d });
  return d === 0 ? t('{{m}}개월', { m }) : t('{{m}}개월 {{d}}일', { m, d });
}

export const getFormattedDate = (date: Date) => formatyyyyMMddWithDotsInTimezone(date, TIMEZONE_KOREA);

export const getFormattedCountOrDash = ({ count, t }: { count: number; t: TFunction }) =>
  count === 0 ? DASH : t('{{n}}회', { n: count.toLocaleString() });

export const getFormattedHours = ({ hours, t }: { hours: number; t: TFunction }) =>
  t('{{hours}}시간', { hours: hours.toLocaleString() });

export const getFormattedSalary = ({ salary, t }: { salary: number | null; t: TFunction }) =>
  salary === null ? DASH : t('{{amount}}원', { amount: salary.toLocaleString() });

import {
  calendarDaysBetween,
  TIMEZONE_KOREA,
  TIMEZONE_LOCAL,
  wholeDaysBetween,
} from '@/service-calendar/zone';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

const NEW_DAYS = 7;
const LABEL_DAYS = 30;

interface TimeRemaining {
  value: number;
  unit: 'days' | 'hours' | 'minutes' | 'seconds';
}

/** Younger than a week, by the device's clock. */
export const isNewBenefit = (createdAt: Date, now = Date.now()) =>
  wholeDaysBetween(createdAt.getTime(), now, TIMEZONE_LOCAL) < NEW_DAYS;

/** Calendar days of the zone, and on the last of them the largest unit of which one is left. */
export function calculateTimeRemaining(
  start: Date | string,
  end: Date | string,
  timeZone = TIMEZONE_KOREA,
): TimeRemaining | null {
  const from = new Date(start).getTime();
  const to = new Date(end).getTime();
  const left = to - from;
  if (!(left > 0)) return null;

  const days = calendarDaysBetween(from, to, timeZone);
  if (days >= 1) return { value: days, unit: 'days' };
  if (left >= HOUR) return { value: Math.floor(left / HOUR), unit: 'hours' };
  if (left >= MINUTE) return { value: Math.floor(left / MINUTE), unit: 'minutes' };
  if (left >= SECOND) return { value: Math.floor(left / SECOND), unit: 'seconds' };
  return null;
}

const UNIT_NAMES = { days: '일', hours: '시간', minutes: '분', seconds: '초' };

export const formatTimeRemainingToKorean = (remaining: TimeRemaining | null) =>
  remaining && `${remaining.value}${UNIT_NAMES[remaining.unit]} 남음`;

/** How long a benefit still runs, once its end is less than thirty days away. */
export function getFormattedTimeRemaining(endDate: Date, now = Date.now()) {
  if (wholeDaysBetween(now, endDate.getTime(), TIMEZONE_LOCAL) >= LABEL_DAYS) return null;
  return formatTimeRemainingToKorean(calculateTimeRemaining(new Date(now), endDate));
}

import { formatDay, readDay, TIMEZONE_KOREA, TIMEZONE_LOCAL } from '@/service-calendar/zone';

/** 00:00 on the device of the calendar day that the instant has in Korea. */
export const getLocalMidnight = (instant: Date): Date =>
  new Date(readDay(formatDay(instant.getTime(), TIMEZONE_KOREA), TIMEZONE_LOCAL));

/*
 * Writes instants as Korean-style dates through date-fns. The functions without a zone use the
 * device's own, so the same instant may give another day on another device; those ending in
 * `InTimezone` count the day in the zone they are given. An invalid date makes them throw.
 */
import { tz } from '@date-fns/tz';
import { format, type FormatOptions, formatDistanceToNow } from 'date-fns';
import { ko } from 'date-fns/locale/ko';

const DOTS = 'yyyy.MM.dd';
/**
 * Upper-case `MM` is the month, lower-case would be minutes; the Hangul needs no quotes, since
 * only Latin letters are read as tokens.
 */
const KOREAN = 'yyyy년 MM월 dd일';

type Instant = Date | string;

export const formatyyyyMMddWithDots = (instant: Instant, options?: FormatOptions) =>
  format(instant, DOTS, options);

export const formatyyMMddWithDots = (instant: Instant) => format(instant, 'yy.MM.dd');

export const formatyyyyMMddWithDotsInTimezone = (instant: Instant, timezone: string) =>
  format(instant, DOTS, { in: tz(timezone) });

export const formatyyyyMMddInKorean = (instant: Instant) => format(instant, KOREAN);

export const formatyyyyMMddInKoreanInTimezone = (instant: Instant, timezone: string) =>
  format(instant, KOREAN, { in: tz(timezone) });

/** How long ago, or how far ahead, in Korean words. */
export const formatRelativeTime = (instant: Instant) =>
  formatDistanceToNow(instant, { locale: ko, addSuffix: true });

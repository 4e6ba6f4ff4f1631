import { type AnniversaryType, AnniversaryTypeEmojiMap } from '@/service-calendar/anniversaries';
import { weekdayOf } from '@/service-calendar/day-keys';

/** From Sunday on. */
export const WEEKDAYS = ['일', '월', '화', '수', '목', '금', '토'] as const;

export const getWeekdayText = (day: string) => WEEKDAYS[weekdayOf(day)] ?? '';

/** "3월" */
export const formatMonth = (day: string) => `${Number(day.slice(5, 7))}월`;

/** "2025년 03월" */
export const formatYearAndMonth = (day: string) => `${day.slice(0, 4)}년 ${day.slice(5, 7)}월`;

/** "3월 05일 (수)" */
export const formatDayWithWeekday = (day: string) =>
  `${formatMonth(day)} ${day.slice(8)}일 (${getWeekdayText(day)})`;

/** "2025. 03. 05" */
export const formatDayWithDots = (day: string) => day.replaceAll('-', '. ');

export const getEmojis = (anniversaries: readonly AnniversaryType[]) =>
  anniversaries.map((type) => AnniversaryTypeEmojiMap[type]).join('');

/** What a screen reader says of a day: "3월 10일 (월), 월급날, 휴가". */
export const getDayLabel = (day: string, anniversaries: readonly AnniversaryType[], hasTrip: boolean) =>
  [formatDayWithWeekday(day), ...anniversaries, ...(hasTrip ? ['휴가'] : [])].join(', ').replaceAll('_', ' ');

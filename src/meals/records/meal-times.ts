import { format } from 'date-fns';
import { ko } from 'date-fns/locale/ko';

import { dayOnDevice, plusDays, startOnDevice } from '@/service-calendar/day-keys';

import { Day, DayOffset, MealIndex } from './vocabulary';

export const DateFormat = { MMMMdeeeee: 'MMMM d일 (eeeee)', 'yyyy-MM-dd': 'yyyy-MM-dd' } as const;
type DateFormat = (typeof DateFormat)[keyof typeof DateFormat];

/** A day "yyyy-MM-dd" as "3월 5일 (수)". */
export const formatMenuDate = (date: string) =>
  format(startOnDevice(date), DateFormat.MMMMdeeeee, { locale: ko });

/** The date of yesterday, today or tomorrow, moved by `offset` days. Views pass today, so that they follow it. */
export function getFormatDate(
  day: Day,
  pattern: DateFormat,
  offset = 0,
  today = dayOnDevice(Date.now()),
): string {
  if (!(day in DayOffset)) throw new Error('Day type is invalid');
  const date = plusDays(today, DayOffset[day] + offset);
  return pattern === DateFormat.MMMMdeeeee ? formatMenuDate(date) : date;
}

interface Meal {
  day: Day;
  mealIndex: MealIndex;
}

/** The meal that comes next. */
export function getNextDayMealIndex(now: number = Date.now()): Meal {
  const hour = new Date(now).getHours();
  if (hour >= 20) return { day: Day.Tomorrow, mealIndex: MealIndex.Breakfast };
  if (hour < 9) return { day: Day.Today, mealIndex: MealIndex.Breakfast };
  return { day: Day.Today, mealIndex: hour < 14 ? MealIndex.Lunch : MealIndex.Dinner };
}

/** The meal that was eaten last. */
export function getPrevDayMealIndex(now: number = Date.now()): Meal {
  const hour = new Date(now).getHours();
  if (hour >= 17) return { day: Day.Today, mealIndex: MealIndex.Dinner };
  if (hour < 7) return { day: Day.Yesterday, mealIndex: MealIndex.Dinner };
  return { day: Day.Today, mealIndex: hour < 12 ? MealIndex.Breakfast : MealIndex.Lunch };
}

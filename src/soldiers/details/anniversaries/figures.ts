import { CongratsDDay, D_N_DAY_LIST } from '@/service-calendar/anniversaries';
import { getDDay } from '@/service-calendar/dates';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { addDays, hourOfDay, startOfDay, TIMEZONE_KOREA, weekday } from '@/service-calendar/zone';
import { getDaysBetween } from '@/soldiers/records/preview-items/leave-trips';
import type { SoldierInstance } from '@/soldiers/records/soldier-context';

/** Breakfast, lunch and dinner are over from these hours on. */
const MEAL_HOURS = [9, 13, 19];

const daysBefore = (date: Date, days: number) => new Date(addDays(date.getTime(), -days, TIMEZONE_KOREA));

/** Days until the app next congratulates; 0 when it will no more. */
export function getRemainingCongratsDay(soldier: SoldierInstance): number {
  const now = soldier.now();
  const end = soldier.endDate();
  const ahead = [
    end,
    ...Object.values(CongratsDDay).map((days) => daysBefore(end, days)),
    ...(soldier instanceof GeneralSoldier ? Object.values(soldier.getClsPromotionDates()) : []),
  ].filter((date) => date > now);
  return ahead.length === 0
    ? 0
    : Math.min(...ahead.map((targetDate) => getDDay({ targetDate, currentDate: now })));
}

/** The next D-N mark and the days until it; 0 days after the last one. */
export function getRemainingDNDay(soldier: SoldierInstance): { title: number; dDay: number } {
  const now = soldier.now();
  const end = soldier.endDate();
  const next = D_N_DAY_LIST.find((days) => daysBefore(end, days) > now);
  if (next === undefined) return { title: 9, dDay: 0 };
  return { title: next, dDay: getDDay({ targetDate: daysBefore(end, next), currentDate: now }) };
}

/** Three meals a day, and none on the day of discharge. */
export function getRemainingMealCount(soldier: SoldierInstance): number {
  const now = soldier.now();
  const startDate = soldier.startDate();
  const endDate = soldier.endDate();
  if (now >= endDate) return 0;
  if (now < startDate) return 3 * getDDay({ targetDate: endDate, currentDate: startDate });

  const hour = hourOfDay(now.getTime(), TIMEZONE_KOREA);
  const today = MEAL_HOURS.filter((end) => hour < end).length;
  return today + 3 * (getDDay({ targetDate: endDate, currentDate: now }) - 1);
}

/** The Sundays after today and before the day of discharge. */
export function getRemainingReligiousActivitiesCount(soldier: SoldierInstance): number {
  const now = soldier.now();
  const startDate = soldier.startDate();
  const tomorrow = new Date(addDays(startOfDay(now.getTime(), TIMEZONE_KOREA), 1, TIMEZONE_KOREA));
  const days = getDaysBetween(now < startDate ? startDate : tomorrow, daysBefore(soldier.endDate(), 1));
  return days.filter((day) => weekday(day.getTime(), TIMEZONE_KOREA) === 0).length;
}

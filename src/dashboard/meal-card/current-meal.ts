import { MealIndex } from '@/meals/records/vocabulary';

/** Today's meal of this hour. After dinner it stays dinner: the card shows no other day. */
export function getCurrentMealIndex() {
  const hour = new Date().getHours();
  if (hour < 9) return MealIndex.Breakfast;
  return hour < 14 ? MealIndex.Lunch : MealIndex.Dinner;
}

/**
 * Holds the fixed words for meals, days, pages and allergens that the other meal modules share.
 * Meals are numbers and days are strings, and both serve as keys into the label maps, so a new
 * value needs an entry in each map.
 */
export const MealIndex = { Breakfast: 0, Lunch: 1, Dinner: 2 } as const;
export type MealIndex = (typeof MealIndex)[keyof typeof MealIndex];

/**
 * The keys are the numbers of MealIndex, so MealTypeMap[MealIndex.Lunch] is 'LUNCH'.
 */
export const MealTypeMap = { 0: 'BREAKFAST', 1: 'LUNCH', 2: 'DINNER' } as const;
export const MealLabelMap = { 0: '아침', 1: '점심', 2: '저녁' } as const;

export const Day = { Yesterday: 'Yesterday', Today: 'Today', Tomorrow: 'Tomorrow' } as const;
/**
 * Taking the keys as the type works because each key equals its value.
 */
export type Day = keyof typeof Day;

/**
 * Days to add to today's date. getFormatDate also uses these keys to reject an unknown day.
 */
export const DayOffset = { Yesterday: -1, Today: 0, Tomorrow: 1 } as const;
export const DayLabelMap = { Yesterday: '어제', Today: '오늘', Tomorrow: '내일' } as const;

/** The pages of the meal tab. */
export const FoodMenuStep = [
  { day: Day.Today, mealIndex: MealIndex.Breakfast },
  { day: Day.Today, mealIndex: MealIndex.Lunch },
  { day: Day.Today, mealIndex: MealIndex.Dinner },
  { day: Day.Tomorrow, mealIndex: MealIndex.Breakfast },
  { day: Day.Tomorrow, mealIndex: MealIndex.Lunch },
  { day: Day.Tomorrow, mealIndex: MealIndex.Dinner },
] as const;

/** The allergens that army kitchens declare, by their official numbers. */
export const AllergyCodeMap: Readonly<Record<string, string>> = {
  '01': '난류',
  '02': '우유',
  '03': '메밀',
  '04': '땅콩',
  '05': '대두',
  '06': '밀',
  '07': '고등어',
  '08': '게',
  '09': '새우',
  10: '돼지고기',
  11: '복숭아',
  12: '토마토',
  13: '아황산염',
  14: '호두',
  15: '닭고기',
  16: '쇠고기',
  17: '오징어',
  18: '조개류',
};

/*
 * Holds the query for one unit's menus and turns its answer into a row of six places, three meals
 * for each of two days. useCardRows fills the rows with it, and the screen counts those that have
 * something to show.
 */
import { graphql, type ResultOf } from '@/frame/data/graphql';

import { DateFormat, getFormatDate } from '../records/meal-times';
import { Day, DayLabelMap, MealIndex, MealLabelMap } from '../records/vocabulary';

const processedMenuCardsDataFragment = graphql(`
  fragment ProcessedMenuCardsDataFragment on FoodMenu @_unmask {
    id
    processedBreakfasts {
      name
    }
    processedLunchs {
      name
    }
    processedDinners {
      name
    }
  }
`);

export const foodMenusByUnitQuery = graphql(
  `
    query foodMenusByUnit($foodUnitCode: String!, $startDate: Date!, $endDate: Date!) {
      foodMenusByUnit(foodUnitCode: $foodUnitCode, startDate: $startDate, endDate: $endDate) {
        ...ProcessedMenuCardsDataFragment
      }
    }
  `,
  [processedMenuCardsDataFragment],
);

type FoodMenu = ResultOf<typeof processedMenuCardsDataFragment>;

export interface MenuCard {
  mealType: string;
  day: string;
  date: string;
  menuList: string[];
}

/** Yesterday's and today's meals in order; null where the unit tells nothing. */
export type CardRow = (MenuCard | null)[];

/**
 * Goes by position: menus[0] is taken as yesterday and menus[1] as today. With only one menu, the
 * last three places are null.
 */
export function processedMenuCardsData(menus: readonly (FoodMenu | null)[], today?: string): CardRow {
  const slots = [Day.Yesterday, Day.Today].flatMap((day, index) => {
    const menu = menus[index];
    return [
      { day, mealIndex: MealIndex.Breakfast, dishes: menu?.processedBreakfasts },
      { day, mealIndex: MealIndex.Lunch, dishes: menu?.processedLunchs },
      { day, mealIndex: MealIndex.Dinner, dishes: menu?.processedDinners },
    ];
  });
  // Null dishes make a null place, while an empty list makes a card without dishes. Places are
  // never left out, so the index of a card always tells its day and meal.
  return slots
    .map(
      ({ day, mealIndex, dishes }) =>
        dishes && {
          mealType: MealLabelMap[mealIndex],
          day: DayLabelMap[day],
          date: getFormatDate(day, DateFormat.MMMMdeeeee, 0, today),
          menuList: dishes.map(({ name }) => name),
        },
    )
    .map((card) => card ?? null);
}

/**
 * A card with an empty menuList counts as well; only null doesn't.
 */
export const countNonNullArrays = (rows: readonly CardRow[]) =>
  rows.filter((row) => row.some((card) => card !== null)).length;

import { getRegExp } from 'korean-regexp';

import type { FoodMenusByMeal } from '../finder/last-meal';
import type { MenuCandidate } from '../finder/menu-candidates';
import { removeSpace } from '../records/marks';

/** Every dish of the meal, with the units that served it. */
export function allProcessedMenuData(menus: FoodMenusByMeal): MenuCandidate[] {
  const codesOf = new Map<string, string[]>();
  for (const menu of menus) {
    if (!menu?.foodUnitCode) continue;
    // A unit may list a dish twice in one meal.
    for (const food of new Set(menu.foods)) {
      codesOf.set(food ?? '', [...(codesOf.get(food ?? '') ?? []), menu.foodUnitCode]);
    }
  }
  return Array.from(codesOf, ([food, foodUnitCodes]) => ({ food, foodUnitCodes }));
}

/** The dishes that match what has been typed so far, the rarest first: they tell the units apart best. */
export function getAutoCompleteFood(keyword: string, candidates: readonly MenuCandidate[]): MenuCandidate[] {
  // The pattern allows for spaces in the dish, but would insist on those that were typed.
  const pattern = getRegExp(removeSpace(keyword), {
    initialSearch: true,
    ignoreSpace: true,
    ignoreCase: true,
  });
  return candidates
    .filter(({ food }) => pattern.test(food))
    .sort((one, other) => one.foodUnitCodes.length - other.foodUnitCodes.length);
}

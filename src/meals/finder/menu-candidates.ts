import type { FoodMenusByMeal } from './last-meal';

/** A dish, and the units that served it. */
export interface MenuCandidate {
  food: string;
  foodUnitCodes: string[];
}

/** Served almost everywhere: they tell no unit from another. */
const STAPLES = ['밥', '국', '탕', '찌개', '김치', '깍두기', '맛김'];

const checkExcludedFood = (food: string) => STAPLES.some((staple) => food.includes(staple));

export const getExcludeFoods = (foods: readonly (string | null)[]) =>
  foods.filter((food): food is string => !!food && !checkExcludedFood(food));

/** Groups the units by the first dish of each that isn't a staple. */
export function processMenuData(menus: FoodMenusByMeal): MenuCandidate[] {
  const groups = new Map<string, string[]>();
  for (const menu of menus) {
    const [food] = getExcludeFoods(menu?.foods ?? []);
    if (food === undefined) continue;
    const codes = groups.get(food) ?? [];
    if (menu?.foodUnitCode) codes.push(menu.foodUnitCode);
    groups.set(food, codes);
  }
  return Array.from(groups, ([food, foodUnitCodes]) => ({ food, foodUnitCodes }));
}

const COLUMN_LENGTH = 7;

/** The columns of the finder. The last one holds only the choice for those whose dish isn't there. */
export function transformMenuChipData(candidates: readonly MenuCandidate[]): MenuCandidate[][] {
  const columns = Array.from({ length: Math.ceil(candidates.length / COLUMN_LENGTH) }, (_, column) =>
    candidates.slice(column * COLUMN_LENGTH, (column + 1) * COLUMN_LENGTH),
  );
  return [...columns, [{ food: '해당 메뉴 없음', foodUnitCodes: [] }]];
}

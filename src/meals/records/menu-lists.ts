import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

export const processMenuDataFragment = graphql(`
  fragment ProcessMenuDataFragment on FoodMenu {
    id
    processedBreakfasts {
      calory
      allergies
      name
    }
    processedLunchs {
      calory
      allergies
      name
    }
    processedDinners {
      calory
      allergies
      name
    }
  }
`);

/** The dishes of one meal in serving order, each at the same place of the three lists. */
export interface MenuLists {
  menus: string[];
  allergyGroups: (readonly string[] | null | undefined)[];
  calories: (number | null | undefined)[];
}

/** Breakfast, lunch and dinner of each day, one after the other. A day without an entry has three empty meals. */
export const processMenuListsData = (
  entries: readonly (FragmentOf<typeof processMenuDataFragment> | null)[],
): MenuLists[] =>
  entries.flatMap((entry) => {
    const menu = readFragment(processMenuDataFragment, entry);
    return [menu?.processedBreakfasts, menu?.processedLunchs, menu?.processedDinners].map((dishes) => ({
      menus: dishes?.map(({ name }) => name) ?? [],
      allergyGroups: dishes?.map(({ allergies }) => allergies) ?? [],
      calories: dishes?.map(({ calory }) => calory) ?? [],
    }));
  });

/** The sum in kcal, to two decimal places. */
export function sumMenuKcals(calories: MenuLists['calories']): number {
  const sum = calories.reduce<number>((total, calory) => total + (calory ?? 0), 0);
  return Number(sum.toFixed(2));
}

export const formatKcal = (calory: number) => `${calory.toLocaleString()} Kcal`;

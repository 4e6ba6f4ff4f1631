/*
 * Declares the one request behind the meal tab's home and the context that carries its answer
 * down. It gathers the menus of a unit between two dates, the user's allergies and the user's
 * keywords for favourite dishes, with the fields that the dish sheet, the list items and the
 * keyword actions each ask for in their own fragments.
 */
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';

import {
  menuDetailBottomSheetAllergyFragment,
  menuDetailBottomSheetMenuKeywordFragment,
} from '../dish-sheet/menu-detail-fragments';
import { deliciousMenuActionsProviderFragment } from '../keywords/delicious-menu-actions';
import { menuListItemAllergyFragment, menuListItemMenuKeywordFragment } from '../records/marks';
import { processMenuDataFragment } from '../records/menu-lists';

/**
 * The menu fields come from the code that turns days into lists, so a field needed there is added
 * there.
 */
const foodMenusFragment = graphql(
  `
    fragment FoodMenusFragment on FoodMenu @_unmask {
      id
      ...ProcessMenuDataFragment
    }
  `,
  [processMenuDataFragment],
);

/**
 * A fragment spread in the text must also stand in the list below it, else its fields are missing
 * from the type.
 */
export const getFoodMenusDataQuery = graphql(
  `
    query GetFoodHomeData($foodUnitCode: String!, $startDate: Date!, $endDate: Date!) {
      foodMenusByUnit(foodUnitCode: $foodUnitCode, startDate: $startDate, endDate: $endDate) {
        id
        ...FoodMenusFragment
      }
      getUserAllergyList {
        id
        ...MenuDetailBottomSheetAllergyFragment
        ...MenuListItemAllergyFragment
      }
      getUserDeliciousMenuKeywordList {
        id
        ...DeliciousMenuActionsProviderFragment
        ...MenuDetailBottomSheetMenuKeywordFragment
        ...MenuListItemMenuKeywordFragment
      }
    }
  `,
  [
    foodMenusFragment,
    menuDetailBottomSheetAllergyFragment,
    menuListItemAllergyFragment,
    deliciousMenuActionsProviderFragment,
    menuDetailBottomSheetMenuKeywordFragment,
    menuListItemMenuKeywordFragment,
  ],
);

/**
 * Derived from the query, so it follows any change to the fields.
 */
export type FoodMenusData = ResultOf<typeof getFoodMenusDataQuery>;

/**
 * Holds the whole answer, so that views inside the pages can reach the allergies and keywords,
 * which the pager itself isn't given.
 */
export const [FoodMenusDataContext, useFoodMenusDataContext] = createProvidedContext<{
  foodMenusData: FoodMenusData;
}>('Missing FoodMenusDataContextProvider');

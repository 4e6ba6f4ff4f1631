/*
 * Holds the two queries of the meal card and the context for its dish marks. The first query finds
 * the unit code that the second needs as a variable, so they run one after the other. The second
 * brings the menus together with the user's allergies and favourite keywords, and the context
 * carries those two lists down to the single dishes.
 */
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';
import { menuListItemAllergyFragment, menuListItemMenuKeywordFragment } from '@/meals/records/marks';
import { processMenuDataFragment } from '@/meals/records/menu-lists';

export const getFoodUnitCodeInDashboardQuery = graphql(`
  query getFoodUnitCodeInDashboardQuery {
    user {
      id
      foodUnitCode
    }
  }
`);

export const getFoodDataInDashboardQuery = graphql(
  `
    query GetFoodDataInDashboard($foodUnitCode: String!, $startDate: Date!, $endDate: Date!) {
      foodMenusByUnit(foodUnitCode: $foodUnitCode, startDate: $startDate, endDate: $endDate) {
        id
        ...ProcessMenuDataFragment
      }
      getUserAllergyList {
        id
        ...MenuListItemAllergyFragment
      }
      getUserDeliciousMenuKeywordList {
        id
        ...MenuListItemMenuKeywordFragment
      }
    }
  `,
  [processMenuDataFragment, menuListItemAllergyFragment, menuListItemMenuKeywordFragment],
);

/**
 * Derived from the query, so the context's lists below follow a change of its fields.
 */
export type FoodData = ResultOf<typeof getFoodDataInDashboardQuery>;

/** What the dishes are marked by. */
export const [FoodMenuListContext, useFoodMenuListContext] = createProvidedContext<{
  menuListItemAllergy: FoodData['getUserAllergyList'];
  menuListItemMenuKeyword: FoodData['getUserDeliciousMenuKeywordList'];
}>('Missing FoodMenuListContextProvider');

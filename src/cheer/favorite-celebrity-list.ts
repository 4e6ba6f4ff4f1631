/*
 * Defines the query for a user's favourite celebrities and the one set of variables to ask it
 * with. The row's fragment sits inside the list's, and the list's inside the query.
 */
import { graphql, type VariablesOf } from '@/frame/data/graphql';

import { celebrityListItemProfileFragment } from './celebrity-list-item';

export const favoriteCelebrityListItemInFavoriteCelebrityFragment = graphql(
  `
    fragment FavoriteCelebrityListItemInFavoriteCelebrityFragment on Celebrity {
      id
      name
      englishName
      ...CelebrityListItemProfileFragment
      favoriteInfo {
        isFavorite
      }
    }
  `,
  [celebrityListItemProfileFragment],
);

/**
 * The flag is selected for the list as well as for the row, so a list reading this fragment
 * notices when markFavorites changes it in the cache.
 */
export const favoriteCelebrityListInFavoriteCelebrityFragment = graphql(
  `
    fragment FavoriteCelebrityListInFavoriteCelebrityFragment on Celebrity {
      id
      name
      favoriteInfo {
        isFavorite
      }
      ...FavoriteCelebrityListItemInFavoriteCelebrityFragment
    }
  `,
  [favoriteCelebrityListItemInFavoriteCelebrityFragment],
);

/**
 * The helpers that add, remove and move favourites edit the cached field favoriteCelebrityList by
 * name, so the two must stay the same.
 */
export const getFavoriteCelebrityListQuery = graphql(
  `
    query GetFavoriteCelebrityListInFavoriteCelebrity($sortOptions: FavoriteCelebritySortOptionInput!) {
      favoriteCelebrityList(sortOptions: $sortOptions) {
        id
        ...FavoriteCelebrityListInFavoriteCelebrityFragment
      }
    }
  `,
  [favoriteCelebrityListInFavoriteCelebrityFragment],
);

/** Every screen asks for the favourites in the user's order, and so shares one cached list. */
export const favoriteCelebrityListVariables = {
  sortOptions: { order: 'asc' },
} as const satisfies VariablesOf<typeof getFavoriteCelebrityListQuery>;

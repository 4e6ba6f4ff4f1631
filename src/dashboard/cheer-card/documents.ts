/*
 * Declares the queries for the favourites and for the ranking's example. Both spread one fragment,
 * so that the same row component can draw either result.
 */
import { celebrityListItemProfileFragment } from '@/cheer/celebrity-list-item';
import { graphql, type ResultOf } from '@/frame/data/graphql';

const favoriteCelebrityListItemFragment = graphql(
  `
    fragment FavoriteCelebrityListItemFragment on Celebrity @_unmask {
      id
      ...CelebrityListItemProfileFragment
    }
  `,
  [celebrityListItemProfileFragment],
);

/**
 * The favourite flag is asked for outside the shared fragment, since the list filters by it and
 * the row has no need of it.
 */
export const getFavoriteCelebrityListQuery = graphql(
  `
    query GetFavoriteCelebrityList($sortOptions: FavoriteCelebritySortOptionInput!) {
      favoriteCelebrityList(sortOptions: $sortOptions) {
        id
        favoriteInfo {
          isFavorite
        }
        ...FavoriteCelebrityListItemFragment
      }
    }
  `,
  [favoriteCelebrityListItemFragment],
);

export const getPreviewCelebrityQuery = graphql(
  `
    query GetPreviewCelebrity($data: CelebrityListInput!) {
      getCelebrityRankingList(data: $data) {
        celebrity {
          id
          ...FavoriteCelebrityListItemFragment
        }
      }
    }
  `,
  [favoriteCelebrityListItemFragment],
);

/**
 * Taken from the fragment, so it promises just what both queries deliver.
 */
export type ListedCelebrity = ResultOf<typeof favoriteCelebrityListItemFragment>;

import type { ApolloCache, Reference } from '@apollo/client';

import { graphql } from '@/frame/data/graphql';

/** The context of every change of the favourites: they reach the server in the order in which they were made. */
export const favoriteChange = { inTurn: 'favorites' };

export const createCelebrityFavoriteMutation = graphql(`
  mutation CreateCelebrityFavorite($celebrityId: Int!) {
    createCelebrityFavorite(celebrityId: $celebrityId) {
      __typename
      id
      favoriteInfo {
        isFavorite
      }
    }
  }
`);

export const deleteCelebrityFavoriteListMutation = graphql(`
  mutation DeleteCelebrityFavoriteList($ids: [Int!]!) {
    deleteCelebrityFavoriteList(ids: $ids) {
      __typename
      id
      favoriteInfo {
        isFavorite
      }
    }
  }
`);

interface Favorite {
  __typename: 'Celebrity';
  id: number;
}

/** Changes the favourites wherever a screen has loaded them. */
function changeLists(
  cache: ApolloCache,
  change: (
    list: readonly Reference[],
    idOf: (entry: Reference) => number | undefined,
  ) => readonly Reference[],
) {
  cache.modify<{ favoriteCelebrityList: readonly Reference[] }>({
    fields: {
      favoriteCelebrityList: (list, { readField }) =>
        change(list as readonly Reference[], (entry) => readField<number>('id', entry)) as never,
    },
  });
}

export function addToFavoriteLists(cache: ApolloCache, { __typename, id }: Favorite) {
  const added = { __ref: cache.identify({ __typename, id }) ?? '' };
  changeLists(cache, (list, idOf) => (list.some((entry) => idOf(entry) === id) ? list : [...list, added]));
}

export function removeFromFavoriteLists(cache: ApolloCache, removed: readonly Favorite[]) {
  changeLists(cache, (list, idOf) => list.filter((entry) => !removed.some(({ id }) => id === idOf(entry))));
}

export const updateCelebrityFavoriteMutation = graphql(`
  mutation UpdateCelebrityFavorite($data: UpdateCelebrityFavoriteInput!) {
    updateCelebrityFavorite(data: $data) {
      __typename
      id
      favoriteInfo {
        order
      }
    }
  }
`);

/** Moves a favourite to a place in the list, counted from 1. */
export function moveInFavoriteLists(cache: ApolloCache, { id }: Favorite, order: number) {
  changeLists(cache, (list, idOf) => {
    const moved = list.find((entry) => idOf(entry) === id);
    const others = list.filter((entry) => entry !== moved);
    return moved ? [...others.slice(0, order - 1), moved, ...others.slice(order - 1)] : list;
  });
}

/** Hides celebrities from the favourites of every screen, or shows them again, before the server knows. */
export function markFavorites(cache: ApolloCache, ids: readonly number[], isFavorite: boolean) {
  for (const id of ids) {
    cache.modify<{ favoriteInfo: { isFavorite: boolean } }>({
      id: cache.identify({ __typename: 'Celebrity', id }) ?? '',
      fields: { favoriteInfo: (info) => ({ ...info, isFavorite }) },
    });
  }
}

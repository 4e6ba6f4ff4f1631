/*
 * Changes a soldier's frame in Apollo's cache alone: nothing is sent, and queries that watch this
 * soldier draw anew.
 */
import type { ApolloCache } from '@apollo/client';

import { graphql } from '@/frame/data/graphql';

const wornThemeFragment = graphql(`
  fragment WornTheme on SoldierV2 {
    __typename
    id
    profileProduct {
      __typename
      id
      imageUrl
    }
  }
`);

/** Shows a soldier in a frame, or without one, on every screen at once. */
export function wearTheme(
  cache: ApolloCache,
  soldierId: number,
  theme: { id: number; imageUrl: string } | null,
) {
  // With null the frame is taken off. Otherwise type and ID tie the theme to its own entry in the
  // cache.
  cache.writeFragment({
    id: cache.identify({ __typename: 'SoldierV2', id: soldierId }) ?? '',
    fragment: wornThemeFragment,
    data: {
      __typename: 'SoldierV2',
      id: soldierId,
      profileProduct: theme && { __typename: 'ProfileProduct', id: theme.id, imageUrl: theme.imageUrl },
    },
  });
}

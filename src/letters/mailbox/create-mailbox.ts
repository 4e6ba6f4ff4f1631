import type { ApolloClient } from '@apollo/client';
import { useEffect, useEffectEvent, useRef } from 'react';

import { graphql } from '@/frame/data/graphql';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';

import { dashboardFragment } from './dashboard';
import { profileFragment } from './profile';
import { useShareMailboxFragment } from './use-share-mailbox';

export const myMailboxFragment = graphql(
  `
    fragment MyMailboxFragment on Mailbox {
      id
      ...UseShareMailboxFragment
      ...ProfileFragment
      ...DashboardFragment
    }
  `,
  [useShareMailboxFragment, profileFragment, dashboardFragment],
);

export const getMyMailboxQuery = graphql(
  `
    query GetMyMailbox {
      getMyMailbox {
        id
        ...MyMailboxFragment
      }
    }
  `,
  [myMailboxFragment],
);

const createMailboxMutation = graphql(
  `
    mutation CreateMailbox {
      createMailbox {
        id
        ...MyMailboxFragment
      }
    }
  `,
  [myMailboxFragment],
);

/** By user: who signs out never hears the answer. */
const underWay = new Map<string | null, Promise<unknown>>();

/** Creates the user's mailbox. Two screens that miss it at the same time share one request. */
export function createMailbox(client: ApolloClient) {
  const { currentUserId } = useAuthTokenStore.getState();
  const earlier = underWay.get(currentUserId);
  if (earlier) return earlier;
  const creation = client
    .mutate({
      mutation: createMailboxMutation,
      update: (cache, { data }) => {
        if (data) cache.writeQuery({ query: getMyMailboxQuery, data: { getMyMailbox: data.createMailbox } });
      },
    })
    .finally(() => underWay.delete(currentUserId));
  underWay.set(currentUserId, creation);
  return creation;
}

/** Has the missing mailbox created. One attempt for each visit: a failing one would repeat for ever. */
export function useCreateWhenMissing(isMissing: boolean, create: () => void) {
  const isSent = useRef(false);
  const begin = useEffectEvent(() => {
    if (!isMissing || isSent.current) return;
    isSent.current = true;
    create();
  });
  useEffect(() => begin(), [isMissing]);
}

/*
 * Defines what is fetched for a list of cheer messages and which of them the reader gets to see.
 * Each part of a row has its own fragment; these are nested into the row's fragment, then into
 * that of the filter, and at last into the query, so one request brings everything. The filter
 * runs on the client after loading, so it can leave fewer messages than were fetched.
 */
import { type FragmentOf, graphql, readFragment, type VariablesOf } from '@/frame/data/graphql';
import { LIMIT_COUNT } from '@/frame/env';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';

export const cheerMessageListItemHeaderFragment = graphql(`
  fragment CheerMessageListItemHeaderFragment on CelebrityCheerMessage {
    id
    user {
      id
      userName
    }
    createdAt
  }
`);

export const cheerMessageListItemBodyContainerFragment = graphql(`
  fragment CheerMessageListItemBodyContainerFragment on CelebrityCheerMessage {
    id
    title
    content
  }
`);

/**
 * The same fields come back from the like and dislike mutations, which is how a cached message
 * gets its new state.
 */
export const cheerMessageLikeButtonContainerFragment = graphql(`
  fragment CheerMessageLikeButtonContainerFragment on CelebrityCheerMessage {
    id
    isLiked
    likeCount
  }
`);

export const cheerMessageTranslateButtonContainerFragment = graphql(`
  fragment CheerMessageTranslateButtonContainerFragment on CelebrityCheerMessage {
    id
    title
    content
    user {
      id
    }
  }
`);

/**
 * The array has to hold each fragment that the text spreads.
 */
export const cheerMessageListItemContainerFragment = graphql(
  `
    fragment CheerMessageListItemContainerFragment on CelebrityCheerMessage {
      id
      ...CheerMessageListItemHeaderFragment
      ...CheerMessageListItemBodyContainerFragment
      ...CheerMessageLikeButtonContainerFragment
      ...CheerMessageTranslateButtonContainerFragment
    }
  `,
  [
    cheerMessageListItemHeaderFragment,
    cheerMessageListItemBodyContainerFragment,
    cheerMessageLikeButtonContainerFragment,
    cheerMessageTranslateButtonContainerFragment,
  ],
);

/**
 * Status, userId and isBlocked are here for the filter itself; the row's data passes through it
 * unread.
 */
export const getFilteredCheerMessageListFragment = graphql(
  `
    fragment GetFilteredCheerMessageListFragment on CelebrityCheerMessage {
      id
      status
      userId
      user {
        id
        isBlocked
      }
      ...CheerMessageListItemContainerFragment
    }
  `,
  [cheerMessageListItemContainerFragment],
);

/**
 * Statuses that still let the writer see the message. With BLIND_TEMPORARY and userId 7, user 7
 * keeps it and user 8 doesn't. DELETED_BY_ADMIN isn't listed, since it hides a message from its
 * writer too.
 */
const BLIND = ['BLIND_PERMANENT', 'BLIND_TEMPORARY'];

/** The messages that may be seen, in their order: writers go on seeing what was hidden from the others. */
export function getFilteredCheerMessageList({
  data,
}: {
  data: readonly FragmentOf<typeof getFilteredCheerMessageListFragment>[];
}) {
  // Converted because the strict comparison with the numeric userId would never match a string.
  // Reading through getState makes this callable outside components, but a change of user alone
  // doesn't run it again.
  const currentUserId = Number(useAuthTokenStore.getState().currentUserId);
  return readFragment(getFilteredCheerMessageListFragment, data).filter(
    ({ status, user, userId }) =>
      status !== 'DELETED_BY_ADMIN' &&
      !user?.isBlocked &&
      (userId === currentUserId || !BLIND.includes(status)),
  );
}

export const getCheerMessageListQuery = graphql(
  `
    query CheerMessageList($data: CheerMessageListInput!) {
      cheerMessageList(data: $data) {
        id
        ...GetFilteredCheerMessageListFragment
      }
    }
  `,
  [getFilteredCheerMessageListFragment],
);

/** Under these stand all loaded messages to a celebrity, newest first. */
export const cheerMessageListVariables = (celebrityId: number) =>
  ({ data: { celebrityId, limit: LIMIT_COUNT, offset: 0 } }) satisfies VariablesOf<
    typeof getCheerMessageListQuery
  >;

/** The server labels the time in Korea as UTC, in cheer messages only. */
export const trueTimeOf = (createdAt: string) => new Date(Date.parse(createdAt) - 9 * 3_600_000);

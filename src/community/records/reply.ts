/*
 * Declares what the community screens ask the server about replies. Small fragments name the
 * fields that single parts of a row read, larger ones put them together into whole rows, and two
 * paged queries ask for lists of those rows. A row in a post's list brings re-replies along, while
 * the second query pages through the re-replies to a single reply. Code that changes a cached list
 * has to use the same variables as the query that filled it, so both sides take them from the
 * functions here.
 */
import { graphql, type VariablesOf } from '@/frame/data/graphql';
import { LIMIT_COUNT } from '@/frame/env';

import { replyListItemReReplyContainerFragment } from './reply-counts';

/**
 * Whatever the row fragments ask for must also be filled in by useCreateNewReply. Its callers cast
 * the optimistic reply, so the compiler doesn't notice when a field added here is lacking there.
 */
export const replyListItemBodyContainerFragment = graphql(`
  fragment ReplyListItemBodyContainerFragment on Reply {
    id
    contents
  }
`);

export const replyListItemHeaderContainerFragment = graphql(`
  fragment ReplyListItemHeaderContainerFragment on Reply {
    id
    createdAt
    post {
      id
      writer {
        id
      }
      communityGroup {
        id
      }
    }
    writer {
      id
      isDeleted
      nickname
      userType
    }
  }
`);

export const replyListItemLikeButtonContainerFragment = graphql(`
  fragment ReplyListItemLikeButtonContainerFragment on Reply {
    id
    isLike
    likeCount
  }
`);

export const replyListItemDotsButtonContainerFragment = graphql(`
  fragment ReplyListItemDotsButtonContainerFragment on Reply {
    id
    parentReplyId
    writer {
      id
      nickname
      isDeleted
      isBlocked
    }
    contents
    post {
      id
      communityGroup {
        id
      }
    }
  }
`);

/**
 * Each fragment spread in the template also stands in the array after it, which brings its
 * definition into the document. The two have to change together.
 */
export const replyListItemWithReReplyContainerFragment = graphql(
  `
    fragment ReplyListItemWithReReplyContainerFragment on Reply {
      id
      status
      writer {
        id
        isBlocked
      }
      ...ReplyListItemHeaderContainerFragment
      ...ReplyListItemBodyContainerFragment
      ...ReplyListItemLikeButtonContainerFragment
      ...ReplyListItemReReplyContainerFragment
      ...ReplyListItemDotsButtonContainerFragment
    }
  `,
  [
    replyListItemHeaderContainerFragment,
    replyListItemBodyContainerFragment,
    replyListItemLikeButtonContainerFragment,
    replyListItemReReplyContainerFragment,
    replyListItemDotsButtonContainerFragment,
  ],
);

/**
 * The same row without the count of re-replies. It serves the re-replies themselves and also the
 * reply at the head of its own detail screen.
 */
export const replyListItemWithoutReReplyContainerFragment = graphql(
  `
    fragment ReplyListItemWithoutReReplyContainerFragment on Reply {
      id
      status
      writer {
        id
        isBlocked
      }
      ...ReplyListItemHeaderContainerFragment
      ...ReplyListItemBodyContainerFragment
      ...ReplyListItemLikeButtonContainerFragment
      ...ReplyListItemDotsButtonContainerFragment
    }
  `,
  [
    replyListItemHeaderContainerFragment,
    replyListItemBodyContainerFragment,
    replyListItemLikeButtonContainerFragment,
    replyListItemDotsButtonContainerFragment,
  ],
);

/**
 * The count and the loaded re-replies are separate answers and needn't agree: there may be 5
 * re-replies of which only a few are listed here, or none at all.
 */
export const replyListItemWithThreeRepliesContainerFragment = graphql(
  `
    fragment ReplyListItemWithThreeRepliesContainerFragment on Reply {
      id
      reReplyCount
      ...ReplyListItemWithReReplyContainerFragment
      reReplies {
        id
        status
        ...ReplyListItemWithoutReReplyContainerFragment
      }
    }
  `,
  [replyListItemWithReReplyContainerFragment, replyListItemWithoutReReplyContainerFragment],
);

/**
 * Fields inside a spread fragment are masked from whoever holds the list, so those needed outside
 * the rows, such as id and status, are asked for again beside the spread.
 */
export const getReplyListQuery = graphql(
  `
    query GetReplyList($data: GetReplyListInput!) {
      getReplyList(data: $data) {
        pageInfo {
          endCursor
          hasNextPage
        }
        reply {
          id
          status
          reReplyCount
          ...ReplyListItemWithThreeRepliesContainerFragment
        }
      }
    }
  `,
  [replyListItemWithThreeRepliesContainerFragment],
);

/** Under these stand all loaded replies to a post. */
export const replyListVariables = (postId: number) =>
  ({ data: { postId, limit: LIMIT_COUNT, cursor: null } }) satisfies VariablesOf<typeof getReplyListQuery>;

/**
 * The rows stand under reReplies here and under reply in the query above, so the cache updates for
 * the two lists can't be exchanged.
 */
export const getReReplyListQuery = graphql(
  `
    query GetReReplyList($data: GetReplyInput!) {
      getReReplyList(data: $data) {
        pageInfo {
          endCursor
          hasNextPage
        }
        reReplies {
          id
          status
          ...ReplyListItemWithoutReReplyContainerFragment
        }
      }
    }
  `,
  [replyListItemWithoutReReplyContainerFragment],
);

/** Under these stand all loaded replies to a reply. */
export const reReplyListVariables = (replyId: number) =>
  ({ data: { replyId, limit: LIMIT_COUNT, cursor: null } }) satisfies VariablesOf<typeof getReReplyListQuery>;

import type { ApolloCache } from '@apollo/client';

import { graphql } from '@/frame/data/graphql';

export const replyListHeaderContainerFragment = graphql(`
  fragment ReplyListHeaderContainerFragment on Post {
    id
    replyCount
  }
`);

export const postDetailReplyInputContainerFragment = graphql(`
  fragment PostDetailReplyInputContainerFragment on Post {
    id
    writer {
      id
    }
    communityGroup {
      id
    }
  }
`);

export const replyListItemReReplyContainerFragment = graphql(`
  fragment ReplyListItemReReplyContainerFragment on Reply {
    id
    reReplyCount
  }
`);

/** Raises or lowers a post's count of replies and re-replies, where it is shown. */
export const changeReplyCount = (cache: ApolloCache, postId: number, change: 1 | -1) =>
  cache.updateFragment(
    { id: `Post:${postId}`, fragment: replyListHeaderContainerFragment },
    (post) => post && { ...post, replyCount: post.replyCount + change },
  );

/** Raises or lowers a reply's count of re-replies, where it is shown. */
export const changeReReplyCount = (cache: ApolloCache, replyId: number, change: 1 | -1) =>
  cache.updateFragment(
    { id: `Reply:${replyId}`, fragment: replyListItemReReplyContainerFragment },
    (reply) => reply && { ...reply, reReplyCount: reply.reReplyCount + change },
  );

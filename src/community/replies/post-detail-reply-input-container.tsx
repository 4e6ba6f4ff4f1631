/*
 * Shows the input below a post and sends what is written there as a reply to that post. The new
 * reply enters the cached list twice over, first as a guess and then as the server's answer, with
 * Apollo removing the guess in between. The post's count rises along with it, unless the list
 * already holds the reply.
 */
import type { Unmasked } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';

import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';

import {
  getReplyListQuery,
  replyListItemWithThreeRepliesContainerFragment,
  replyListVariables,
} from '../records/reply';
import { changeReplyCount, postDetailReplyInputContainerFragment } from '../records/reply-counts';

import { useCreateNewReply } from './new-reply';
import { ReplyComposer } from './reply-composer';

const createReplyMutation = graphql(
  `
    mutation CreateReply($data: CreateReplyInput!) {
      createReply(data: $data) {
        __typename
        id
        status
        reReplyCount
        ...ReplyListItemWithThreeRepliesContainerFragment
      }
    }
  `,
  [replyListItemWithThreeRepliesContainerFragment],
);

export function PostDetailReplyInputContainer({
  data,
}: {
  data: FragmentOf<typeof postDetailReplyInputContainerFragment>;
}) {
  const post = readFragment(postDetailReplyInputContainerFragment, data);
  const client = useApolloClient();
  const createNewReply = useCreateNewReply();

  const send = (content: string) => {
    // A row in a post's list also asks for re-replies, which the shared builder leaves out. A new
    // reply starts with a count of 0 and an empty list.
    const reply = { ...createNewReply(post, content, null), reReplyCount: 0, reReplies: [] };
    return client.mutate({
      mutation: createReplyMutation,
      variables: { data: { content, postId: post.id } },
      optimisticResponse: { createReply: reply } as unknown as Unmasked<ResultOf<typeof createReplyMutation>>,
      update: (cache, { data: answer }) => {
        const created = answer?.createReply;
        if (!created) return;
        // One whose first answer got lost may have been loaded, and counted, since.
        let isListed = false;
        // The variables must match those of the drawn list for the row to appear there. The
        // updater runs at once, so isListed is settled before the count is changed below.
        cache.updateQuery({ query: getReplyListQuery, variables: replyListVariables(post.id) }, (loaded) => {
          const list = loaded?.getReplyList;
          isListed = !!list?.reply.some(({ id }) => id === created.id);
          // With pages left it comes with the last of them.
          if (!list || list.pageInfo.hasNextPage || isListed) return;
          return { getReplyList: { ...list, reply: [...list.reply, created] } };
        });
        // Only the post's count changes, as this reply has no parent. It rises even when the row
        // is held back for the last page, since the count covers replies not yet loaded.
        if (!isListed) changeReplyCount(cache, post.id, 1);
      },
    });
  };

  // The thread names the box whose draft is used, so a text begun under the post doesn't show up
  // under one of its replies.
  return <ReplyComposer thread={`post:${post.id}`} communityGroupId={post.communityGroup.id} send={send} />;
}

/*
 * Shows the input on a reply's own screen and sends what is written there as a re-reply. The
 * update function runs first with the optimistic reply and again with the server's answer. Apollo
 * takes the first run's changes back before the second, so the row and both counts are added once,
 * and a failed mutation leaves none of them behind.
 */
import type { Unmasked } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';

import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';

import {
  getReReplyListQuery,
  replyListItemWithoutReReplyContainerFragment,
  reReplyListVariables,
} from '../../records/reply';
import { changeReplyCount, changeReReplyCount } from '../../records/reply-counts';
import { useCreateNewReply } from '../new-reply';
import { ReplyComposer } from '../reply-composer';
import { ReplyInput } from '../reply-input';

export const replyDetailReplyInputContainerFragment = graphql(`
  fragment ReplyDetailReplyInputContainerFragment on Reply {
    id
    status
    post {
      id
      writer {
        id
      }
      communityGroup {
        id
      }
    }
  }
`);

const createReReplyMutation = graphql(
  `
    mutation CreateReReply($data: CreateReplyInput!) {
      createReply(data: $data) {
        __typename
        id
        status
        ...ReplyListItemWithoutReReplyContainerFragment
      }
    }
  `,
  [replyListItemWithoutReReplyContainerFragment],
);

export function ReplyDetailReplyInputContainer({
  data,
}: {
  data: FragmentOf<typeof replyDetailReplyInputContainerFragment>;
}) {
  const { id, status, post } = readFragment(replyDetailReplyInputContainerFragment, data);
  const client = useApolloClient();
  const createNewReply = useCreateNewReply();

  const send = (content: string) =>
    client.mutate({
      mutation: createReReplyMutation,
      variables: { data: { content, postId: post.id, parentReplyId: id } },
      optimisticResponse: { createReply: createNewReply(post, content, id) } as unknown as Unmasked<
        ResultOf<typeof createReReplyMutation>
      >,
      update: (cache, { data: answer }) => {
        const created = answer?.createReply;
        if (!created) return;
        // One whose first answer got lost may have been loaded, and counted, since.
        let isListed = false;
        // The updater also sets isListed, so it has to run before the counts are touched. When it
        // returns nothing the cached list stays as it is; without a cached list isListed remains
        // false and the counts still rise.
        cache.updateQuery({ query: getReReplyListQuery, variables: reReplyListVariables(id) }, (loaded) => {
          const list = loaded?.getReReplyList;
          isListed = !!list?.reReplies.some((each) => each.id === created.id);
          // With pages left it comes with the last of them.
          if (!list || list.pageInfo.hasNextPage || isListed) return;
          return { getReReplyList: { ...list, reReplies: [...list.reReplies, created] } };
        });
        // A re-reply counts for its post as well as for the reply it answers. With 7 on the post
        // and 2 on the reply, they become 8 and 3.
        if (isListed) return;
        changeReplyCount(cache, post.id, 1);
        changeReReplyCount(cache, id, 1);
      },
    });

  // A deleted reply can still be opened and read, but takes no more answers. This return stands
  // after the hooks, so their order is the same for either status.
  if (status !== 'ACTIVE')
    return <ReplyInput disabled placeholder="삭제된 이후에는 대댓글을 쓸 수 없어요." />;
  return <ReplyComposer thread={`reply:${id}`} communityGroupId={post.communityGroup.id} send={send} />;
}

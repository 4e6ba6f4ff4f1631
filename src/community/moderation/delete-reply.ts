/*
 * Marks a reply as deleted ahead of the server's answer and lowers the counts it was part of. The
 * status and the counts are written in the same optimistic step, so a failure undoes them
 * together.
 */
import { useApolloClient } from '@apollo/client/react';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

import { changeReplyCount, changeReReplyCount } from '../records/reply-counts';

export const deleteReplyMutation = graphql(`
  mutation DeleteReply($data: DeleteReplyInput!) {
    deleteReply(data: $data) {
      __typename
      id
      status
    }
  }
`);

export const REPLY_DELETION_SUSPENDED = '활동 정지 중에는 댓글 삭제가 불가능해요.';

interface DeletedReply {
  replyId: number;
  /**
   * Null leaves the post's count alone.
   */
  postId: number | null;
  /** Given for a reply to a reply. */
  parentReplyId: number | null;
}

/** Shows a reply as deleted at once; a refusal brings it back. Works on after its dialog has gone. */
export function useDeleteReply() {
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      SUSPENDED_USER_ACTIVITY_ERROR: () => AlertDialog.warning({ title: REPLY_DELETION_SUSPENDED }),
    },
  });
  return ({ replyId, postId, parentReplyId }: DeletedReply) =>
    void client
      .mutate({
        mutation: deleteReplyMutation,
        variables: { data: { replyId } },
        optimisticResponse: {
          deleteReply: { __typename: 'Reply', id: replyId, status: 'DELETED_BY_USER' },
        },
        // Runs twice: first on the optimistic answer, then on the real one after the optimistic
        // layer has been dropped. The two steps of -1 therefore don't add up to -2.
        update: (cache) => {
          if (postId !== null) changeReplyCount(cache, postId, -1);
          // A reply to a reply lowers two counts, the post's and its parent's.
          if (parentReplyId !== null) changeReReplyCount(cache, parentReplyId, -1);
        },
      })
      .then(() => AlertDialog.success({ title: '삭제되었어요.' }), handleError);
}

/*
 * Deletes a post on the server and marks it as deleted in the cache before the answer comes. If
 * the mutation fails, Apollo drops the optimistic result and the former status returns.
 */
import { useApolloClient } from '@apollo/client/react';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

export const deletePostMutation = graphql(`
  mutation DeletePost($data: DeletePostInput!) {
    deletePost(data: $data) {
      __typename
      id
      status
    }
  }
`);

export const POST_DELETION_SUSPENDED = '활동 정지 중에는 게시글 삭제가 불가능해요.';

/** Takes a post out of all lists at once; a refusal brings it back. Works on after its screen has gone. */
export function useDeletePost() {
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      SUSPENDED_USER_ACTIVITY_ERROR: () => AlertDialog.warning({ title: POST_DELETION_SUSPENDED }),
    },
  });
  // The optimistic answer has to hold __typename and id, because the cache finds the record by
  // them: post 7 is "Post:7". Its fields must match those the mutation selects.
  return (postId: number) =>
    void client
      .mutate({
        mutation: deletePostMutation,
        variables: { data: { postId } },
        optimisticResponse: { deletePost: { __typename: 'Post', id: postId, status: 'DELETED_BY_USER' } },
      })
      .then(() => AlertDialog.success({ title: '삭제되었어요.' }), handleError);
}

/*
 * Sends the blocking or unblocking of a user and then writes the new state to that user's record
 * in the cache. Both ways share one function and differ only in the mutation, the flag and the
 * message. There is no optimistic response, so the screen changes once the server has agreed.
 */
import { useApolloClient } from '@apollo/client/react';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import type { Translate } from '@/translations/korean-text';

const blockUserMutation = graphql(`
  mutation BlockUser($blockedUserId: Int!) {
    blockUser(blockedUserId: $blockedUserId) {
      id
    }
  }
`);

const unblockUserMutation = graphql(`
  mutation UnblockUser($blockedUserId: Int!) {
    unblockUser(blockedUserId: $blockedUserId) {
      id
    }
  }
`);

/** The community speaks Korean in every language of the app. */
export const asWritten: Translate = (text) => text;

/** Blocks and unblocks. All lists and rows follow the cached user. Works on after its sheet has gone. */
export function useBlockUser(t = asWritten) {
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler();

  // Blocking and unblocking the same user carry the same inTurn key.
  const change = (userId: number, isBlocked: boolean) =>
    client
      .mutate<unknown, { blockedUserId: number }>({
        mutation: isBlocked ? blockUserMutation : unblockUserMutation,
        variables: { blockedUserId: userId },
        context: { inTurn: `blocking of user ${userId}` },
        // The answer holds only an id, so isBlocked has to be set by hand. User 7 is kept as
        // "User:7"; if that record isn't cached, nothing is changed.
        update: (cache) =>
          void cache.modify({ id: `User:${userId}`, fields: { isBlocked: () => isBlocked } }),
      })
      .then(
        () => AlertDialog.success({ title: t(isBlocked ? '차단되었어요.' : '차단 해제되었어요.') }),
        handleError,
      );

  return {
    blockUser: (userId: number) => void change(userId, true),
    unblockUser: (userId: number) => void change(userId, false),
  };
}

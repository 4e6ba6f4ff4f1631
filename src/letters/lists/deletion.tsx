import type { ApolloCache, ApolloClient, DocumentNode, ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';

import { showUndoToast } from '@/design/toast/undo-toast';
import { graphql } from '@/frame/data/graphql';
import { refetchShown } from '@/frame/data/refetch-shown';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';

import { getLetterConversationGroupListQuery } from './documents/conversation-groups';
import { getReceivedLetterListQuery } from './documents/received-letters';
import { getSentLetterListQuery } from './documents/sent-letters';

const deleteLetterListMutation = graphql(`
  mutation DeleteLetterList($ids: [Int!]!) {
    deleteLetterList(ids: $ids) {
      id
      isDeletedByReceiver
      isDeletedBySender
    }
  }
`);

const deleteLetterConversationGroupMutation = graphql(`
  mutation DeleteLetterConversationGroup($partnerMailboxIds: [Int!]!) {
    deleteLetterConversationGroup(partnerMailboxIds: $partnerMailboxIds) {
      id
    }
  }
`);

export interface DeletedLetter {
  id: number;
  /** The flag of the user's own side. */
  side: 'isDeletedByReceiver' | 'isDeletedBySender';
}

interface Deletion {
  hide: (cache: ApolloCache) => void;
  send: () => Promise<unknown>;
  refetched: readonly DocumentNode[];
}

const hideLetters = (cache: ApolloCache, letters: readonly DeletedLetter[]) => {
  for (const { id, side } of letters) {
    cache.modify({ id: cache.identify({ __typename: 'Letter', id }), fields: { [side]: () => true } });
  }
};

const hideConversations = (cache: ApolloCache, partnerMailboxIds: readonly number[]) => {
  for (const id of partnerMailboxIds) {
    cache.modify({
      id: cache.identify({
        __typename: 'LetterConversationGroup',
        partnerMailbox: { __typename: 'Mailbox', id },
      }),
      fields: { lastLetter: () => null },
    });
  }
};

let lastDeletion = 0;

/**
 * Hides something at once and deletes it when the toast that offers undo has gone, whatever screen shows by then.
 * Until the answer it is hidden by a layer over the cache: lists that load meanwhile don't bring it back, undo has
 * nothing to restore, and an app that is closed has kept nothing of it.
 */
function startDeletion(
  client: ApolloClient,
  { hide, send, refetched }: Deletion,
  onError: (failure: ErrorLike) => void,
) {
  const { cache } = client;
  const layer = `deletion-${++lastDeletion}`;
  const userId = useAuthTokenStore.getState().currentUserId;
  const isSameUser = () => useAuthTokenStore.getState().currentUserId === userId;
  cache.batch({ optimistic: layer, update: hide });

  const restore = () => cache.removeOptimistic(layer);
  const finish = async () => {
    if (!isSameUser()) return restore();
    const failure = await send().then(
      () => undefined,
      (error: ErrorLike) => error,
    );
    if (!isSameUser()) return restore();
    // Also after a failure: it stays hidden until its list is loaded again.
    cache.batch({ optimistic: false, update: hide, removeOptimistic: layer });
    if (failure) onError(failure);
    else refetchShown(client, refetched);
  };

  showUndoToast({
    description: '편지가 성공적으로 삭제됐어요.',
    undoText: '취소하기',
    onUndo: restore,
    onExpire: () => void finish(),
  });
}

/** Deletes on the user's own side, with undo. */
export function useDeletion() {
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler();
  return {
    /** `emptied` is the partner whose conversation thereby has nothing left to see. */
    deleteLetters: (letters: readonly DeletedLetter[], emptied?: number) =>
      startDeletion(
        client,
        {
          hide: (cache) => {
            hideLetters(cache, letters);
            if (emptied !== undefined) hideConversations(cache, [emptied]);
          },
          send: () =>
            client.mutate({
              mutation: deleteLetterListMutation,
              variables: { ids: letters.map(({ id }) => id) },
            }),
          refetched: [getLetterConversationGroupListQuery],
        },
        handleError,
      ),
    deleteConversations: (partnerMailboxIds: readonly number[]) =>
      startDeletion(
        client,
        {
          hide: (cache) => hideConversations(cache, partnerMailboxIds),
          send: () =>
            client.mutate({
              mutation: deleteLetterConversationGroupMutation,
              variables: { partnerMailboxIds: [...partnerMailboxIds] },
            }),
          refetched: [getReceivedLetterListQuery, getSentLetterListQuery],
        },
        handleError,
      ),
  };
}

/*
 * Deletes the marked soldiers after a short wait in which it can be undone. Completion leaves the
 * delete mode, takes the marked ids from the store and shows a toast. Undoing merely releases the
 * ids, while expiry sends the mutation and releases them once it has settled. The optimistic
 * answer takes the rows out of the cached list before the server replies.
 */
import type { Reference } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { Toast } from '@/design/toast/toast';
import { showUndoToast } from '@/design/toast/undo-toast';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

import {
  useDataContext,
  useDeletedSoldierStoreActions,
  useModeStoreActions,
  useSoldierListContext,
} from './stores';

const UNDO_MS = 2500;

export const deleteSoldierListMutation = graphql(`
  mutation DeleteSoldierList($ids: [Int!]!) {
    deleteSoldierListV2(ids: $ids) {
      __typename
      user {
        __typename
        id
        representativeSoldier {
          __typename
          id
        }
      }
      soldiers {
        __typename
        id
      }
    }
  }
`);

/** Gives a function that settles after success and failure alike. */
function useDeleteSoldierListMutation() {
  const { t } = useTranslation();
  const { user } = useDataContext();
  const rows = useSoldierListContext();
  const [deleteSoldierList] = useMutation(deleteSoldierListMutation, {
    // Apollo runs this for the optimistic answer and again for the real one, after the optimistic
    // layer has been dropped.
    update: (cache, { data }) => {
      const ids = data?.deleteSoldierListV2.soldiers.map(({ id }) => id) ?? [];
      cache.modify({
        fields: {
          // The list holds references, so the id has to be read through readField, and Number
          // makes it comparable with the numeric ids. With soldiers 1, 2, 3 and ids [2], the
          // references to 1 and 3 stay.
          getSoldierList: (list: readonly Reference[], { readField }) =>
            list.filter((soldier) => !ids.includes(Number(readField('id', soldier)))),
        },
      });
    },
  });
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      REPRESENTATIVE_SOLDIER_NOT_ALLOWED_DELETE_ERROR: () =>
        AlertDialog.warning({ title: t('대표는 삭제할 수 없어요.') }),
    },
  });
  return (ids: number[]) => {
    // The first row that remains is shown as the representative until the server answers: for rows
    // 5, 8, 9 and ids [5, 8] that is 9. If no row remains, it is null.
    const first = rows.find(({ id }) => !ids.includes(id));
    return deleteSoldierList({
      variables: { ids },
      optimisticResponse: {
        deleteSoldierListV2: {
          __typename: 'DeleteSoldierListPayload',
          user: {
            __typename: 'User',
            id: user.id,
            representativeSoldier: first ? { __typename: 'SoldierV2', id: first.id } : null,
          },
          soldiers: ids.map((id) => ({ __typename: 'SoldierV2', id })),
        },
      },
    }).catch(handleError);
  };
}

/** Deletes the marked soldiers once the notice about it has gone, unless the person takes it back there. */
export function useCompleteDeletion() {
  const { t } = useTranslation();
  const { setMode } = useModeStoreActions();
  const { confirm, release } = useDeletedSoldierStoreActions();
  const deleteSoldierList = useDeleteSoldierListMutation();

  return () => {
    setMode('default');
    const ids = confirm();
    if (ids.length === 0) return;

    showUndoToast({
      description: t('성공적으로 삭제됐어요.'),
      undoText: t('취소하기'),
      visibilityTime: UNDO_MS,
      // Nothing has been sent at this point, so releasing the ids is all that undoing takes.
      onUndo: () => {
        release(ids);
        Toast.show({ description: t('삭제가 취소됐어요.') });
      },
      // The ids are held until the request has settled, and finally releases them after a failure
      // too.
      onExpire: () => void deleteSoldierList(ids).finally(() => release(ids)),
    });
  };
}

/** Takes the notice away with the screen, which sends a deletion that still waits. */
export function ToastCleanup() {
  // The focus effect runs anew whenever it gets another function.
  useFocusEffect(useCallback(() => () => Toast.hide(), []));
  return null;
}

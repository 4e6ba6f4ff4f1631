/*
 * Sends the two changes to the order of soldiers, a drop and a new representative, and shows each
 * in the Apollo cache before the server replies. Both mutations select the same fields, so one
 * helper builds either optimistic answer from rows that already stand in their new order. Both
 * requests also carry the same context. A failure is caught here, so the returned promises do not
 * reject for it: first the display is put right, then the error is reported.
 */
import type { ErrorLike } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

import type { SoldierListRow } from './rows';
import { useDataContext, useRepresentativeSoldierStoreActions, useSoldierListContext } from './stores';

/**
 * The header warns with this text before editing, and the handler below uses it when the server
 * refuses for the same reason.
 */
export const AT_LEAST_TWO_TEXT = '2인 이상의 군인이 등록돼야 편집할 수 있어요.';

/**
 * Every entity is selected with its id, so the normalized cache can merge the new places without
 * an update function.
 */
const updateSoldierOrderMutation = graphql(`
  mutation UpdateSoldierOrder($soldierIds: [Int!]!) {
    updateSoldierOrderV2(soldierIds: $soldierIds) {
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
        userSoldier {
          __typename
          id
          order
        }
      }
    }
  }
`);

/**
 * Only the chosen id is sent, but the places of the soldiers are selected as well, because the
 * choice moves that soldier to the front.
 */
const updateToRepresentativeSoldierMutation = graphql(`
  mutation UpdateToRepresentativeSoldier($soldierId: Int!) {
    updateToRepresentativeSoldierV2(soldierId: $soldierId) {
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
        userSoldier {
          __typename
          id
          order
        }
      }
    }
  }
`);

/** Each replaces the order that the one before has made. */
const context = { inTurn: 'order of soldiers' };

/** What either change will answer: the places counted anew, and the first soldier as the representative. */
const answerOf = (userId: number, rows: readonly SoldierListRow[]) => ({
  user: {
    __typename: 'User' as const,
    id: userId,
    representativeSoldier: rows[0] ? { __typename: 'SoldierV2' as const, id: rows[0].id } : null,
  },
  soldiers: rows.map(({ id, userSoldierId }, order) => ({
    __typename: 'SoldierV2' as const,
    id,
    userSoldier:
      userSoldierId === undefined ? null : { __typename: 'UserSoldier' as const, id: userSoldierId, order },
  })),
});

export function useUpdateSoldierOrderMutation({ onFailed }: { onFailed: () => void }) {
  const { t } = useTranslation();
  const { user } = useDataContext();
  const [updateSoldierOrder] = useMutation(updateSoldierOrderMutation);
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      REPRESENTATIVE_SOLDIER_NOT_ALLOWED_UPDATE_ORDER_ERROR: () =>
        AlertDialog.warning({ title: t('대표는 순서를 변경할 수 없어요.') }),
    },
  });
  // The rows come from the drop, since the context still has the former order. Ids 7, 3, 9 are
  // sent in that order and get the places 0, 1, 2, with 7 as the optimistic representative; an
  // empty list gives null there.
  return (rows: readonly SoldierListRow[]) =>
    updateSoldierOrder({
      variables: { soldierIds: rows.map(({ id }) => id) },
      context,
      optimisticResponse: {
        updateSoldierOrderV2: { __typename: 'UpdateSoldierOrderPayload', ...answerOf(user.id, rows) },
      },
    }).catch((failure: ErrorLike) => {
      // Apollo has taken back the optimistic answer by now. The list's new listId, made by this
      // call, lets it return to the stored order.
      onFailed();
      handleError(failure);
    });
}

export function useUpdateToRepresentativeSoldierMutation() {
  const { t } = useTranslation();
  const { user } = useDataContext();
  // The chosen soldier stands first already.
  const rows = useSoldierListContext();
  const { reset } = useRepresentativeSoldierStoreActions();
  const [updateToRepresentativeSoldier] = useMutation(updateToRepresentativeSoldierMutation);
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      AT_LEAST_TWO_SOLDIERS_REQUIRED_ERROR: () => AlertDialog.warning({ title: t(AT_LEAST_TWO_TEXT) }),
    },
  });
  // The function keeps the rows of the render that made it. The header calls it after leaving the
  // mode, and it still sees the chosen soldier in front.
  return (soldierId: number) =>
    updateToRepresentativeSoldier({
      variables: { soldierId },
      context,
      optimisticResponse: {
        updateToRepresentativeSoldierV2: {
          __typename: 'UpdateToRepresentativeSoldierPayload',
          ...answerOf(user.id, rows),
        },
      },
    }).catch((failure: ErrorLike) => {
      // A quick refusal leaves no time to draw the stored representative as changed, which would end the choice.
      reset();
      handleError(failure);
    });
}

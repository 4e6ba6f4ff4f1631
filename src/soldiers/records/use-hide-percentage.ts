import { useMutation } from '@apollo/client/react';

import { useOneAtATime } from '@/design/use-one-at-a-time';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

const updateSoldierHidePercentageMutation = graphql(`
  mutation UpdateSoldierHidePercentage($data: UpdateSoldierHidePercentageInput!) {
    updateSoldierHidePercentage(data: $data) {
      __typename
      id
      userSoldier {
        __typename
        id
        hidePercentage
      }
    }
  }
`);

export interface HideableSoldier {
  id: number;
  userSoldier: { id: number; hidePercentage: boolean | null } | null;
}

/** Hides a soldier's percents and days, or shows them again; one change at a time. */
export function useHidePercentage() {
  const onError = useCreateMutationErrorHandler();
  const [update] = useMutation(updateSoldierHidePercentageMutation, { onError });
  const { run } = useOneAtATime();

  const toggle = async ({ id, userSoldier }: HideableSoldier) => {
    const hidePercentage = !userSoldier?.hidePercentage;
    const answer = await update({
      variables: { data: { soldierId: id, hidePercentage } },
      context: { inTurn: `percentage of soldier ${id}` },
      ...(userSoldier && {
        optimisticResponse: {
          updateSoldierHidePercentage: {
            __typename: 'SoldierV2',
            id,
            // The link has an id of its own: with the soldier's, someone else's percents would hide.
            userSoldier: { __typename: 'UserSoldier', id: userSoldier.id, hidePercentage },
          },
        },
      }),
    }).catch(() => undefined);
    return answer?.data ? hidePercentage : undefined;
  };
  /** Resolves to what the back-end has stored, or to nothing where it has not. */
  return (soldier: HideableSoldier) => run(() => toggle(soldier));
}

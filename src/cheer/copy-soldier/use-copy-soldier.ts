import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useLanguage } from '@/frame/languages/use-language';
import { useCurrentUser } from '@/frame/session/current-user';
import { listNewSoldier } from '@/frame/soldier-record/list-new-soldier';

import { type CopiedCelebrity, soldierOfCelebrity } from './soldier-of-celebrity';

/** A mutation `createSoldierV2(data: $data)` that selects the soldier's id, and the user's representative. */
type CreateSoldierMutation = TypedDocumentNode<
  { createSoldierV2: { soldier: { id: number } | null } },
  { data: ReturnType<typeof soldierOfCelebrity> & object }
>;

/**
 * Adds a celebrity to the user's soldiers. Tells of every failure itself; answers what was created, for the screen
 * to tell of it. Works on after its screen has gone.
 */
export function useCopySoldier(mutation: CreateSoldierMutation) {
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  const client = useApolloClient();
  const userType = useCurrentUser()?.userType;
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      SOLDIER_USAGE_EXCEEDED_ERROR: () =>
        AlertDialog.warning({ title: t('군인은 12명까지 추가할 수 있어요.') }),
    },
  });

  return async (celebrity: CopiedCelebrity | null | undefined) => {
    const soldier = celebrity && soldierOfCelebrity(celebrity, activeLanguage);
    if (!soldier) {
      AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
      return undefined;
    }
    try {
      const { data } = await client.mutate({
        mutation,
        variables: { data: soldier },
        update: (cache, result) => listNewSoldier(cache, result.data?.createSoldierV2.soldier),
      });
      void logEvent(LogEvent.cl.downloadSoldier, { userType });
      return { name: soldier.name, soldierId: data?.createSoldierV2.soldier?.id };
    } catch (error) {
      handleError(error as Error);
      return undefined;
    }
  };
}

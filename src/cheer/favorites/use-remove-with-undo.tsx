/*
 * Carries a decided removal from the hidden rows to the server. The store entry and the cached
 * favourite flag change first, then a notice opens for 2500 ms: undoing restores both without a
 * request, and its end sends the ids. Both ways finish with `settle`, without which the ids would
 * stay hidden and count as being deleted.
 */
import { useApolloClient } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';

import { Toast } from '@/design/toast/toast';
import { showUndoToast } from '@/design/toast/undo-toast';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';

import {
  deleteCelebrityFavoriteListMutation,
  favoriteChange,
  markFavorites,
  removeFromFavoriteLists,
} from '../favorite-changes';

import { type SoftDeletedCelebrity, useDeleteStateActions } from './delete-state-store';

const UNDO_MS = 2500;

/** Takes favourites away at once, and tells the server when the time to think again is over. */
export function useRemoveWithUndo() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { activeLanguage } = useLanguage();
  const { decide, settle } = useDeleteStateActions();
  const handleError = useCreateMutationErrorHandler();

  const send = async (ids: number[]) => {
    try {
      await client.mutate({
        mutation: deleteCelebrityFavoriteListMutation,
        variables: { ids },
        context: favoriteChange,
        update: (cache, { data }) => removeFromFavoriteLists(cache, data?.deleteCelebrityFavoriteList ?? []),
      });
    } catch (error) {
      handleError(error as Error);
      markFavorites(client.cache, ids, true);
    } finally {
      // Runs after success and failure alike. On success the cache no longer has these as
      // favourites, so their rows don't come back for a moment.
      settle(ids);
    }
  };

  return (chosen: readonly SoftDeletedCelebrity[]) => {
    // Fixed here, so a choice made during the undo time can't change what is sent.
    const ids = chosen.map(({ id }) => id);
    const names = chosen.map((each) => (activeLanguage === Language.KO ? each.name : each.englishName));

    decide();
    markFavorites(client.cache, ids, false);
    showUndoToast({
      description: t('{{name}} 님이 즐겨찾기에서 삭제됐어요!', { name: names.join(', ') }),
      undoText: t('취소하기'),
      visibilityTime: UNDO_MS,
      onUndo: () => {
        markFavorites(client.cache, ids, true);
        settle(ids);
        Toast.show({ description: t('삭제가 취소됐어요.') });
      },
      onExpire: () => void send(ids),
    });
  };
}

/*
 * Turns a press on a celebrity into a create or delete mutation and keeps the cached favourites in
 * step. The cache changes at once through an optimistic response, then again with the server's
 * answer, or goes back if the change fails. The outcome is told in a dialog. On the home path the
 * sheet is dismissed as soon as the change has started.
 */
import { useApolloClient } from '@apollo/client/react';
import { usePathname } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';

import {
  addToFavoriteLists,
  createCelebrityFavoriteMutation,
  deleteCelebrityFavoriteListMutation,
  favoriteChange,
  removeFromFavoriteLists,
} from '../favorite-changes';

import { useAddCelebrityTrueBottomSheetRefContext } from './add-celebrity-ref';

interface Celebrity {
  id: number;
  name: string;
  englishName: string;
  favoriteInfo: { isFavorite: boolean };
}

/**
 * The typename and the id let Apollo find the cached celebrity, for example `Celebrity:2`, so
 * whatever reads its favourite state follows.
 */
const asFavorite = (id: number, isFavorite: boolean) => ({
  __typename: 'Celebrity' as const,
  id,
  favoriteInfo: { __typename: 'CelebrityFavoriteInfo' as const, isFavorite },
});

/** Marks a celebrity as a favourite or takes the mark away. One change at a time for each row. */
export function useToggleFavorite() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { activeLanguage } = useLanguage();
  const isAtHome = usePathname() === '/';
  const sheetRef = useAddCelebrityTrueBottomSheetRefContext();
  const { run } = useOneAtATime();
  const handleDeleteError = useCreateMutationErrorHandler();
  const handleCreateError = useCreateMutationErrorHandler({
    handlers: {
      // This one refusal gets its own text. Other errors are left to the common handler.
      CELEBRITY_FAVORITE_LIMIT_EXCEEDED_ERROR: () =>
        AlertDialog.warning({ title: t('즐겨찾기는 최대 7명까지 추가 할 수 있어요.') }),
    },
  });

  const remove = (id: number) =>
    client.mutate({
      mutation: deleteCelebrityFavoriteListMutation,
      variables: { ids: [id] },
      context: favoriteChange,
      optimisticResponse: { deleteCelebrityFavoriteList: [asFavorite(id, false)] },
      // Apollo runs `update` for the optimistic response and again for the real one, so the list
      // change has to work from each of them. Without data the list of removed celebrities is
      // empty.
      update: (cache, { data }) => removeFromFavoriteLists(cache, data?.deleteCelebrityFavoriteList ?? []),
    });
  const add = (id: number) =>
    client.mutate({
      mutation: createCelebrityFavoriteMutation,
      variables: { celebrityId: id },
      context: favoriteChange,
      optimisticResponse: { createCelebrityFavorite: asFavorite(id, true) },
      update: (cache, { data }) => {
        if (data) addToFavoriteLists(cache, data.createCelebrityFavorite);
      },
    });

  // The state at the time of the press decides: a favourite is removed, anyone else is added.
  // Mutation, text and error handler are chosen together so that they can't get mixed up.
  const toggle = ({ id, favoriteInfo: { isFavorite }, ...names }: Celebrity) => {
    AlertDialog.hide();
    const name = activeLanguage === Language.KO ? names.name : names.englishName;
    const [change, text, handleError] = isFavorite
      ? [remove, '{{name}} 님이 즐겨찾기에서 삭제됐어요!' as const, handleDeleteError]
      : [add, '{{name}} 님이 즐겨찾기에서 추가됐어요!' as const, handleCreateError];
    // The handler is the second argument of `then`, so it gets the mutation's failure and not an
    // error from showing the success dialog. The change runs on the client, not on the row, and is
    // told even if the row is gone.
    const changed = change(id).then(() => AlertDialog.success({ title: t(text, { name }) }), handleError);
    if (isAtHome) sheetRef.current?.dismiss();
    // The promise goes back to `run`, which needs it to know when the next change may start.
    return changed;
  };
  return (celebrity: Celebrity) => void run(() => toggle(celebrity));
}

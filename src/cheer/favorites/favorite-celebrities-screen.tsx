/*
 * Loads the favourites and, once they are there, puts the editable list and the sheet for adding
 * under the providers they share. Until then a header with a disabled trash button stands above
 * the loading or retry view. The providers sit inside the loaded branch, so a choice begins empty
 * each time that branch is mounted.
 */
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { favoriteCelebrityListVariables, getFavoriteCelebrityListQuery } from '../favorite-celebrity-list';
import { AddCelebrityTrueBottomSheetRefProvider } from '../search/add-celebrity-ref';
import { AddCelebrityTrueBottomSheet } from '../search/add-celebrity-true-bottom-sheet';

import { DeleteStateStoreProvider } from './delete-state-store';
import { FavoriteCelebrityList } from './favorite-celebrity-list';
import { FallbackHeader } from './header';

export function FavoriteCelebritiesScreen() {
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <FavoriteCelebrityListFetcher />
    </SafeAreaViewFixed>
  );
}

function FavoriteCelebrityListFetcher() {
  const { data, loading, refetch } = useCustomQuery(getFavoriteCelebrityListQuery, {
    variables: favoriteCelebrityListVariables,
  });
  const list = data?.favoriteCelebrityList;
  // An empty list is truthy and goes on to the real list; only a missing one ends here.
  if (!list) {
    return (
      <>
        <FallbackHeader />
        <NotThereYet isLoading={loading} onRetry={() => refetch()} />
      </>
    );
  }
  return (
    <DeleteStateStoreProvider>
      <AddCelebrityTrueBottomSheetRefProvider>
        <FavoriteCelebrityList data={list} />
        <AddCelebrityTrueBottomSheet />
      </AddCelebrityTrueBottomSheetRefProvider>
    </DeleteStateStoreProvider>
  );
}

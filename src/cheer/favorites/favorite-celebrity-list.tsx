/*
 * Shows the favourites that are neither removed nor chosen for removal, lets them be dragged, and
 * offers a row for adding below them. The delete store tells which rows to hide, while the order
 * comes from the cached list. A drop is turned into a place among all cached favourites, written
 * to the cache at once and sent; a refusal takes it back. Dragging rests while rows are being
 * chosen.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { SortableList } from '@/design/scroll/sortable-list';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { randomUuid } from '@/device/random-uuid';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

import { favoriteChange, moveInFavoriteLists, updateCelebrityFavoriteMutation } from '../favorite-changes';
import { favoriteCelebrityListInFavoriteCelebrityFragment } from '../favorite-celebrity-list';
import { GuideBanner } from '../guide-banner';
import { AddCelebrityButtonListItem } from '../search/add-celebrity-button-list-item';
import { useAddCelebrityTrueBottomSheetRefContext } from '../search/add-celebrity-ref';

import { useIsChoosing, useIsDeleting, useSoftDeletedCelebrities } from './delete-state-store';
import { FavoriteCelebrityListItem } from './favorite-celebrity-list-item';
import { getOrderAfterMove } from './get-order-after-move';
import { Header } from './header';

/**
 * Compared with the visible rows: once one of 7 favourites is decided for removal, the adding row
 * appears, but stays disabled until that removal has ended.
 */
const MAX_FAVORITES = 7;

interface FavoriteCelebrityListProps {
  data: readonly FragmentOf<typeof favoriteCelebrityListInFavoriteCelebrityFragment>[];
}

export function FavoriteCelebrityList({ data }: FavoriteCelebrityListProps) {
  const { t } = useTranslation();
  const softDeleted = useSoftDeletedCelebrities();
  const isDeleting = useIsDeleting();
  const isChoosing = useIsChoosing();
  const sheetRef = useAddCelebrityTrueBottomSheetRefContext();
  const all = readFragment(favoriteCelebrityListInFavoriteCelebrityFragment, data);
  // The store hides a row as soon as it is chosen, before the cache knows of it; the flag covers a
  // favourite that the cache has marked as removed.
  const visible = all.filter(
    ({ id, favoriteInfo }) => favoriteInfo.isFavorite && !softDeleted.some((other) => other.id === id),
  );
  // The hidden ids go in too. With 5, 6, 7, 8 cached and 5 hidden, putting 8 behind 6 gives order
  // 3, not 2.
  const { gridId, reorder } = useReorder(all.map(({ id }) => id));

  return (
    <>
      <Header isEmpty={visible.length === 0} />
      <GuideBanner lines={GUIDE} />
      <View className="border-b border-semantic-line-normal px-4 py-3">
        <Text role="heading" className="font-semibold text-title2">
          {t('즐겨찾는 셀럽')}
        </Text>
      </View>
      <SortableList
        listId={gridId}
        data={visible}
        renderRow={(row) => <FavoriteCelebrityListItem data={row} />}
        canMove={() => !isChoosing}
        onMove={reorder}
        footer={
          visible.length < MAX_FAVORITES &&
          !isChoosing && (
            <Pressable
              role="button"
              disabled={isDeleting}
              aria-disabled={isDeleting}
              onPress={() => sheetRef.current?.present()}
            >
              <AddCelebrityButtonListItem isDivider isDisabled={isDeleting} />
            </Pressable>
          )
        }
      />
    </>
  );
}

/** Puts a dropped celebrity behind another one, or first. */
function useReorder(ids: readonly number[]) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler();
  // Another identity makes the grid anew, in the order of its data.
  const [gridId, setGridId] = useState(randomUuid);

  const reorder = (rows: readonly { id: number }[], id: number) => {
    // `rows` is already in the new order. For the first row this reads index -1, which gives
    // undefined, and the order becomes 1.
    const previous = rows[rows.findIndex((row) => row.id === id) - 1];
    const order = getOrderAfterMove(ids, id, previous?.id);
    const moved = { __typename: 'Celebrity' as const, id };
    const favoriteInfo = { __typename: 'CelebrityFavoriteInfo', order };
    void client
      .mutate({
        mutation: updateCelebrityFavoriteMutation,
        variables: { data: { celebrityId: id, order } },
        context: favoriteChange,
        // The list must stay as it was dropped, whatever is drawn anew meanwhile.
        optimisticResponse: { updateCelebrityFavorite: { ...moved, favoriteInfo } },
        // Apollo runs this for the optimistic answer and again for the real one; the optimistic
        // result is dropped when the real one comes or the request fails.
        update: (cache) => moveInFavoriteLists(cache, moved, order),
      })
      .then(
        () => AlertDialog.success({ title: t('변경되었어요.') }),
        (error) => {
          // The cache is back in the old order by now, but the grid still holds the dropped one.
          setGridId(randomUuid());
          handleError(error);
        },
      );
  };
  return { gridId, reorder };
}

const GUIDE = ['셀럽 목록을 꾹 눌러 순서를 바꿀 수 있어요.', '최대 7명까지 등록할 수 있어요.'] as const;

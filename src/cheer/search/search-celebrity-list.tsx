/*
 * Lists the celebrities that fit the stored search keyword, page by page. The keyword goes into
 * the query's variables, the offset list turns them into rows, and the flat list asks for more
 * near its end. Loading and failure show in the header, further loading in the footer, and an
 * empty result offers a way to request a celebrity. That last step closes the sheet through the
 * shared ref and opens another screen.
 */
import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { XBear } from '@/design/art/bear';
import { SolidButtonGesture, SolidButtonText } from '@/design/button/solid-button';
import { CustomFlatList } from '@/design/scroll/custom-flat-list';
import { Spinner } from '@/design/spinner';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useOffsetList } from '@/frame/data/use-offset-list';
import { LIMIT_COUNT } from '@/frame/env';
import { CommonErrorGesture } from '@/frame/errors/common-error';
import { useSearchKeyword } from '@/frame/search/search-keyword-store';

import { CELEBRITY_LIST_ITEM_HEIGHT } from '../celebrity-list-item';

import { useAddCelebrityTrueBottomSheetRefContext } from './add-celebrity-ref';
import { SearchCelebrityListItem, searchCelebrityListItemFragment } from './search-celebrity-list-item';

const getSearchCelebrityListQuery = graphql(
  `
    query GetSearchCelebrityList($data: CelebrityListInput!) {
      getCelebrityRankingList(data: $data) {
        ...SearchCelebrityListItemFragment
      }
    }
  `,
  [searchCelebrityListItemFragment],
);

/**
 * The rows stay masked. Code that needs a field, such as the id in the key, has to read the
 * fragment first.
 */
type Found = FragmentOf<typeof searchCelebrityListItemFragment>;

// One that moves up between two pages comes twice.
const keyOf = (item: Found, index: number) =>
  `${index}-${readFragment(searchCelebrityListItemFragment, item).celebrity.id}`;

/** Begins below a header that floats above it. */
export function SearchCelebrityListFetcher({ headerHeight }: { headerHeight: number }) {
  const { bottom } = useSafeAreaInsets();
  const searchKeyword = useSearchKeyword();
  // The first page starts at offset 0, and `loadMore` fetches the following ones. A new keyword
  // changes the variables and so asks for a different list.
  const list = useOffsetList(getSearchCelebrityListQuery, {
    field: 'getCelebrityRankingList',
    variables: { data: { sortingType: 'TOTALRANK', limit: LIMIT_COUNT, offset: 0, searchKeyword } },
  });
  // No rows means that nobody was found only once loading has ended without failure. Without this
  // check the request button would appear below the spinner or the error.
  const isThere = !list.loading && !list.hasFailed;

  // Another keyword's results begin at their top. Not by a new list: the phone's sheet holds on to its first one.
  const scroll = useRef<FlatList<Found>>(null);
  // Only the keyword is a dependency, so a further page doesn't throw the reader back to the top.
  // The run on mount scrolls to where the list already is.
  useEffect(() => scroll.current?.scrollToOffset({ offset: 0, animated: false }), [searchKeyword]);

  return (
    <CustomFlatList
      ref={scroll}
      style={{ flex: 1 }}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      data={list.rows}
      renderItem={({ item }) => <SearchCelebrityListItem data={item} />}
      keyExtractor={keyOf}
      onEndReachedThreshold={0.6}
      onEndReached={() => void list.loadMore()}
      contentContainerStyle={{ paddingTop: headerHeight, paddingBottom: bottom }}
      ListHeaderComponent={
        <>
          {list.loading && <RowSpinner />}
          {list.hasFailed && (
            <View className="py-6">
              <CommonErrorGesture onPress={list.retry} />
            </View>
          )}
        </>
      }
      ListEmptyComponent={isThere ? <SearchResultEmpty /> : null}
      ListFooterComponent={list.isLoadingMore ? <RowSpinner /> : null}
    />
  );
}

/**
 * It has the height of one row, so in the footer it takes the place of a single item.
 */
const RowSpinner = () => (
  <View className="items-center justify-center" style={{ height: CELEBRITY_LIST_ITEM_HEIGHT }}>
    <Spinner />
  </View>
);

function SearchResultEmpty() {
  const { t } = useTranslation();
  const sheetRef = useAddCelebrityTrueBottomSheetRefContext();
  // While the sheet sinks away, the button can still be hit.
  const hasLeft = useRef(false);
  // The mark is a ref because a second tap may come before React renders again. Two quick taps
  // thus give one dismissal and one pushed screen. It isn't set back while this component stays
  // mounted.
  const press = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    sheetRef.current?.dismiss();
    router.push('/cheer/celebrity-request');
  };
  return (
    <View className="items-center gap-4 px-4 py-6">
      <XBear />
      <Text className="text-center text-title3">
        {t('셀럽을 못 찾았어요.\n신규 셀럽으로 등록해 보세요!')}
      </Text>
      <SolidButtonGesture size="lg" onPress={press}>
        <SolidButtonText>{t('등록 요청')}</SolidButtonText>
      </SolidButtonGesture>
    </View>
  );
}

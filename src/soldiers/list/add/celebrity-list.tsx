/*
 * Loads the celebrity ranking for the current search keyword page by page and draws it inside the
 * sheet. The keyword is read from the store around the sheet's content, goes into the query's
 * variables and also keys the list. Loading or failure, an empty result and the rows each have a
 * view of their own, tested in that order. The ad context wraps the rows so that they share one
 * ad, and endDoubts runs as an effect's cleanup when the fetcher unmounts.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { XBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { Spinner } from '@/design/spinner';
import { Text } from '@/design/text/text';
import { graphql } from '@/frame/data/graphql';
import { endDoubts } from '@/frame/data/repeat-link';
import { useOffsetList } from '@/frame/data/use-offset-list';
import { LIMIT_COUNT } from '@/frame/env';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useSearchKeyword } from '@/frame/search/search-keyword-store';

import { CelebrityListItem, celebrityListItemInListPageFragment } from './celebrity-list-item';
import { CopySoldierRewardedAdContextProvider } from './copy-soldier-rewarded-ad';

/**
 * The id is selected beside the row's fragment because the list takes its keys from it, and fields
 * inside the fragment are masked here.
 */
const getCelebrityListQuery = graphql(
  `
    query CelebrityListInListPage($data: CelebrityListInput!) {
      getCelebrityRankingList(data: $data) {
        celebrity {
          id
        }
        ...CelebrityListItemInListPageFragment
      }
    }
  `,
  [celebrityListItemInListPageFragment],
);

/** The celebrities that are looked for, most cheered first. */
export function CelebrityListFetcher({ onLeave }: { onLeave: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const searchKeyword = useSearchKeyword();
  // The screen below stays: a soldier copied in the next sheet is another one.
  useEffect(() => endDoubts, []);
  // The field repeats the name of the query's root field, so the two have to be renamed together.
  // The offset starts at 0, and further pages are asked for through loadMore.
  const list = useOffsetList(getCelebrityListQuery, {
    field: 'getCelebrityRankingList',
    variables: { data: { sortingType: 'TOTALRANK', limit: LIMIT_COUNT, offset: 0, searchKeyword } },
  });
  // This comes before the test for no rows, or a list that is still loading or has failed could
  // pass for a search without results.
  if (list.loading || list.hasFailed) {
    return (
      <View className="flex-1" style={{ marginBottom: bottom }}>
        <NotThereYet isLoading={list.loading} onRetry={list.retry} />
      </View>
    );
  }
  if (list.rows.length === 0) return <SearchResultEmpty onLeave={onLeave} />;
  // The threshold counts in visible lengths: with 500 points in view, the next page is asked for
  // about 300 points before the end. Taps are persisted as "handled" so that a row reacts to the
  // first tap while the keyboard is open.
  return (
    <CopySoldierRewardedAdContextProvider>
      <BottomSheetFlatList
        // Another keyword's results begin at their top.
        key={searchKeyword}
        data={list.rows}
        keyExtractor={({ celebrity }) => String(celebrity.id)}
        renderItem={({ item }) => <CelebrityListItem data={item} />}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.6}
        onEndReached={() => void list.loadMore()}
        contentContainerStyle={{ paddingHorizontal: 12, paddingBottom: bottom }}
        ListFooterComponent={
          list.isLoadingMore ? (
            <View className="h-20 items-center justify-center">
              <Spinner />
            </View>
          ) : null
        }
      />
    </CopySoldierRewardedAdContextProvider>
  );
}

function SearchResultEmpty({ onLeave }: { onLeave: () => void }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const openScreen = useOpenScreen();
  // Leaving comes first because it dismisses the sheet, which would otherwise still be presented
  // when the request screen opens.
  const request = () => {
    onLeave();
    openScreen('/cheer/celebrity-request');
  };
  return (
    <View className="flex-1" style={{ marginBottom: bottom }}>
      <FullScreenCentered className="z-0 gap-4">
        <XBear />
        <Text className="text-center text-title3">
          {t('셀럽을 못 찾았어요.\n신규 셀럽으로 등록해 보세요!')}
        </Text>
        <SolidButton size="lg" onPress={request}>
          <SolidButtonText>{t('등록 요청')}</SolidButtonText>
        </SolidButton>
      </FullScreenCentered>
    </View>
  );
}

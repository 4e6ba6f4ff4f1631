import { NetworkStatus } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { CustomFlatList } from '@/design/scroll/custom-flat-list';
import { RefreshControl } from '@/design/scroll/refresh-control';
import { Text } from '@/design/text/text';
import { useToday } from '@/frame/clock/use-today';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useOffsetList } from '@/frame/data/use-offset-list';
import { CommonError } from '@/frame/errors/common-error';
import { useHandleQueryError } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import {
  cheerMessageListVariables,
  getCheerMessageListQuery,
  getFilteredCheerMessageList,
} from '../cheer-message-list';
import { useReloadEachDay } from '../use-reload-each-day';

import {
  CelebrityDashboardContainer,
  celebrityDashboardContainerFragment,
  CelebrityDashboardLoading,
} from './celebrity-dashboard';
import {
  CelebrityDetailConfettiContainer,
  celebrityDetailConfettiContainerFragment,
} from './celebrity-detail-confetti';
import {
  CheerMessageListItemContainer,
  CheerMessageListItemLoading,
} from './message/cheer-message-list-item';

const getCelebrityByIdQuery = graphql(
  `
    query CelebrityById($celebrityId: Int!, $celebrityCategoryId: Int) {
      getCelebrityRankingById(id: $celebrityId, celebrityCategoryId: $celebrityCategoryId) {
        ...CelebrityDashboardContainerFragment
        ...CelebrityDetailConfettiContainerFragment
      }
    }
  `,
  [celebrityDashboardContainerFragment, celebrityDetailConfettiContainerFragment],
);

interface DashboardAndCheerMessageListFetcherProps {
  celebrityId: number;
  /** Ranks count within it. */
  celebrityCategoryId: number | null;
}

export function DashboardAndCheerMessageListFetcher({
  celebrityId,
  celebrityCategoryId,
}: DashboardAndCheerMessageListFetcherProps) {
  const celebrity = useCustomQuery(getCelebrityByIdQuery, {
    variables: { celebrityId, celebrityCategoryId },
  });
  useReloadEachDay(celebrity.refetch);
  const messages = useOffsetList(getCheerMessageListQuery, {
    field: 'cheerMessageList',
    variables: cheerMessageListVariables(celebrityId),
    filter: (data) => getFilteredCheerMessageList({ data }),
  });
  const handleQueryError = useHandleQueryError();
  const ranking = celebrity.data?.getCelebrityRankingById;

  if (!ranking) {
    return (
      <View className="flex-1">
        <NotThereYet
          isLoading={celebrity.loading}
          placeholder={<PageLoading />}
          // An answer without the celebrity would be the same again.
          {...((!celebrity.data || celebrity.error) && { onRetry: () => celebrity.refetch() })}
        />
      </View>
    );
  }

  const { rows, loading, hasFailed, loadMore, isLoadingMore, retry } = messages;
  const isReady = !loading && !hasFailed;
  return (
    <View className="flex-1">
      {/* Not the list that uses its rows again: an opened or translated message stays so. */}
      <CustomFlatList
        data={isReady ? rows : []}
        keyExtractor={({ id }, index) => `${index}-${id}`}
        renderItem={({ item }) => <CheerMessageListItemContainer data={item} />}
        ListHeaderComponent={
          <>
            <CelebrityDashboardContainer data={ranking} />
            <Band />
            <CheerMessageListHeader />
          </>
        }
        ListEmptyComponent={
          loading ? (
            <CheerMessageListLoading />
          ) : hasFailed ? (
            <View className="py-10">
              <CommonError onPress={retry} />
            </View>
          ) : (
            <CheerMessageListEmpty />
          )
        }
        ListFooterComponent={isReady && isLoadingMore ? <CheerMessageListItemLoading /> : null}
        onEndReachedThreshold={0.6}
        onEndReached={() => void loadMore()}
        refreshControl={
          <RefreshControl
            refreshing={[celebrity, messages].some(
              ({ networkStatus }) => networkStatus === NetworkStatus.refetch,
            )}
            onRefresh={() => handleQueryError(Promise.all([celebrity.refetch(), messages.refetch()]))}
          />
        }
        contentContainerStyle={contentStyle}
      />
      {isReady && <CelebrityDetailConfettiContainer data={ranking} />}
    </View>
  );
}

// The last message can be scrolled out from under the floating button.
const contentStyle = { paddingBottom: 104 };

const Band = () => <View className="h-2 bg-semantic-line-normal" />;

function PageLoading() {
  return (
    <View className="flex-1 overflow-hidden">
      <CelebrityDashboardLoading />
      <Band />
      <CheerMessageListHeader />
      <CheerMessageListLoading />
    </View>
  );
}

function CheerMessageListHeader() {
  const { t } = useTranslation();
  return (
    <View className="flex-row justify-between border-b border-semantic-line-normal px-4 py-3">
      <Text className="text-label2 text-semantic-text-alternative">{useToday().replaceAll('-', '.')}</Text>
      <Text className="text-label2 text-semantic-text-alternative">{t('최신순')}</Text>
    </View>
  );
}

function CheerMessageListEmpty() {
  const { t } = useTranslation();
  return (
    <View className="items-center gap-4 px-4 py-10">
      <DotsBear />
      <Text className="text-center text-title3 text-semantic-text-alternative">
        {t('가장 먼저 응원 메시지를 남겨보세요.')}
      </Text>
    </View>
  );
}

const CheerMessageListLoading = () =>
  Array.from({ length: 10 }, (_, index) => <CheerMessageListItemLoading key={index} />);

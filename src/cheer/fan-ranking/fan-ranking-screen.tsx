/*
 * Shows the fans of one celebrity ranked by their cheering, loaded page by page. The screen checks
 * the id from the route and draws the app bar; the fetcher below it runs the query and hands the
 * list to PagedList, which covers loading, empty and further pages. Each row is split in two: a
 * container reads the fragment and finds out whether the fan is the current user, and a plain
 * component draws the result.
 */
import { NetworkStatus } from '@apollo/client';
import { useLocalSearchParams } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Badge, BadgeText } from '@/design/badge';
import { Icon } from '@/design/icon';
import { NothingYet } from '@/design/nothing-yet';
import { Placeholder } from '@/design/placeholder';
import { PlaceholderRows } from '@/design/placeholder-rows';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useOffsetList } from '@/frame/data/use-offset-list';
import { LIMIT_COUNT } from '@/frame/env';
import { useHandleQueryError } from '@/frame/errors/handlers';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { parseRouteId } from '@/frame/routing/route-id';
import { useIsMe } from '@/frame/session/current-user';

import { getCheerScore } from '../celebrity-labels';
import { FilledHeartIcon } from '../filled-heart-icon';

const fanRankingListItemContainerFragment = graphql(`
  fragment FanRankingListItemContainerFragment on FanRank {
    rank
    userId
    userName
    cheerMessageCount
  }
`);

/**
 * The userId is selected beside the fragment so that the list can build its keys without reading
 * the row's data.
 */
const fanRankListQuery = graphql(
  `
    query FanRankList($data: FanRankListInput!) {
      fanRankList(data: $data) {
        userId
        ...FanRankingListItemContainerFragment
      }
    }
  `,
  [fanRankingListItemContainerFragment],
);

/** Who has cheered for a celebrity most. */
export function FanRankingScreen() {
  usePageView(LogEvent.pv.fanRanking);
  const { t } = useTranslation();
  // Route parameters arrive as text. The name is optional and serves only the title, so the screen
  // also opens with an id alone.
  const { id, celebrityName } = useLocalSearchParams<{ id: string; celebrityName?: string }>();
  const celebrityId = parseRouteId(id);
  // The query lives in a child component, so it never starts with an invalid id, and its hooks
  // aren't skipped by this early return.
  if (celebrityId === undefined) return <UnmatchedError />;
  // Filtering out a missing name before joining leaves just the translated title, without a space
  // in front.
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title={[celebrityName, t('팬 랭킹')].filter(Boolean).join(' ')} />
      <FanRankingListFetcher celebrityId={celebrityId} />
    </SafeAreaViewFixed>
  );
}

function FanRankingListFetcher({ celebrityId }: { celebrityId: number }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const handleQueryError = useHandleQueryError();
  // The field has to be the name of the list in the query's answer. Offset 0 asks for the first
  // page.
  const list = useOffsetList(fanRankListQuery, {
    field: 'fanRankList',
    variables: { data: { celebrityId, limit: LIMIT_COUNT, offset: 0 } },
  });
  // The index is part of the key because rankings can shift between two page loads and bring a fan
  // twice: user 7 at places 19 and 20 gets the keys 19-7 and 20-7. The refresh spinner is tied to
  // a refetch, so loading another page doesn't show it. The bottom inset is padding inside the
  // list, as the screen's safe area covers only the top edge.
  return (
    <PagedList
      list={list}
      placeholder={<PlaceholderRows as={FanRankingListItemLoading} />}
      more={<FanRankingListItemLoading />}
      empty={
        <NothingYet
          title={t('첫 번째로 아티스트를 응원해 보세요!')}
          titleClassName="font-semibold text-title1"
        />
      }
      renderItem={renderItem}
      keyExtractor={({ userId }, index) => `${index}-${userId}`}
      refreshing={list.networkStatus === NetworkStatus.refetch}
      onRefresh={() => handleQueryError(list.refetch())}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}

type Fan = FragmentOf<typeof fanRankingListItemContainerFragment>;

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderItem = ({ item }: { item: Fan }) => <FanRankingListItemContainer data={item} />;

/**
 * The call of useIsMe among the props is a hook, so it must run on every render and can't be moved
 * behind a condition.
 */
function FanRankingListItemContainer({ data }: { data: Fan }) {
  const { rank, userId, userName, cheerMessageCount } = readFragment(
    fanRankingListItemContainerFragment,
    data,
  );
  return (
    <FanRankingListItem
      rank={rank}
      userName={userName}
      isMyRank={useIsMe(userId)}
      cheerScore={getCheerScore(cheerMessageCount)}
    />
  );
}

interface FanRankingListItemProps {
  /**
   * Comes from the server and isn't counted from the row's position in the list.
   */
  rank: number;
  /**
   * Null is drawn as a dash, which keeps the line's height.
   */
  userName: string | null;
  isMyRank: boolean;
  /**
   * Already converted from the number of messages by getCheerScore.
   */
  cheerScore: number;
}

/**
 * Shared by the real row and its placeholder. The fixed height keeps the list from jumping when
 * the data arrives.
 */
const ROW = 'h-[72px] flex-row items-center gap-3 border-b border-semantic-line-normal px-4';

/**
 * The name may shrink to one cut line, so a long one leaves room for the badge that marks the
 * reader's own row.
 */
function FanRankingListItem({ rank, userName, isMyRank, cheerScore }: FanRankingListItemProps) {
  const { t } = useTranslation();
  return (
    <View className={ROW}>
      <Text
        numberOfLines={1}
        className="w-12 text-center font-semibold text-title2 text-semantic-text-neutral"
      >
        {rank.toLocaleString()}
      </Text>
      <View className="flex-1 gap-1">
        <View className="flex-row items-center gap-1.5">
          <Text numberOfLines={1} className="shrink font-semibold">
            {userName ?? '-'}
          </Text>
          {isMyRank && (
            <Badge variant="solid" state="accent">
              <BadgeText>{t('나')}</BadgeText>
            </Badge>
          )}
        </View>
        <View className="flex-row items-center gap-1">
          <Icon as={FilledHeartIcon} className="size-3 text-semantic-icon-danger" />
          <Text className="text-label2 text-semantic-text-alternative">{cheerScore.toLocaleString()}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The first column is as wide as the rank's in the real row, so the bars beside it begin where the
 * name will.
 */
function FanRankingListItemLoading() {
  return (
    <View className={ROW}>
      <View className="w-12 items-center">
        <Placeholder.Square width={24} height={24} borderRadius={4} />
      </View>
      <View className="gap-1.5">
        <Placeholder.Square width={72} height={20} borderRadius={4} />
        <Placeholder.Square width={52} height={16} borderRadius={4} />
      </View>
    </View>
  );
}

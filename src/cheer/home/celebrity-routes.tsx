/*
 * Shows the daily and the total ranking of celebrities as paged lists, narrowed by the category of
 * the page and the submitted search word. Each route runs its own query with variables built in
 * one place and hands the result to a common list, which sets up placeholder, paging and
 * refreshing. The rows of both rankings end in the same `Row`, after a small container has read
 * the fragment and picked the count and rank that belong to it. A changed search word changes the
 * variables, and with them the list is loaded anew.
 */
import { NetworkStatus } from '@apollo/client';
import type { ReactElement } from 'react';
import { Pressable } from 'react-native';

import { type FragmentOf, graphql, readFragment, type VariablesOf } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useOffsetList } from '@/frame/data/use-offset-list';
import { LIMIT_COUNT } from '@/frame/env';
import { useHandleQueryError } from '@/frame/errors/handlers';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { getCheerScore, getRank, useCelebrityLabels } from '../celebrity-labels';
import { CelebrityListItem, CelebrityListItemLoading } from '../celebrity-list-item';
import { useReloadEachDay } from '../use-reload-each-day';

import { useCategoryRouteContext } from './category-route-context';
import { useSearchKeyword } from './cheer-store';
import { CelebrityRouteLoading } from './loading';
import { RouteEmpty } from './route-empty';

const dailyCelebrityListItemContainerFragment = graphql(`
  fragment DailyCelebrityListItemContainerFragment on CelebrityRanking {
    celebrity {
      id
      dailyCheerMessageCount
      profileImageUrl
      birthDate
      groupName
      name
      englishName
      startDate
      endDate
    }
    dailyRank
  }
`);

const totalCelebrityListItemContainerFragment = graphql(`
  fragment TotalCelebrityListItemContainerFragment on CelebrityRanking {
    celebrity {
      id
      totalCheerMessageCount
      profileImageUrl
      birthDate
      groupName
      name
      englishName
      startDate
      endDate
    }
    totalRank
  }
`);

/**
 * The alias has to match the `field` given to `useOffsetList`. The id is asked for beside the
 * fragment because the list needs it for its keys, while the fragment's own fields stay hidden in
 * the types until `readFragment`.
 */
const dailyCelebrityListQuery = graphql(
  `
    query DailyCelebrityList($data: CelebrityListInput!) {
      dailyCelebrityList: getCelebrityRankingList(data: $data) {
        celebrity {
          id
        }
        ...DailyCelebrityListItemContainerFragment
      }
    }
  `,
  [dailyCelebrityListItemContainerFragment],
);

const totalCelebrityListQuery = graphql(
  `
    query TotalCelebrityList($data: CelebrityListInput!) {
      totalCelebrityList: getCelebrityRankingList(data: $data) {
        celebrity {
          id
        }
        ...TotalCelebrityListItemContainerFragment
      }
    }
  `,
  [totalCelebrityListItemContainerFragment],
);

/**
 * The rankings differ only in `sortingType`. The word and the category come from outside, so a
 * change in either gives new variables.
 */
function useVariables(sortingType: VariablesOf<typeof dailyCelebrityListQuery>['data']['sortingType']) {
  const searchKeyword = useSearchKeyword();
  const { categoryId } = useCategoryRouteContext();
  return {
    data: { sortingType, limit: LIMIT_COUNT, offset: 0, searchKeyword, celebrityCategoryId: categoryId },
  };
}

export function DailyCelebrityRoute() {
  const list = useOffsetList(dailyCelebrityListQuery, {
    field: 'dailyCelebrityList',
    variables: useVariables('DAILYRANK'),
  });
  // A daily ranking goes stale with the day, so it alone is fetched again.
  useReloadEachDay(list.refetch);
  return <CelebrityRoute list={list} renderItem={renderDaily} />;
}

export function TotalCelebrityRoute() {
  const list = useOffsetList(totalCelebrityListQuery, {
    field: 'totalCelebrityList',
    variables: useVariables('TOTALRANK'),
  });
  return <CelebrityRoute list={list} renderItem={renderTotal} />;
}

interface CelebrityRouteProps<Row> {
  /**
   * Beyond what `PagedList` takes, the status tells a changed search from a pull to refresh, and
   * `refetch` serves that pull.
   */
  list: Parameters<typeof PagedList<Row>>[0]['list'] & {
    networkStatus: NetworkStatus;
    refetch: () => Promise<{ data?: unknown }>;
  };
  renderItem: (row: { item: Row }) => ReactElement;
}

/** A ranking, or what a search finds in it. */
function CelebrityRoute<Row extends { celebrity: { id: number } }>({
  list,
  renderItem,
}: CelebrityRouteProps<Row>) {
  const handleQueryError = useHandleQueryError();
  // Rows kept from an earlier search with the same word would jump when the new ones come.
  const loading = list.loading || list.networkStatus === NetworkStatus.setVariables;
  // A key joins place and id, such as `3-17`, so a celebrity that turns up on two pages still gets
  // two different keys.
  return (
    <PagedList<Row>
      list={{ ...list, loading }}
      placeholder={<CelebrityRouteLoading />}
      more={<CelebrityListItemLoading />}
      empty={<RouteEmpty />}
      renderItem={renderItem}
      keyExtractor={({ celebrity }, index) => `${index}-${celebrity.id}`}
      refreshing={list.networkStatus === NetworkStatus.refetch}
      onRefresh={() => handleQueryError(list.refetch())}
      contentContainerStyle={contentStyle}
    />
  );
}

const contentStyle = { paddingHorizontal: 8 };

function DailyCelebrityListItemContainer({
  data,
}: {
  data: FragmentOf<typeof dailyCelebrityListItemContainerFragment>;
}) {
  const { celebrity, dailyRank } = readFragment(dailyCelebrityListItemContainerFragment, data);
  return <Row celebrity={celebrity} count={celebrity.dailyCheerMessageCount} rank={dailyRank} />;
}

function TotalCelebrityListItemContainer({
  data,
}: {
  data: FragmentOf<typeof totalCelebrityListItemContainerFragment>;
}) {
  const { celebrity, totalRank } = readFragment(totalCelebrityListItemContainerFragment, data);
  return <Row celebrity={celebrity} count={celebrity.totalCheerMessageCount} rank={totalRank} />;
}

/**
 * Made once outside the components, so the list gets the same function on each drawing and has no
 * new prop to react to.
 */
const renderDaily = ({ item }: { item: FragmentOf<typeof dailyCelebrityListItemContainerFragment> }) => (
  <DailyCelebrityListItemContainer data={item} />
);
const renderTotal = ({ item }: { item: FragmentOf<typeof totalCelebrityListItemContainerFragment> }) => (
  <TotalCelebrityListItemContainer data={item} />
);

interface RowProps {
  celebrity: {
    id: number;
    profileImageUrl: string;
    birthDate: string;
    groupName: string | null;
    name: string;
    englishName: string;
    startDate: string | null;
    endDate: string | null;
  };
  /**
   * This and the rank may be null; `getCheerScore` and `getRank` are given them as they are.
   */
  count: number | null;
  rank: number | null;
}

/**
 * `useCelebrityLabels` is a hook called within the returned element; this works because no return
 * comes before it.
 */
function Row({ celebrity, count, rank }: RowProps) {
  const openScreen = useOpenScreen();
  const { categoryId } = useCategoryRouteContext();
  const searchKeyword = useSearchKeyword();
  const { id, name, englishName, groupName, profileImageUrl } = celebrity;
  // Route parameters are strings. With id 5, no category and no search, only `id: '5'` and the
  // name are set, as spreading `false` adds nothing. The checks are against null, so a category 0
  // would still be passed on.
  const params = {
    id: String(id),
    celebrityName: name,
    ...(categoryId !== null && { categoryId: String(categoryId) }),
    ...(searchKeyword !== null && { searchKeyword }),
  };
  return (
    <Pressable role="link" onPress={() => openScreen({ pathname: '/cheer/celebrities/[id]', params })}>
      <CelebrityListItem
        rank={getRank({ cheerMessageCount: count, rank })}
        cheerScore={getCheerScore(count)}
        name={name}
        englishName={englishName}
        groupName={groupName}
        profileImageUrl={profileImageUrl}
        {...useCelebrityLabels(celebrity)}
      />
    </Pressable>
  );
}

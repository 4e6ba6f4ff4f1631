import { NetworkStatus } from '@apollo/client';
import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DotsBear } from '@/design/art/bear';
import { Text } from '@/design/text/text';
import { graphql } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { LIMIT_COUNT } from '@/frame/env';
import { useHandleQueryError } from '@/frame/errors/handlers';
import { useSearchKeyword } from '@/frame/search/search-keyword-store';

import { getFilteredPostList, getFilteredPostListFragment } from '../records/post-list';
import { GeneralPostListItemLoading, GeneralPostListItemWithData } from '../rows/general-post-list-item';

import { SearchType } from './search-type';
import { useSearchTypeTabActions } from './search-type-tab-store';

export const searchPostListQuery = graphql(
  `
    query SearchPostList($data: SearchPostListInput!) {
      searchPostList(data: $data) {
        postList {
          id
          ...GetFilteredPostListFragment
        }
        pageInfo {
          endCursor
          hasNextPage
        }
      }
    }
  `,
  [getFilteredPostListFragment],
);

interface SearchResultListProps {
  isPublic: boolean;
  selectedSearchType: SearchType;
}

export const SearchResultList = memo(function SearchResultList({
  isPublic,
  selectedSearchType,
}: SearchResultListProps) {
  const searchKeyword = useSearchKeyword();
  const { setIsScrolled } = useSearchTypeTabActions();
  const { bottom } = useSafeAreaInsets();
  const handleQueryError = useHandleQueryError();
  const list = useCursorList(searchPostListQuery, {
    field: 'searchPostList',
    list: 'postList',
    variables: {
      data: {
        isPublic,
        limit: LIMIT_COUNT,
        title: searchKeyword,
        contents: selectedSearchType === SearchType.제목 ? null : searchKeyword,
        cursor: null,
      },
    },
    filter: (data) => getFilteredPostList({ data }),
    skip: searchKeyword === '',
  });
  // Another keyword's results begin at their top.
  useEffect(
    () => setIsScrolled({ [selectedSearchType]: false }),
    [searchKeyword, selectedSearchType, setIsScrolled],
  );

  return (
    <PagedList
      key={searchKeyword}
      list={list}
      placeholder={<SearchResultListLoading />}
      empty={<SearchResultListEmpty />}
      more={<GeneralPostListItemLoading />}
      renderItem={renderItem}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      onEndReachedThreshold={1}
      refreshing={list.networkStatus === NetworkStatus.refetch}
      onRefresh={() => handleQueryError(list.refetch())}
      onScroll={({ nativeEvent: { contentOffset } }) =>
        setIsScrolled({ [selectedSearchType]: contentOffset.y > 0 })
      }
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
});

const renderItem = ({ item }: { item: ReturnType<typeof getFilteredPostList>[number] }) => (
  <GeneralPostListItemWithData data={item} />
);

export function SearchResultListLoading() {
  return (
    <View className="flex-1 overflow-hidden">
      {Array.from({ length: 10 }, (_, index) => (
        <GeneralPostListItemLoading key={index} />
      ))}
    </View>
  );
}

function SearchResultListEmpty() {
  return (
    <View className="flex-1 items-center justify-center gap-4 px-4">
      <DotsBear />
      <View className="gap-1">
        <Text className="text-center font-semibold">검색 결과가 없어요.</Text>
        <Text className="text-center text-body2 text-semantic-text-alternative">
          다른 탭을 선택하시거나, 검색어를 다시 입력해 주세요.
        </Text>
      </View>
    </View>
  );
}

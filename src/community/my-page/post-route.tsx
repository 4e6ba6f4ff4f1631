import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NothingYet } from '@/design/nothing-yet';
import { PlaceholderRows } from '@/design/placeholder-rows';
import { graphql } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { LIMIT_COUNT } from '@/frame/env';

import { generalPostListItemWithDataFragment } from '../records/post-list';
import { GeneralPostListItemLoading, GeneralPostListItemWithData } from '../rows/general-post-list-item';

const getMyPostListQuery = graphql(
  `
    query GetMyPostList($data: GetMyPostListInput!) {
      getMyPostList(data: $data) {
        postList {
          id
          ...GeneralPostListItemWithDataFragment
        }
        pageInfo {
          hasNextPage
          endCursor
        }
      }
    }
  `,
  [generalPostListItemWithDataFragment],
);

export function PostRoute() {
  const { bottom } = useSafeAreaInsets();
  const list = useCursorList(getMyPostListQuery, {
    field: 'getMyPostList',
    list: 'postList',
    variables: { data: { limit: LIMIT_COUNT, cursor: null } },
  });
  return (
    <PagedList
      list={list}
      placeholder={<PostRouteLoading />}
      more={<GeneralPostListItemLoading />}
      empty={<NothingYet title="작성한 게시글이 없어요." description="게시글을 작성해보세요!" />}
      renderItem={({ item }) => <GeneralPostListItemWithData data={item} />}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}

export const PostRouteLoading = () => <PlaceholderRows as={GeneralPostListItemLoading} />;

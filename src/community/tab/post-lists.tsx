import type { Ref } from 'react';

import { graphql, type VariablesOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { usePagedQuery } from '@/frame/data/use-paged-query';
import { LIMIT_COUNT } from '@/frame/env';

import { type CommunityGroup, isLounge } from '../records/community-group';
import {
  getFilteredPostList,
  getFilteredPostListFragment,
  getPostListQuery,
  postListVariables,
} from '../records/post-list';
import {
  fullPinnedNoticePostListItemWithDataFragment,
  linePinnedNoticePostListItemWithDataFragment,
} from '../rows/pinned-notice-post-list-item';

import { PostList, type PostListHandle } from './post-list';

const getPinnedNoticeAndHotPostListQuery = graphql(
  `
    query GetPinnedPostList($communityGroupId: Int, $isPublic: Boolean!) {
      getLinePinnedNoticePostList: getPinnedNoticePostList(
        pinType: LINE
        communityGroupId: $communityGroupId
      ) {
        id
        ...LinePinnedNoticePostListItemWithDataFragment
      }
      getFullPinnedNoticePostList: getPinnedNoticePostList(
        pinType: FULL
        communityGroupId: $communityGroupId
      ) {
        id
        ...FullPinnedNoticePostListItemWithDataFragment
      }
      getHotPostList(data: { isPublic: $isPublic, limit: 2 }) {
        id
        ...GetFilteredPostListFragment
      }
    }
  `,
  [
    linePinnedNoticePostListItemWithDataFragment,
    fullPinnedNoticePostListItemWithDataFragment,
    getFilteredPostListFragment,
  ],
);

const getPinnedNoticePostListQuery = graphql(
  `
    query GetPinnedPostList($communityGroupId: Int) {
      getLinePinnedNoticePostList: getPinnedNoticePostList(
        pinType: LINE
        communityGroupId: $communityGroupId
      ) {
        id
        ...LinePinnedNoticePostListItemWithDataFragment
      }
      getFullPinnedNoticePostList: getPinnedNoticePostList(
        pinType: FULL
        communityGroupId: $communityGroupId
      ) {
        id
        ...FullPinnedNoticePostListItemWithDataFragment
      }
    }
  `,
  [linePinnedNoticePostListItemWithDataFragment, fullPinnedNoticePostListItemWithDataFragment],
);

const getHotPostListQuery = graphql(
  `
    query GetHotPostList($data: GetHotCategoryPostListInput!) {
      getHotCategoryPostList(data: $data) {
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

interface CategoryPostListProps {
  ref: Ref<PostListHandle>;
  communityGroupId: CommunityGroup;
}

function usePosts(isPublic: boolean, categoryId: number | null) {
  const variables = postListVariables({ isPublic, categoryId });
  return usePagedQuery(
    getPostListQuery,
    { variables },
    {
      next: ({ getPostList: { pageInfo } }): VariablesOf<typeof getPostListQuery> | undefined =>
        pageInfo.hasNextPage ? { data: { ...variables.data, cursor: pageInfo.endCursor } } : undefined,
      append: (loaded, { getPostList }) => ({
        getPostList: {
          ...getPostList,
          postList: [...loaded.getPostList.postList, ...getPostList.postList],
        },
      }),
      rows: ({ getPostList }) => getFilteredPostList({ data: getPostList.postList }),
    },
  );
}

export function AllCategoryPostList({ ref, communityGroupId }: CategoryPostListProps) {
  const isPublic = isLounge(communityGroupId);
  const pins = useCustomQuery(getPinnedNoticeAndHotPostListQuery, {
    variables: { communityGroupId, isPublic },
  });
  const posts = usePosts(isPublic, null);
  const hotPosts = pins.data && getFilteredPostList({ data: pins.data.getHotPostList });
  return <PostList ref={ref} pins={pins} hotPosts={hotPosts} posts={posts} />;
}

const usePins = (communityGroupId: CommunityGroup) =>
  useCustomQuery(getPinnedNoticePostListQuery, { variables: { communityGroupId } });

export function HotCategoryPostList({ ref, communityGroupId }: CategoryPostListProps) {
  const pins = usePins(communityGroupId);
  const variables = {
    data: { isPublic: isLounge(communityGroupId), limit: LIMIT_COUNT, cursor: null },
  };
  const posts = usePagedQuery(
    getHotPostListQuery,
    { variables },
    {
      next: ({
        getHotCategoryPostList: { pageInfo },
      }): VariablesOf<typeof getHotPostListQuery> | undefined =>
        pageInfo.hasNextPage ? { data: { ...variables.data, cursor: pageInfo.endCursor } } : undefined,
      append: (loaded, { getHotCategoryPostList }) => ({
        getHotCategoryPostList: {
          ...getHotCategoryPostList,
          postList: [...loaded.getHotCategoryPostList.postList, ...getHotCategoryPostList.postList],
        },
      }),
      rows: ({ getHotCategoryPostList }) => getFilteredPostList({ data: getHotCategoryPostList.postList }),
    },
  );
  return <PostList ref={ref} pins={pins} posts={posts} />;
}

interface GeneralCategoryPostListProps extends CategoryPostListProps {
  categoryId: number;
}

export function GeneralCategoryPostList({ ref, communityGroupId, categoryId }: GeneralCategoryPostListProps) {
  const pins = usePins(communityGroupId);
  const posts = usePosts(isLounge(communityGroupId), categoryId);
  return <PostList ref={ref} pins={pins} posts={posts} />;
}

/*
 * Supplies the three kinds of page in the post tab with their data: all posts, hot posts, and the
 * posts of one category. Each component runs one query for the pins and one cursor list for the
 * posts, then hands both to PostList, which merges them. The group decides the pins directly,
 * while the posts depend on whether that group is the lounge. The ref is passed through to
 * PostList, so the tab can refresh a page without knowing its kind.
 */
import type { Ref } from 'react';

import { graphql } from '@/frame/data/graphql';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { useCustomQuery } from '@/frame/data/use-custom-query';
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

/**
 * Fetches pins and hot posts in one request. The same field is asked for twice with different
 * arguments, which GraphQL allows only under aliases, and PostList reads the pins by these alias
 * names.
 */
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

/**
 * The pins alone, for pages without hot posts on top. It keeps the same aliases, so PostList takes
 * either result.
 */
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

/**
 * The hot page has its own field and input type, but the same shape of posts and page info, so the
 * cursor list can treat it like the general one.
 */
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

/**
 * Shared by the page of all posts and the category pages; a null categoryId stands for no
 * particular category.
 */
const usePosts = (isPublic: boolean, categoryId: number | null) =>
  useCursorList(getPostListQuery, {
    field: 'getPostList',
    list: 'postList',
    variables: postListVariables({ isPublic, categoryId }),
    // The same filter runs over hot posts and over both kinds of paged list, so a post is judged
    // alike wherever it appears.
    filter: (data) => getFilteredPostList({ data }),
  });

export function AllCategoryPostList({ ref, communityGroupId }: CategoryPostListProps) {
  const isPublic = isLounge(communityGroupId);
  const pins = useCustomQuery(getPinnedNoticeAndHotPostListQuery, {
    variables: { communityGroupId, isPublic },
  });
  const posts = usePosts(isPublic, null);
  // Undefined until the pins query has data, which PostList turns into no hot rows. A refetch of
  // the pins also renews these posts, since they come from the same request.
  const hotPosts = pins.data && getFilteredPostList({ data: pins.data.getHotPostList });
  return <PostList ref={ref} pins={pins} hotPosts={hotPosts} posts={posts} />;
}

/**
 * For the hot and category pages. The page of all posts has its own query, since it needs the hot
 * posts too.
 */
const usePins = (communityGroupId: CommunityGroup) =>
  useCustomQuery(getPinnedNoticePostListQuery, { variables: { communityGroupId } });

export function HotCategoryPostList({ ref, communityGroupId }: CategoryPostListProps) {
  const pins = usePins(communityGroupId);
  // Starts without a cursor, from the first page. No hotPosts go to PostList here, because the
  // paged posts are the hot ones already.
  const posts = useCursorList(getHotPostListQuery, {
    field: 'getHotCategoryPostList',
    list: 'postList',
    variables: { data: { isPublic: isLounge(communityGroupId), limit: LIMIT_COUNT, cursor: null } },
    filter: (data) => getFilteredPostList({ data }),
  });
  return <PostList ref={ref} pins={pins} posts={posts} />;
}

interface GeneralCategoryPostListProps extends CategoryPostListProps {
  categoryId: number;
}

export function GeneralCategoryPostList({ ref, communityGroupId, categoryId }: GeneralCategoryPostListProps) {
  const pins = usePins(communityGroupId);
  // The group sets whether the posts are public, and the category narrows them; the pins above
  // belong to the group, whatever the category.
  const posts = usePosts(isLounge(communityGroupId), categoryId);
  return <PostList ref={ref} pins={pins} posts={posts} />;
}

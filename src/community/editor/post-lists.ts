import type { ApolloCache } from '@apollo/client';

import type { FragmentOf } from '@/frame/data/graphql';

import { type getFilteredPostListFragment, getPostListQuery, postListVariables } from '../records/post-list';

type ListedPost = FragmentOf<typeof getFilteredPostListFragment> & { id: number };
type List = Parameters<typeof postListVariables>[0];

/** Takes a post out of a board's list, if that was loaded, and puts the given one in front. */
export function changePostList(cache: ApolloCache, list: List, postId: number, first?: ListedPost) {
  cache.updateQuery({ query: getPostListQuery, variables: postListVariables(list) }, (loaded) => {
    if (!loaded) return undefined;
    const others = loaded.getPostList.postList.filter(({ id }) => id !== postId);
    return { getPostList: { ...loaded.getPostList, postList: first ? [first, ...others] : others } };
  });
}

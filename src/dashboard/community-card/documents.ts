/*
 * Asks for hot and recent posts in one request and merges them into the few rows of the card. The
 * status and the writer's block flag are fetched for the filter, not for display.
 */
import { graphql, type ResultOf } from '@/frame/data/graphql';

const postListItemFragment = graphql(`
  fragment PostListItemFragment on Post @_unmask {
    id
    title
    contents
    likeCount
    replyCount
    viewCount
  }
`);

const checkValidPostFragment = graphql(`
  fragment CheckValidPostFragment on Post @_unmask {
    id
    status
    writer {
      id
      isBlocked
    }
  }
`);

export const getHotPostListQuery = graphql(
  `
    query GetHotPostList($isPublic: Boolean!) {
      getHotPostList(data: { limit: 3, isPublic: $isPublic }) {
        id
        ...PostListItemFragment
        ...CheckValidPostFragment
      }
      getPostList(data: { limit: 6, isPublic: $isPublic }) {
        postList {
          id
          ...PostListItemFragment
          ...CheckValidPostFragment
        }
      }
    }
  `,
  [postListItemFragment, checkValidPostFragment],
);

type Posts = ResultOf<typeof getHotPostListQuery>;
export type Post = Posts['getHotPostList'][number];

/**
 * More posts are requested than shown, so that others can stand in for those the filter drops.
 */
const MAX_ROWS = 3;

const checkValidPost = ({ status, writer }: Post) => !writer.isBlocked && status === 'ACTIVE';

/** The hot posts first, then new ones, as far as they may be seen. */
export function pickPosts({ getHotPostList, getPostList }: Posts): Post[] {
  const hot = getHotPostList.filter(checkValidPost);
  // Compared with the hot posts that passed the filter. Hot 1 and 2 with recent 2, 3 and 4 give 1,
  // 2, 3, 4, cut to 1, 2, 3.
  const recent = getPostList.postList.filter(
    (post) => checkValidPost(post) && hot.every(({ id }) => id !== post.id),
  );
  return [...hot, ...recent].slice(0, MAX_ROWS);
}

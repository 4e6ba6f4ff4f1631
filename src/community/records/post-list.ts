import { type FragmentOf, graphql, readFragment, type VariablesOf } from '@/frame/data/graphql';
import { LIMIT_COUNT } from '@/frame/env';

export const generalPostListItemWithDataFragment = graphql(`
  fragment GeneralPostListItemWithDataFragment on Post {
    id
    title
    contents
    images {
      url
    }
    likeCount
    replyCount
    viewCount
    writer {
      id
      isDeleted
      nickname
    }
    createdAt
    isNotice
    thumbnailImageUrl
  }
`);

export const getFilteredPostListFragment = graphql(
  `
    fragment GetFilteredPostListFragment on Post {
      id
      writer {
        id
        isBlocked
      }
      status
      ...GeneralPostListItemWithDataFragment
    }
  `,
  [generalPostListItemWithDataFragment],
);

/**
 * The posts that may be seen, in their order. Filter at every draw: lists keep the others, which come back with
 * an unblocking or a deletion that failed.
 */
export function getFilteredPostList({
  data,
}: {
  data: readonly FragmentOf<typeof getFilteredPostListFragment>[];
}) {
  return readFragment(getFilteredPostListFragment, data).filter(
    ({ writer, status }) => !writer.isBlocked && status === 'ACTIVE',
  );
}

export const getPostListQuery = graphql(
  `
    query GetPostList($data: GetPostListInput!) {
      getPostList(data: $data) {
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

/** Under these stand all loaded pages of a board, or of one of its categories. */
export const postListVariables = ({
  isPublic,
  categoryId = null,
}: {
  isPublic: boolean;
  categoryId?: number | null;
}) =>
  ({ data: { categoryId, limit: LIMIT_COUNT, cursor: null, isPublic } }) satisfies VariablesOf<
    typeof getPostListQuery
  >;

/*
 * Checks how changePostList moves one post between cached lists. Two categories are queried
 * through a test client, so their lists lie in its cache, while a third is left unqueried. The
 * same post is then taken out of the first list and offered to the other two, and the cache is
 * read back without the network.
 */
import { createTestClient } from '@/frame/testing/test-client';

import { getPostListQuery, postListVariables } from '../records/post-list';

import { changePostList } from './post-lists';

const post = (id: number) => ({
  id,
  title: `글 ${id}`,
  contents: '내용',
  images: [],
  likeCount: 0,
  replyCount: 0,
  viewCount: 0,
  writer: { id: 1, isBlocked: false, isDeleted: false, nickname: null },
  createdAt: '2026-01-01T00:00:00.000Z',
  isNotice: false,
  thumbnailImageUrl: null,
  status: 'ACTIVE' as const,
});

test('a post that changes its category moves between the lists that were loaded, and makes none', async () => {
  const lists: Record<number, number[]> = { 1: [5, 6], 2: [7] };
  const { client } = createTestClient({
    getPostList: ({ data }: { data: { categoryId: number } }) => ({
      postList: (lists[data.categoryId] ?? []).map(post),
      pageInfo: { endCursor: 'next', hasNextPage: true },
    }),
  });
  const request = (categoryId: number) => ({
    query: getPostListQuery,
    variables: postListVariables({ isPublic: false, categoryId }),
  });
  const { data } = await client.query(request(1));
  await client.query(request(2));
  // The post as the cache gave it, so it has the shape that changePostList writes back.
  const moved = data?.getPostList.postList[0];
  if (!moved) throw new Error('The list is empty');

  changePostList(client.cache, { isPublic: false, categoryId: 1 }, 5);
  changePostList(client.cache, { isPublic: false, categoryId: 2 }, 5, moved);
  // Category 3 was not queried: there is nothing to update, and the later read yields undefined
  // instead of a new list holding just post 5.
  changePostList(client.cache, { isPublic: false, categoryId: 3 }, 5, moved);
  const shown = (categoryId: number) =>
    client.readQuery(request(categoryId))?.getPostList.postList.map(({ id }) => id);
  expect([shown(1), shown(2), shown(3)]).toEqual([[6], [5, 7], undefined]);
});

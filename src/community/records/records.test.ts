import { graphql } from '@/frame/data/graphql';
import { createTestClient } from '@/frame/testing/test-client';

import { getNickname } from './nickname';
import { getFilteredPostList, getPostListQuery, postListVariables } from './post-list';

const post = (id: number, isBlocked = false, status: 'ACTIVE' | 'DELETED_BY_ADMIN' = 'ACTIVE') => ({
  id,
  title: `글 ${id}`,
  contents: '내용',
  images: [{ url: 'a' }, { url: 'b' }],
  likeCount: 0,
  replyCount: 0,
  viewCount: 0,
  writer: { id: 100 + id, isBlocked, isDeleted: false, nickname: null },
  createdAt: '2026-01-01T00:00:00.000Z',
  isNotice: false,
  thumbnailImageUrl: null,
  status,
});

test.each([
  [{ isDeleted: true, nickname: '곰' }, '탈퇴한 유저'],
  [{ isDeleted: false, nickname: null }, '익명의 유저'],
  [{ isDeleted: false, nickname: '곰' }, '곰'],
])('a writer %o is called %s', (writer, name) => expect(getNickname(writer)).toBe(name));

test('lists leave out deleted posts and those of blocked writers, and learn at once of a change', async () => {
  const pageInfo = { endCursor: null, hasNextPage: false };
  const postList = [post(1), post(2, true), post(3, false, 'DELETED_BY_ADMIN')];
  const { client } = createTestClient({ getPostList: { postList, pageInfo } });
  const request = { query: getPostListQuery, variables: postListVariables({ isPublic: false }) };
  await client.query(request);
  const shown = () =>
    getFilteredPostList({ data: client.readQuery(request)?.getPostList.postList ?? [] }).map(({ id }) => id);
  expect(shown()).toEqual([1]);
  client.cache.modify({ id: 'User:102', fields: { isBlocked: () => false } });
  expect(shown()).toEqual([1, 2]);
});

test('a list that loads no captions takes none away', async () => {
  const getPost = {
    ...post(1),
    images: [
      { url: 'a', caption: '바다' },
      { url: 'b', caption: '산' },
    ],
  };
  const { client } = createTestClient({ getPost });
  const detail = {
    query: graphql(`
      query Captions {
        getPost(postId: 1) {
          id
          images {
            url
            caption
          }
        }
      }
    `),
  };
  await client.query(detail);
  client.writeFragment({
    id: 'Post:1',
    fragment: graphql(`
      fragment Pictures on Post {
        images {
          url
        }
      }
    `),
    data: { images: [{ url: 'b' }] },
  });
  expect(client.readQuery(detail)?.getPost?.images).toMatchObject([{ url: 'b', caption: '산' }]);
});

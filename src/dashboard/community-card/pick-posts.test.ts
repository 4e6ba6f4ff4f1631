/*
 * Checks which posts the community card picks, and in which order, when the hot and recent lists
 * overlap or hold posts that must not be seen.
 */
import { pickPosts, type Post } from './documents';

/**
 * Passes the filter as it stands, so each case names just the fields that matter to it.
 */
const post = (id: number, fields: Partial<Post> = {}): Post => ({
  id,
  title: '',
  contents: '',
  likeCount: 0,
  replyCount: 0,
  viewCount: 0,
  status: 'ACTIVE',
  writer: { id: 1, isBlocked: false },
  ...fields,
});
const blocked = { writer: { id: 2, isBlocked: true } };

test.each([
  ['a hot post once', [post(1), post(2)], [post(2), post(3), post(4)], [1, 2, 3]],
  [
    'nothing of blocked writers',
    [post(1), post(2, blocked), post(3)],
    [post(1), post(2, blocked), post(4)],
    [1, 3, 4],
  ],
  [
    'nothing deleted',
    [post(1, { status: 'DELETED_BY_ADMIN' })],
    [post(2, { status: 'DELETED_BY_USER' })],
    [],
  ],
])('the card shows %s', (_, getHotPostList, postList, ids) => {
  expect(pickPosts({ getHotPostList, getPostList: { postList } }).map(({ id }) => id)).toEqual(ids);
});

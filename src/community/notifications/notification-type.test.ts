import { type NotificationType, screensOf } from './notification-type';

const post = { pathname: '/community/posts/[id]', params: { id: '7' } };
const reply = { pathname: '/community/replies/[id]', params: { id: '9' } };

test.each<[NotificationType, string | null, unknown[]]>([
  ['POST_TO_REPLY', 'ACTIVE', [post, reply]],
  ['REREPLY_TO_REREPLY', 'ACTIVE', [post, reply]],
  ['POST_TO_REREPLY', 'DELETED_BY_USER', [post]],
  ['POST_TO_REPLY', null, []],
  ['DELETE_REPLY', 'ACTIVE', [post]],
  ['DELETE_REPLY', 'DELETED_BY_ADMIN', [post]],
  ['DELETE_POST', null, ['/community']],
  ['SUSPENSION', 'ACTIVE', []],
  ['HOT', 'ACTIVE', []],
])('%s about a post that is %s', (type, status, screens) => {
  expect(screensOf({ type, post: status ? { id: 7, status } : null, reply: { id: 9 } })).toEqual(screens);
});

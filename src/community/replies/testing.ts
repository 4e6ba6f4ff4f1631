const me = { id: 7, isDeleted: false, nickname: '나', userType: 1, isBlocked: false };
const post = { id: 3, title: '글', writer: { id: 8 }, communityGroup: { id: 2 } };

/** A reply as the back-end answers it, for tests. */
export const testReply = (id: number, changes: object = {}) => ({
  id,
  status: 'ACTIVE' as const,
  contents: `댓글 ${id}`,
  createdAt: '2026-01-01T00:00:00.000Z',
  isLike: false,
  likeCount: 0,
  reReplyCount: 0,
  reReplies: [],
  parentReplyId: null,
  post,
  writer: me,
  ...changes,
});

import type { introspection } from '@/frame/data/graphql-env';

export type NotificationType = introspection['types']['NotificationType']['enumValues'];

const labels: Partial<Record<NotificationType, string>> = {
  POST_TO_REPLY: '내 게시글에 댓글이 등록됐어요.',
  POST_TO_REREPLY: '내 게시글에 대댓글이 등록됐어요.',
  REPLY_TO_REREPLY: '내 댓글에 대댓글이 등록됐어요.',
  REREPLY_TO_REREPLY: '내 대댓글에 대댓글이 등록됐어요.',
  SUSPENSION: '활동정지',
  DELETE_POST: '게시글 삭제',
  DELETE_REPLY: '댓글 삭제',
};

export const getNotificationLabel = (type: NotificationType) => labels[type];

interface Notification {
  type: NotificationType;
  post: { id: number; status: string } | null;
  reply: { id: number } | null;
}

/** The screens that a notification leads to, one upon the other. */
export function screensOf({ type, post, reply }: Notification) {
  const postScreens = post
    ? [{ pathname: '/community/posts/[id]' as const, params: { id: String(post.id) } }]
    : [];
  switch (type) {
    case 'POST_TO_REPLY':
    case 'POST_TO_REREPLY':
    case 'REPLY_TO_REREPLY':
    case 'REREPLY_TO_REREPLY':
      if (post?.status !== 'ACTIVE' || !reply) return postScreens;
      return [
        ...postScreens,
        { pathname: '/community/replies/[id]' as const, params: { id: String(reply.id) } },
      ];
    case 'DELETE_REPLY':
      return postScreens;
    case 'DELETE_POST':
      return ['/community' as const];
    default:
      return [];
  }
}

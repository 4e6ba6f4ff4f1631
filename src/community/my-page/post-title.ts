interface AnsweredPost {
  title: string;
  isBlocked: boolean;
  status: string;
}

/** What stands for the post under one's own reply to it. */
export function getPostTitle({ title, isBlocked, status }: AnsweredPost) {
  if (status !== 'ACTIVE') return '삭제된 게시글이에요.';
  return isBlocked ? '차단한 유저의 게시글이에요.' : title;
}

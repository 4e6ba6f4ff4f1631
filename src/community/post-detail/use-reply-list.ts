import { useCursorList } from '@/frame/data/use-cursor-list';

import { getReplyListQuery, replyListVariables } from '../records/reply';

/** The replies to a post. A deleted one stays while others have answered it. */
export const useReplyList = (postId: number) =>
  useCursorList(getReplyListQuery, {
    field: 'getReplyList',
    list: 'reply',
    variables: replyListVariables(postId),
    filter: (replies) =>
      replies.filter(({ status, reReplyCount }) => status === 'ACTIVE' || reReplyCount > 0),
  });

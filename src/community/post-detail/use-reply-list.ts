import type { VariablesOf } from '@/frame/data/graphql';
import { usePagedQuery } from '@/frame/data/use-paged-query';

import { getReplyListQuery, replyListVariables } from '../records/reply';

/** The replies to a post. A deleted one stays while others have answered it. */
export function useReplyList(postId: number) {
  const variables = replyListVariables(postId);
  return usePagedQuery(
    getReplyListQuery,
    { variables },
    {
      next: ({ getReplyList: { pageInfo } }): VariablesOf<typeof getReplyListQuery> | undefined =>
        pageInfo.hasNextPage ? { data: { ...variables.data, cursor: pageInfo.endCursor } } : undefined,
      append: (loaded, { getReplyList }) => ({
        getReplyList: { ...getReplyList, reply: [...loaded.getReplyList.reply, ...getReplyList.reply] },
      }),
      rows: ({ getReplyList }) =>
        getReplyList.reply.filter(({ status, reReplyCount }) => status === 'ACTIVE' || reReplyCount > 0),
    },
  );
}

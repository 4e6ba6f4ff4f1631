import type { useQuery } from '@apollo/client/react';

import { graphql, type ResultOf, type VariablesOf } from '@/frame/data/graphql';
import { usePagedQuery } from '@/frame/data/use-paged-query';
import { LIMIT_COUNT } from '@/frame/env';

export const sentLetterListItemFragment = graphql(`
  fragment SentLetterListItemFragment on Letter {
    id
    content
    toName
    createdAt
    status
    toMailbox {
      id
      profileImageUrl
    }
  }
`);

export const getSentLetterListQuery = graphql(
  `
    query GetSentLetterList($data: GetSentLetterListInput!) {
      getSentLetterList(dataV2: $data) {
        pageInfo {
          endCursor
          hasNextPage
          hasPrevPage
          startCursor
        }
        letterList {
          id
          isDeletedBySender
          ...SentLetterListItemFragment
        }
      }
    }
  `,
  [sentLetterListItemFragment],
);

type Data = ResultOf<typeof getSentLetterListQuery>;
type Variables = VariablesOf<typeof getSentLetterListQuery>;

interface SentLetters extends Pick<useQuery.Options<Data, Variables>, 'fetchPolicy'> {
  /** Only the letters to this mailbox. Null and nothing ask for the same, but the cache keeps two lists. */
  toMailboxId?: number | null;
}

/** Under these stand all loaded pages. */
export const sentLetterListVariables = ({ toMailboxId }: SentLetters = {}): Variables => ({
  data: { limit: LIMIT_COUNT, ...(toMailboxId !== undefined && { toMailboxId }) },
});

/** The letters that the user has sent, without those that the user has deleted. */
export function useSentLetterList({ toMailboxId, ...options }: SentLetters = {}) {
  const variables = sentLetterListVariables({ toMailboxId });
  return usePagedQuery(
    getSentLetterListQuery,
    { ...options, variables },
    {
      next: ({ getSentLetterList: { pageInfo } }) =>
        pageInfo.hasNextPage ? { data: { ...variables.data, cursor: pageInfo.endCursor } } : undefined,
      append: (loaded, page) => ({
        getSentLetterList: {
          ...page.getSentLetterList,
          letterList: [...loaded.getSentLetterList.letterList, ...page.getSentLetterList.letterList],
        },
      }),
      rows: ({ getSentLetterList }) =>
        getSentLetterList.letterList.filter((letter) => !letter.isDeletedBySender),
    },
  );
}

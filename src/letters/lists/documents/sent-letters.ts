import type { useQuery } from '@apollo/client/react';

import { graphql } from '@/frame/data/graphql';
import { useCursorList } from '@/frame/data/use-cursor-list';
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

interface SentLetters extends Pick<useQuery.Options, 'fetchPolicy'> {
  /** Only the letters to this mailbox. Null and nothing ask for the same, but the cache keeps two lists. */
  toMailboxId?: number | null;
}

/** The letters that the user has sent, without those that the user has deleted. */
export const useSentLetterList = ({ toMailboxId, ...options }: SentLetters = {}) =>
  useCursorList(getSentLetterListQuery, {
    ...options,
    field: 'getSentLetterList',
    list: 'letterList',
    variables: { data: { limit: LIMIT_COUNT, ...(toMailboxId !== undefined && { toMailboxId }) } },
    filter: (letters) => letters.filter((letter) => !letter.isDeletedBySender),
  });

/*
 * Defines the query for the letters between the user and one partner, the fields that a row draws,
 * and the hook that pages through them. The hook leaves out what the user has deleted, judged by
 * the flag of the user's side, so a flag set in the cache hides a row at once.
 */
import type { useQuery } from '@apollo/client/react';

import { graphql } from '@/frame/data/graphql';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { LIMIT_COUNT } from '@/frame/env';

export const conversationLetterListItemFragment = graphql(`
  fragment ConversationLetterListItemFragment on Letter {
    id
    content
    fromName
    scheduledArrivalAt
    status
    fromMailbox {
      id
      secureId
      profileImageUrl
    }
  }
`);

/**
 * The flags and the author's id stand outside the fragment because the filter reads them unopened.
 * With partner 12, a letter from mailbox 12 goes by isDeletedByReceiver, and any other by
 * isDeletedBySender.
 */
export const getLetterConversationListQuery = graphql(
  `
    query GetLetterConversationList($data: GetLetterConversationListInput!) {
      getLetterConversationList(data: $data) {
        partnerMailbox {
          id
          name
        }
        pageInfo {
          endCursor
          hasNextPage
          hasPrevPage
          startCursor
        }
        letterList {
          id
          isDeletedBySender
          isDeletedByReceiver
          fromMailbox {
            id
          }
          ...ConversationLetterListItemFragment
        }
      }
    }
  `,
  [conversationLetterListItemFragment],
);

/** What the user and one partner have written to each other, without what the user has deleted. */
export const useConversationLetterList = (
  partnerMailboxId: number,
  options?: Pick<useQuery.Options, 'fetchPolicy'>,
) =>
  useCursorList(getLetterConversationListQuery, {
    ...options,
    field: 'getLetterConversationList',
    list: 'letterList',
    variables: { data: { partnerMailboxId, limit: LIMIT_COUNT } },
    // Each side has a flag of its own.
    filter: (letters) =>
      letters.filter(({ fromMailbox, isDeletedByReceiver, isDeletedBySender }) =>
        fromMailbox.id === partnerMailboxId ? !isDeletedByReceiver : !isDeletedBySender,
      ),
  });

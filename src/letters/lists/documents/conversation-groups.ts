/*
 * Defines the query for the user's conversations and the fields that a row draws, and the hook
 * that pages through them. Deleting a conversation sets its last letter to null in the cache, and
 * the hook's filter then drops it without a new request.
 */
import { graphql } from '@/frame/data/graphql';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { LIMIT_COUNT } from '@/frame/env';

export const conversationLetterListItemFragment = graphql(`
  fragment ConversationLetterListItemFragment on LetterConversationGroup {
    partnerMailbox {
      id
      name
      secureId
      profileImageUrl
    }
    lastLetter {
      id
      content
      scheduledArrivalAt
      openedAt
    }
    totalLetterCount
  }
`);

/**
 * `lastLetter` is selected here as well as in the fragment: the fragment's fields are masked until
 * readFragment opens them, and the filter below needs this one.
 */
export const getLetterConversationGroupListQuery = graphql(
  `
    query GetLetterConversationGroupList($data: GetLetterConversationGroupListInput!) {
      getLetterConversationGroupList(data: $data) {
        conversationGroupList {
          partnerMailbox {
            id
          }
          lastLetter {
            id
          }
          ...ConversationLetterListItemFragment
        }
        pageInfo {
          endCursor
          hasNextPage
          hasPrevPage
          startCursor
        }
      }
    }
  `,
  [conversationLetterListItemFragment],
);

/** The conversations, one for each partner. One whose letters are being deleted has no last letter. */
export const useConversationGroupList = () =>
  useCursorList(getLetterConversationGroupListQuery, {
    field: 'getLetterConversationGroupList',
    list: 'conversationGroupList',
    variables: { data: { limit: LIMIT_COUNT } },
    // Undo takes the null away again, and the conversation reappears.
    filter: (groups) => groups.filter(({ lastLetter }) => lastLetter !== null),
  });

import type { useQuery } from '@apollo/client/react';

import { graphql, type ResultOf, type VariablesOf } from '@/frame/data/graphql';
import { usePagedQuery } from '@/frame/data/use-paged-query';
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

type Data = ResultOf<typeof getLetterConversationListQuery>;
type Variables = VariablesOf<typeof getLetterConversationListQuery>;

/** Under these stand all loaded pages. */
export const conversationLetterListVariables = (partnerMailboxId: number) =>
  ({ data: { partnerMailboxId, limit: LIMIT_COUNT } }) satisfies Variables;

/** The letters that the user hasn't deleted: each side has a flag of its own. */
export const getVisibleLetters = ({ getLetterConversationList }: Data, partnerMailboxId: number) =>
  getLetterConversationList.letterList.filter((letter) =>
    letter.fromMailbox.id === partnerMailboxId ? !letter.isDeletedByReceiver : !letter.isDeletedBySender,
  );

/** What the user and one partner have written to each other. */
export function useConversationLetterList(
  partnerMailboxId: number,
  options?: Pick<useQuery.Options<Data, Variables>, 'fetchPolicy'>,
) {
  const variables = conversationLetterListVariables(partnerMailboxId);
  return usePagedQuery(
    getLetterConversationListQuery,
    { ...options, variables },
    {
      next: ({ getLetterConversationList: { pageInfo } }) =>
        pageInfo.hasNextPage ? { data: { ...variables.data, cursor: pageInfo.endCursor } } : undefined,
      append: (loaded, page) => ({
        getLetterConversationList: {
          ...page.getLetterConversationList,
          letterList: [
            ...loaded.getLetterConversationList.letterList,
            ...page.getLetterConversationList.letterList,
          ],
        },
      }),
      rows: (data) => getVisibleLetters(data, partnerMailboxId),
    },
  );
}

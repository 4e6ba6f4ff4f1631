import { graphql, type VariablesOf } from '@/frame/data/graphql';
import { usePagedQuery } from '@/frame/data/use-paged-query';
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

/** Under these stand all loaded pages. */
export const conversationGroupListVariables = {
  data: { limit: LIMIT_COUNT },
} satisfies VariablesOf<typeof getLetterConversationGroupListQuery>;

/** The conversations, one for each partner. One whose letters are being deleted has no last letter. */
export const useConversationGroupList = () =>
  usePagedQuery(
    getLetterConversationGroupListQuery,
    { variables: conversationGroupListVariables },
    {
      next: ({ getLetterConversationGroupList: { pageInfo } }) =>
        pageInfo.hasNextPage
          ? { data: { ...conversationGroupListVariables.data, cursor: pageInfo.endCursor } }
          : undefined,
      append: (loaded, page) => ({
        getLetterConversationGroupList: {
          ...page.getLetterConversationGroupList,
          conversationGroupList: [
            ...loaded.getLetterConversationGroupList.conversationGroupList,
            ...page.getLetterConversationGroupList.conversationGroupList,
          ],
        },
      }),
      rows: ({ getLetterConversationGroupList }) =>
        getLetterConversationGroupList.conversationGroupList.filter(({ lastLetter }) => lastLetter !== null),
    },
  );

import type { useQuery } from '@apollo/client/react';

import { graphql, type ResultOf, type VariablesOf } from '@/frame/data/graphql';
import { usePagedQuery } from '@/frame/data/use-paged-query';
import { LIMIT_COUNT } from '@/frame/env';

export const receivedLetterListItemFragment = graphql(`
  fragment ReceivedLetterListItemFragment on Letter {
    id
    content
    fromName
    arrivedAt
    openedAt
    status
    fromMailbox {
      id
      secureId
      profileImageUrl
    }
  }
`);

export const getReceivedLetterListQuery = graphql(
  `
    query GetReceivedLetterList($data: GetReceivedLetterListInput!) {
      getReceivedLetterList(dataV2: $data) {
        pageInfo {
          endCursor
          hasNextPage
          hasPrevPage
          startCursor
        }
        letterList {
          id
          isDeletedByReceiver
          ...ReceivedLetterListItemFragment
        }
      }
    }
  `,
  [receivedLetterListItemFragment],
);

type Data = ResultOf<typeof getReceivedLetterListQuery>;
type Variables = VariablesOf<typeof getReceivedLetterListQuery>;

/** Under these stand all loaded pages. */
export const receivedLetterListVariables = {
  data: { limit: LIMIT_COUNT, statusList: ['ARRIVED', 'OPENED'] },
} satisfies Variables;

/** The letters that have arrived, without those that the user has deleted. */
export const useReceivedLetterList = (options?: Pick<useQuery.Options<Data, Variables>, 'fetchPolicy'>) =>
  usePagedQuery(
    getReceivedLetterListQuery,
    { ...options, variables: receivedLetterListVariables },
    {
      next: ({ getReceivedLetterList: { pageInfo } }) =>
        pageInfo.hasNextPage
          ? { data: { ...receivedLetterListVariables.data, cursor: pageInfo.endCursor } }
          : undefined,
      append: (loaded, page) => ({
        getReceivedLetterList: {
          ...page.getReceivedLetterList,
          letterList: [...loaded.getReceivedLetterList.letterList, ...page.getReceivedLetterList.letterList],
        },
      }),
      rows: ({ getReceivedLetterList }) =>
        getReceivedLetterList.letterList.filter((letter) => !letter.isDeletedByReceiver),
    },
  );

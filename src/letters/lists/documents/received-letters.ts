/*
 * Defines the query for the user's received letters, the fields that a row draws, and the hook
 * that pages through them. The hook asks only for letters with the status ARRIVED or OPENED, and
 * hides those flagged as deleted by the receiver.
 */
import type { useQuery } from '@apollo/client/react';

import { graphql } from '@/frame/data/graphql';
import { useCursorList } from '@/frame/data/use-cursor-list';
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

/**
 * `isDeletedByReceiver` is selected beside the fragment, since the filter can't see masked fields.
 */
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

/** The letters that have arrived, without those that the user has deleted. */
export const useReceivedLetterList = (options?: Pick<useQuery.Options, 'fetchPolicy'>) =>
  useCursorList(getReceivedLetterListQuery, {
    ...options,
    field: 'getReceivedLetterList',
    list: 'letterList',
    variables: { data: { limit: LIMIT_COUNT, statusList: ['ARRIVED', 'OPENED'] } },
    // Runs on cached data, so a pending deletion takes its letter out of the rows before the
    // server hears of it.
    filter: (letters) => letters.filter((letter) => !letter.isDeletedByReceiver),
  });

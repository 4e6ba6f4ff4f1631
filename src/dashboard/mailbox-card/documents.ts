/*
 * Defines the query behind the mailbox card and the type of its result. It asks for at most one
 * letter on its way and one that has arrived.
 */
import { graphql, type ResultOf } from '@/frame/data/graphql';

const shippingFragment = graphql(`
  fragment ShippingFragment on Letter @_unmask {
    id
    scheduledArrivalAt
  }
`);

const useIsArrivedVisibleFragment = graphql(`
  fragment UseIsArrivedVisibleFragment on LetterList @_unmask {
    letterList {
      id
      status
      isDeletedByReceiver
    }
  }
`);

/**
 * The same field is asked for twice with different arguments, which GraphQL allows only under
 * separate aliases.
 */
export const getReceivedLetterListForDashboardQuery = graphql(
  `
    query GetReceivedLetterListForDashboard {
      receivedShippingLetterList: getReceivedLetterList(dataV2: { limit: 1, statusList: [SHIPPING] }) {
        letterList {
          id
          ...ShippingFragment
        }
      }
      receivedArrivedLetterList: getReceivedLetterList(dataV2: { limit: 1, statusList: [ARRIVED] }) {
        ...UseIsArrivedVisibleFragment
      }
    }
  `,
  [shippingFragment, useIsArrivedVisibleFragment],
);

export type ReceivedLetters = ResultOf<typeof getReceivedLetterListForDashboardQuery>;

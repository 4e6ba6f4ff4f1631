/*
 * Loads the selected letter together with the user's mailbox and the letter's neighbours, and
 * marks a received letter as opened. The id comes from the reader store and the list from the
 * route, so choosing a neighbour changes the variables and brings a new answer. Every answer is
 * checked for a received letter that is still unopened, and such a letter sets off the mutation.
 */
import { useMutation } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';

import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';

import { backLetterPaperFragment } from '../papers/read/back-letter-paper';
import { frontLetterPaperFragment } from '../papers/read/front-letter-paper';

import { footerReplyButtonFragment } from './footer-reply-button';
import { headerFragment } from './header';
import { navigateButtonsFragment } from './navigate-buttons';
import type { ReaderRoute } from './reader-route';
import { useSelectedLetterId } from './reader-store';

const getReadLetterDataQuery = graphql(
  `
    query GetReadLetterData($id: Int!, $data: GetLetterSiblingIdsInput!) {
      getLetterById(id: $id) {
        id
        toMailbox {
          id
        }
        openedAt
        ...HeaderFragment
        ...FrontLetterPaperFragment
        ...BackLetterPaperFragment
        ...FooterReplyButtonFragment
      }
      getMyMailbox {
        id
      }
      getLetterSiblingIds(data: $data) {
        ...NavigateButtonsFragment
      }
    }
  `,
  [
    headerFragment,
    frontLetterPaperFragment,
    backLetterPaperFragment,
    footerReplyButtonFragment,
    navigateButtonsFragment,
  ],
);

/**
 * It asks for the id and openedAt back, so that Apollo's cache can update the letter on the
 * screen.
 */
const openLetterMutation = graphql(`
  mutation OpenLetter($letterId: Int!) {
    openLetter(letterId: $letterId) {
      id
      status
      openedAt
    }
  }
`);

const siblingTypes = { received: 'RECEIVED', sent: 'SENT', conversation: 'CONVERSATION' } as const;

/** The letter that is being read, with its neighbours. One that the user has received counts as opened from now on. */
export function useReadLetter({ letterType, partnerMailboxId }: ReaderRoute) {
  const id = useSelectedLetterId();
  const { data, loading, refetch } = useCustomQuery(getReadLetterDataQuery, {
    variables: {
      id,
      data: {
        letterId: id,
        type: siblingTypes[letterType],
        ...(partnerMailboxId !== undefined && { partnerMailboxId }),
      },
    },
  });
  const letter = data?.getLetterById;
  // False as long as there is no data, so nothing is marked as opened before the receiver is
  // known.
  const isReceived = letter !== undefined && letter.toMailbox.id === data?.getMyMailbox.id;
  const isUnopened = isReceived && letter.openedAt === null;

  const [openLetter] = useMutation(openLetterMutation);
  // The network's answer can find it still unopened while the first request is on its way.
  const openingId = useRef<number>(null);
  // An effect event sees the latest openLetter without being a dependency, so a new function
  // doesn't run the effect again.
  const open = useEffectEvent((letterId: number) => {
    if (openingId.current === letterId) return;
    openingId.current = letterId;
    openLetter({ variables: { letterId } })
      // The next answer that finds it unopened tries again.
      .catch(() => undefined)
      .finally(() => {
        // Only the letter's own request may clear the mark. If letter 5's request ends after the
        // reader has moved on to 8, the mark for 8 must stay, or 8 could be sent twice.
        if (openingId.current === letterId) openingId.current = null;
      });
  });
  // data is a dependency for the sake of retries: after a failure isUnopened is still true, and
  // only a new answer runs the effect again.
  useEffect(() => {
    if (isUnopened) open(id);
  }, [data, id, isUnopened]);

  return { data, letter, loading, refetch, isReceived, isUnopened };
}

/*
 * Builds the addresses of the letter and mailbox screens, so that callers needn't know their
 * paths.
 */
import type { Href } from 'expo-router';

import type { LetterType } from './letter';

interface OpenedLetter {
  letterId: number;
  /** The list in which its neighbours are looked for. */
  letterType: LetterType;
  partnerMailboxId?: number | undefined;
}

/**
 * The parameters carry the names that useReaderRoute reads; a missing partner leaves its key out
 * altogether.
 */
export const letterHref = ({ letterId, letterType, partnerMailboxId }: OpenedLetter): Href => ({
  pathname: '/letter/[letterId]/[letterType]',
  params: { letterId, letterType, ...(partnerMailboxId !== undefined && { partnerMailboxId }) },
});

export const mailboxHref = (secureId: string): Href => ({
  pathname: '/mailbox/[secureId]',
  params: { secureId },
});

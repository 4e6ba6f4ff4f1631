import type { ApolloClient } from '@apollo/client';
import type { z } from 'zod';

import { graphql } from '@/frame/data/graphql';
import { refetchShown } from '@/frame/data/refetch-shown';
import { uploadForNewRecord } from '@/frame/upload/upload-image';

import { getLetterConversationGroupListQuery } from '../../lists/documents/conversation-groups';
import { getLetterConversationListQuery } from '../../lists/documents/conversation-letters';
import { getSentLetterListQuery } from '../../lists/documents/sent-letters';
import { NAME_MAX_LENGTH } from '../../records/letter';
import type { editModeFormSchema } from '../form/edit-mode-form';
import type { useMailboxDataContext } from '../mailbox-data';

export const createLetterMutation = graphql(`
  mutation CreateLetter($data: CreateLetterInput!) {
    createLetter(data: $data) {
      id
      createdAt
      toMailbox {
        id
        registeredLettersCount
        writtenLettersCount
        rank
      }
    }
  }
`);

type CheckedLetter = z.output<typeof editModeFormSchema>;
type Mailboxes = ReturnType<typeof useMailboxDataContext>;

// A browser lets one character too many through while a syllable is being composed.
const nameOf = (written: string, mailbox: { name: string }) =>
  written.slice(0, NAME_MAX_LENGTH) || mailbox.name;

/** Uploads the letter's photo, if there is one, and makes what the back-end wants to know of the letter. */
export async function toLetterInput(
  client: ApolloClient,
  { content, to, from, frontLetterPaperId, backLetterPaper: back }: CheckedLetter,
  { myMailboxData, othersMailboxData }: Mailboxes,
) {
  return {
    content,
    fromMailboxId: myMailboxData.id,
    fromName: nameOf(from, myMailboxData),
    toMailboxId: othersMailboxData.id,
    toName: nameOf(to, othersMailboxData),
    letterFrontPaperId: frontLetterPaperId,
    letterBackPaperId: back.type === 'preset' ? back.id : null,
    backImageUrl: back.type === 'custom' ? await uploadForNewRecord(client, back.uri) : null,
  };
}

/** Loads the open lists anew in which a sent letter stands. */
export const refetchLetterLists = (client: ApolloClient) =>
  refetchShown(client, [
    getSentLetterListQuery,
    getLetterConversationGroupListQuery,
    getLetterConversationListQuery,
  ]);

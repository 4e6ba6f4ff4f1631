/*
 * Hands the two mailboxes of a letter, the writer's and the receiver's, to the editor. The
 * provider takes them as masked fragments and unwraps them, so readers see plain ids and names.
 * Reading them needs the provider above.
 */
import type { ReactNode } from 'react';

import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';

export const myMailboxDataFragment = graphql(`
  fragment MyMailboxDataFragment on Mailbox {
    id
    name
  }
`);

/**
 * Asks for the same fields as the writer's fragment, but under its own name and type, so the two
 * mailboxes can't be swapped unnoticed when they are passed on.
 */
export const othersMailboxDataFragment = graphql(`
  fragment OthersMailboxDataFragment on Mailbox {
    id
    name
  }
`);

interface MailboxData {
  myMailboxData: ResultOf<typeof myMailboxDataFragment>;
  othersMailboxData: ResultOf<typeof othersMailboxDataFragment>;
}

const [MailboxDataContext, useMailboxDataContext] = createProvidedContext<MailboxData>(
  'Missing MailboxDataContextProvider',
);
export { useMailboxDataContext };

interface MailboxDataProviderProps {
  myMailboxData: FragmentOf<typeof myMailboxDataFragment>;
  othersMailboxData: FragmentOf<typeof othersMailboxDataFragment>;
  children: ReactNode;
}

/** Whose letter it is, and whom it is for. */
export function MailboxDataProvider({
  myMailboxData,
  othersMailboxData,
  children,
}: MailboxDataProviderProps) {
  return (
    <MailboxDataContext
      value={{
        myMailboxData: readFragment(myMailboxDataFragment, myMailboxData),
        othersMailboxData: readFragment(othersMailboxDataFragment, othersMailboxData),
      }}
    >
      {children}
    </MailboxDataContext>
  );
}

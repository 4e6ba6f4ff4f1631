/*
 * Decides from a remote cut-off date and the account's creation time whether the user counts as
 * new, and shares the answer through a context, so that readers below need neither query nor
 * dates.
 */
import { addHours, parseISO } from 'date-fns';
import { createContext, type PropsWithChildren, use } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

export const getIsNewUserFragment = graphql(`
  fragment GetIsNewUserFragment on Query {
    remoteConfig(key: "calculator_new_design_signup_cutoff_date")
    user {
      id
      createdAt
    }
  }
`);

export const isNewUserContextProviderFragment = graphql(
  `
    fragment IsNewUserContextProviderFragment on Query {
      ...GetIsNewUserFragment
    }
  `,
  [getIsNewUserFragment],
);

/** Whether the account was made after the new design had become everyone's first. */
export function getIsNewUser(data: FragmentOf<typeof getIsNewUserFragment>) {
  const { remoteConfig, user } = readFragment(getIsNewUserFragment, data);
  // A signed-out user or an unset cut-off counts as not new. Further down, a text such as "soon"
  // parses to an invalid date, whose comparisons are false, while an account made exactly at the
  // cut-off is new.
  if (remoteConfig == null || user?.createdAt == null) return false;
  // Without a cut-off that makes sense nothing lies after it.
  return parseISO(user.createdAt) >= addHours(parseISO(remoteConfig), 9);
}

/**
 * Without a provider above, readers get false.
 */
const IsNewUserContext = createContext(false);

interface IsNewUserContextProviderProps extends PropsWithChildren {
  data: FragmentOf<typeof isNewUserContextProviderFragment>;
}

export function IsNewUserContextProvider({ children, data }: IsNewUserContextProviderProps) {
  return (
    <IsNewUserContext value={getIsNewUser(readFragment(isNewUserContextProviderFragment, data))}>
      {children}
    </IsNewUserContext>
  );
}

export const useIsNewUserContext = () => use(IsNewUserContext);

import { NetworkStatus } from '@apollo/client';

import { readFragment } from '../data/graphql';
import { useCustomQuery } from '../data/use-custom-query';

import { useCurrentUserId } from './auth-token-store';
import { currentUserFragment, currentUserQuery } from './current-user-documents';

/** The request for the signed-in user's record, for the layout that must tell "not loaded" from "none". */
export function useCurrentUserRequest() {
  const userId = useCurrentUserId();
  const { data, networkStatus, refetch } = useCustomQuery(currentUserQuery, {
    fetchPolicy: 'cache-first',
    returnPartialData: true,
    // The server never sees it: the cache finds the record of any earlier reply by it.
    variables: { userId },
  });
  const user = readFragment(currentUserFragment, data?.user);
  return {
    // Partial data can be an empty record: one that the cache knows by its id alone.
    user: user?.id === undefined ? undefined : user,
    isUnderWay: networkStatus !== NetworkStatus.ready && networkStatus !== NetworkStatus.error,
    refetch,
  };
}

/** The signed-in user, or nothing while no record is there. */
export const useCurrentUser = () => useCurrentUserRequest().user;

/** Asks the session, not the record: every row of a long list wants to know. */
export const useIsMe = (userId: number | undefined) => useCurrentUserId() === String(userId);

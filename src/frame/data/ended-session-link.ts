import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { NEVER, of, switchMap } from 'rxjs';

import { rememberUser } from '../session/auth-token-store';

/**
 * Keeps back what a change brings for a user who has signed out meanwhile: it would write that data into the emptied
 * cache. Queries end by themselves when the cache is emptied.
 */
export const endedSessionLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  const hasSignedOut = rememberUser();
  return forward(operation).pipe(switchMap((result) => (hasSignedOut() && result.data ? NEVER : of(result))));
});

import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { NEVER, of, switchMap } from 'rxjs';

import { rememberUser } from '../session/auth-token-store';

/**
 * Keeps back what a change brings for a user who has signed out meanwhile: it would write that data into the emptied
 * cache. Queries end by themselves when the cache is emptied.
 * A change with `outlivesSession` in its context is awaited to its end; it must keep out of the cache itself.
 */
export const endedSessionLink = new ApolloLink((operation, forward) => {
  const { outlivesSession } = operation.getContext() as { outlivesSession?: boolean };
  if (operation.operationType !== OperationTypeNode.MUTATION || outlivesSession) return forward(operation);
  const hasSignedOut = rememberUser();
  return forward(operation).pipe(switchMap((result) => (hasSignedOut() && result.data ? NEVER : of(result))));
});

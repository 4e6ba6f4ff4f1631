import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { NEVER, of, switchMap } from 'rxjs';

import { useAuthTokenStore } from '../session/auth-token-store';

/**
 * Keeps back what a change brings for a user who has signed out meanwhile: it would write his data into the emptied
 * cache. Queries end by themselves when the cache is emptied.
 */
export const endedSessionLink = new ApolloLink((operation, forward) => {
  const { currentUserId } = useAuthTokenStore.getState();
  if (operation.operationType !== OperationTypeNode.MUTATION || currentUserId === null) {
    return forward(operation);
  }
  return forward(operation).pipe(
    switchMap((result) => {
      const isOver = useAuthTokenStore.getState().currentUserId !== currentUserId;
      return isOver && result.data ? NEVER : of(result);
    }),
  );
});

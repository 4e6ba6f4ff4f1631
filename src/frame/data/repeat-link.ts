import { ApolloLink } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { Kind } from 'graphql';
import { tap } from 'rxjs';

import { randomUuid } from '@/device/random-uuid';

import { useAuthTokenStore } from '../session/auth-token-store';

/** Keys of changes that may have been made, though no answer came. */
const keysInDoubt = new Map<string, string>();

const fieldOf = ({ query }: ApolloLink.Operation) => {
  const [operation] = query.definitions;
  const [field] = operation?.kind === Kind.OPERATION_DEFINITION ? operation.selectionSet.selections : [];
  return field?.kind === Kind.FIELD ? field.name.value : '';
};

/**
 * Gives each change that makes a record a key, and the same key when it is sent again after silence or a broken
 * connection: the server then answers what it has made already. What is switched on and off again, `inTurn`, has none:
 * the same may be wanted once more.
 */
export const repeatLink = new ApolloLink((operation, forward) => {
  const field = fieldOf(operation);
  if (field.startsWith('delete')) {
    // The record in doubt may be the one that goes; the same written again is a new one.
    return forward(operation).pipe(tap(({ data }) => data && keysInDoubt.clear()));
  }
  if (!/^(create|purchase)/.test(field) || 'inTurn' in operation.getContext()) return forward(operation);

  const { currentUserId } = useAuthTokenStore.getState();
  const change = JSON.stringify([currentUserId, print(operation.query), operation.variables]);
  const key = keysInDoubt.get(change) ?? randomUuid();
  // Another one beside it is meant as a second record.
  keysInDoubt.delete(change);
  operation.setContext(({ headers }) => ({ headers: { ...headers, 'idempotency-key': key } }));
  const keep = () => keysInDoubt.set(change, key);
  // A refusal, too, may have come before the server looked for the key.
  return forward(operation).pipe(tap({ next: ({ errors }) => errors && keep(), error: keep }));
});

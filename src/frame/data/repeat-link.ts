import { ApolloLink } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { Kind } from 'graphql';
import { tap } from 'rxjs';

import { randomUuid } from '@/device/random-uuid';

import { useAuthTokenStore } from '../session/auth-token-store';

/** Whoever sends the same much later means another record. */
const DOUBT_MS = 10 * 60 * 1000;

/** Changes that may have been made, though no answer came. */
let doubts: { change: string; key: string; until: number }[] = [];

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
  if ('inTurn' in operation.getContext()) return forward(operation);
  const [, deleted] = /^delete([A-Za-z]+?)(List)?(V2)?$/.exec(field) ?? [];
  if (deleted) {
    // The record in doubt may be the one that goes; the same written again is a new one.
    const forget = () => (doubts = doubts.filter(({ change }) => !change.startsWith(`create${deleted}`)));
    return forward(operation).pipe(tap(({ data }) => data && forget()));
  }
  if (!/^(create|purchase)/.test(field)) return forward(operation);

  const { currentUserId } = useAuthTokenStore.getState();
  const change = `${field} ${JSON.stringify([currentUserId, print(operation.query), operation.variables])}`;
  doubts = doubts.filter(({ until }) => until > Date.now());
  const doubt = doubts.find((earlier) => earlier.change === change);
  // Another one beside it is meant as a second record.
  doubts = doubts.filter((earlier) => earlier !== doubt);
  const key = doubt?.key ?? randomUuid();
  operation.setContext(({ headers }) => ({ headers: { ...headers, 'idempotency-key': key } }));
  const keep = () => doubts.push({ change, key, until: Date.now() + DOUBT_MS });
  // A refusal, too, may have come before the server looked for the key.
  return forward(operation).pipe(tap({ next: ({ errors }) => errors && keep(), error: keep }));
});

import { ApolloLink } from '@apollo/client';
import { finalize, from, NEVER, race, switchMap, timer } from 'rxjs';

import { rememberUser } from '../session/auth-token-store';

/** A silent change must not hold up all that follow it. */
const LONGEST_WAIT_MS = 10_000;

const lastOfTurn = new Map<string, Promise<void>>();

/**
 * Changes with the same `inTurn` in their context are sent one after the other. Sent together they may overtake each
 * other, and the choice made first would stay.
 */
export const turnLink = new ApolloLink((operation, forward) => {
  const { inTurn } = operation.getContext() as { inTurn?: string };
  if (inTurn === undefined) return forward(operation);
  const hasSignedOut = rememberUser();
  const before = lastOfTurn.get(inTurn) ?? Promise.resolve();
  let end = () => {};
  const ended = new Promise<void>((resolve) => (end = resolve));
  lastOfTurn.set(inTurn, ended);
  const finish = () => {
    end();
    if (lastOfTurn.get(inTurn) === ended) lastOfTurn.delete(inTurn);
  };
  return race(from(before), timer(LONGEST_WAIT_MS)).pipe(
    switchMap(() => {
      if (!hasSignedOut()) return forward(operation);
      // It would be sent in the name of whoever is signed in by now.
      finish();
      return NEVER;
    }),
    finalize(finish),
  );
});

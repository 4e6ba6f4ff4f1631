import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { defer, finalize, from, NEVER, retry, switchMap, tap, throwError, timeout, timer } from 'rxjs';

import { randomUuid } from '@/device/random-uuid';

import { rememberUser } from '../session/auth-token-store';

import { askServer } from './ask-server';

/** A silent change must not hold up all that follow it. */
const LONGEST_TURN_MS = 10_000;
const SENT_AGAIN_AFTER_MS = 1500;
/** Both tries together take a minute at most, as any other change does. */
const ANSWER_LIMIT_MS = 29_000;

/** They stay when they have ended: a change that failed must learn whether another came after it. */
const lastTurns = new Map<string, Promise<void>>();

/**
 * Changes with the same `inTurn` in their context are sent one after the other. Sent together they may overtake each
 * other, and the choice made first would stay.
 *
 * When the answer of the last one gets lost, it is sent once more under the same key, unless it `isSentOnce`. Without
 * an answer the screen would go back to what it showed before, which may be the opposite of what the server has.
 */
export const turnLink = new ApolloLink((operation, forward) => {
  const { inTurn, isSentOnce } = operation.getContext() as { inTurn?: string; isSentOnce?: boolean };
  if (inTurn === undefined) return forward(operation);
  operation.setContext(({ headers }) => ({ headers: { ...headers, 'idempotency-key': randomUuid() } }));
  const hasSignedOut = rememberUser();
  let turn: Promise<void>;

  const sendInTurn = defer(() => {
    const before = lastTurns.get(inTurn) ?? Promise.resolve();
    let end = () => {};
    let limit: ReturnType<typeof setTimeout>;
    turn = new Promise((resolve) => (end = resolve));
    lastTurns.set(inTurn, turn);
    return from(before).pipe(
      switchMap(() => {
        if (hasSignedOut()) {
          // It would be sent in the name of whoever is signed in by now.
          end();
          return NEVER;
        }
        limit = setTimeout(end, LONGEST_TURN_MS);
        return forward(operation).pipe(timeout({ first: ANSWER_LIMIT_MS }));
      }),
      finalize(() => {
        clearTimeout(limit);
        end();
      }),
    );
  });

  const beforeSendingAgain = (failure: unknown) => {
    const giveUp = throwError(() => failure);
    if (ServerError.is(failure)) return giveUp;
    // Sent again after a later one, it would undo that.
    return timer(SENT_AGAIN_AFTER_MS).pipe(
      switchMap(() => (lastTurns.get(inTurn) === turn ? [true] : giveUp)),
    );
  };

  return sendInTurn.pipe(
    retry({ count: isSentOnce ? 0 : 1, delay: beforeSendingAgain }),
    tap({ error: () => void askServer(operation.client) }),
  );
});

import { ApolloLink } from '@apollo/client';
import { catchError, from, of, switchMap, throwError } from 'rxjs';

import { useAuthTokenStore } from '../session/auth-token-store';
import { sessionOverErrors, showSessionExpiredAlert } from '../session/session-expired';
import { validateAuthTokens } from '../session/validate-auth-tokens';

import { codeOf, graphQLErrorsOf } from './error-codes';

let renewal: Promise<boolean> | undefined;

async function renew() {
  try {
    const pair = await validateAuthTokens();
    return useAuthTokenStore.getState().actions.initializeSession(pair).isSuccess;
  } catch (failure) {
    sessionOverErrors(failure).forEach(showSessionExpiredAlert);
    return false;
  }
}

/** Resolves when the one renewal of all waiting requests has ended; whoever started it goes on last. */
async function isRenewed() {
  if (renewal) return renewal;
  renewal = renew();
  const result = await renewal;
  renewal = undefined;
  await Promise.resolve();
  return result;
}

const isTokenExpired = (errors: ReturnType<typeof graphQLErrorsOf> | undefined) =>
  errors?.some((error) => codeOf(error) === 'TOKEN_EXPIRED_ERROR') ?? false;

/**
 * Renews an expired access token once for all requests that need it and sends them again. After a failed
 * renewal each gets the refusal that it came with: a request that ended without a word would spin for ever.
 */
export const expiredAccessTokenErrorLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    switchMap((result) => {
      if (!isTokenExpired(result.errors)) return of(result);
      return from(isRenewed()).pipe(switchMap((renewed) => (renewed ? forward(operation) : of(result))));
    }),
    catchError((failure: unknown) => {
      if (!isTokenExpired(graphQLErrorsOf(failure))) return throwError(() => failure);
      return from(isRenewed()).pipe(
        switchMap((renewed) => (renewed ? forward(operation) : throwError(() => failure))),
      );
    }),
  ),
);

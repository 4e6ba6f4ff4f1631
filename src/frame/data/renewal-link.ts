import { ApolloLink } from '@apollo/client';
import { catchError, from, map, of, switchMap, throwError } from 'rxjs';

import { rememberUser, useAuthTokenStore } from '../session/auth-token-store';
import { renewSession } from '../session/renew-session';

import { codeOf, graphQLErrorsOf } from './error-codes';

let renewal: Promise<boolean> | undefined;

const getAccessToken = () => useAuthTokenStore.getState().accessToken;

/** Tells how the one renewal for all ended. Those who joined it hear first, in their order; who began it, last. */
function isRenewed() {
  if (renewal) return renewal;
  renewal = renewSession().finally(() => {
    renewal = undefined;
  });
  return renewal.then((result) => result);
}

/**
 * Renews an expired access token once for all requests that need it and sends them again. After a failed
 * renewal each gets the refusal that it came with: a request that ended without a word would spin for ever.
 */
export const expiredAccessTokenErrorLink = new ApolloLink((operation, forward) => {
  // Sent again, the request would carry the token of whoever is signed in by then.
  const hasSignedOut = rememberUser();
  const sentToken = getAccessToken();
  return forward(operation).pipe(
    map((result) => ({ errors: result.errors, handOver: () => of(result) })),
    // A refusal may also come with a failing status.
    catchError((failure: unknown) =>
      of({ errors: graphQLErrorsOf(failure), handOver: () => throwError(() => failure) }),
    ),
    switchMap(({ errors, handOver }) => {
      if (!errors?.some((error) => codeOf(error) === 'TOKEN_EXPIRED_ERROR') || hasSignedOut()) {
        return handOver();
      }
      // The refusal of a slow request may come when others have renewed the token already.
      const renewing = getAccessToken() === sentToken ? isRenewed() : Promise.resolve(true);
      return from(renewing).pipe(
        switchMap((renewed) => (renewed && !hasSignedOut() ? forward(operation) : handOver())),
      );
    }),
  );
});

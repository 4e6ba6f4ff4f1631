import { authGraphQLClient } from '../data/auth-client';
import { cache } from '../data/cache';
import { graphql, readFragment } from '../data/graphql';
import { REPLY_LIMIT_MS } from '../data/links';

import { type TokenPair, useAuthTokenStore } from './auth-token-store';
import { currentUserFragment } from './current-user-documents';

const authenticateV2Mutation = graphql(
  `
    mutation AuthenticateV2($data: LoginInput!) {
      authenticateV2(data: $data) {
        accessToken
        refreshToken
        user {
          id
          ...CurrentUserFragment
        }
      }
    }
  `,
  [currentUserFragment],
);

let underWay: Promise<TokenPair> | undefined;

async function exchange(): Promise<TokenPair> {
  const { accessToken, refreshToken } = useAuthTokenStore.getState();
  if (!accessToken || !refreshToken) throw new Error('token is null');
  const { data } = await authGraphQLClient
    .mutate({
      mutation: authenticateV2Mutation,
      variables: { data: { accessToken, refreshToken } },
      context: { timeLimitMs: REPLY_LIMIT_MS },
      fetchPolicy: 'no-cache',
    })
    .finally(() => {
      // Who has signed out meanwhile must not be signed in again, nor out of a newer session.
      if (useAuthTokenStore.getState().refreshToken !== refreshToken) throw new Error('The session is over');
    });
  if (!data?.authenticateV2) throw new Error('data is null');
  const { user, ...pair } = data.authenticateV2;
  cache.writeFragment({ fragment: currentUserFragment, data: readFragment(currentUserFragment, user) });
  return { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
}

/** Exchanges the stored pair for a new one. Callers that ask at the same time share one request. */
export function validateAuthTokens() {
  underWay ??= exchange().finally(() => {
    underWay = undefined;
  });
  return underWay;
}

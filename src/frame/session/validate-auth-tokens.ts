import { authGraphQLClient } from '../data/auth-client';
import { graphql } from '../data/graphql';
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
  const { data } = await authGraphQLClient.mutate({
    mutation: authenticateV2Mutation,
    variables: { data: { accessToken, refreshToken } },
    context: { timeLimitMs: REPLY_LIMIT_MS },
  });
  if (!data?.authenticateV2) throw new Error('data is null');
  return { accessToken: data.authenticateV2.accessToken, refreshToken: data.authenticateV2.refreshToken };
}

/** Exchanges the stored pair for a new one. Callers that ask at the same time share one request. */
export function validateAuthTokens() {
  underWay ??= exchange().finally(() => {
    underWay = undefined;
  });
  return underWay;
}

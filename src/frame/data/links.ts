import { ApolloLink } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { SetContextLink } from '@apollo/client/link/context';
import { HttpLink } from '@apollo/client/link/http';
import { OperationTypeNode } from 'graphql';
import { map, tap, throwError, timeout } from 'rxjs';

import { env } from '../env';
import { ErrorCode } from '../errors/error-code';
import { useAuthTokenStore } from '../session/auth-token-store';

import { graphQLErrorsOf, isNotFound } from './error-codes';

/** How long those requests wait for an answer that a person would otherwise wait for without end. */
export const REPLY_LIMIT_MS = 10_000;

export const errorSimulationLink = new ApolloLink((operation, forward) => {
  console.debug('🚀 ~ errorSimulationLink ~ operation:', operation.operationName);
  return forward(operation);
});

export const errorLoggingLink = new ApolloLink((operation, forward) => {
  const logErrors = (errors: ReturnType<typeof graphQLErrorsOf>) => {
    for (const { message, locations, path } of errors) {
      console.warn(`[GraphQL error]: Message: ${message}, Location: ${locations}, Path: ${path}`);
    }
  };
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => logErrors(errors ?? []),
      error: (failure: unknown) => {
        logErrors(graphQLErrorsOf(failure));
        console.warn(`[Network error]: ${failure}`);
      },
    }),
  );
});

export const deviceNetworkErrorLink = new ApolloLink(({ operationName }) => {
  const failure = new CombinedGraphQLErrors({
    errors: [
      {
        message: '기기의 네트워크 연결이 없어 요청을 처리할 수 없습니다',
        extensions: { code: ErrorCode.DEVICE_NETWORK_ERROR, operationName },
      },
    ],
  });
  failure.message = '기기의 네트워크 연결이 없습니다';
  return throwError(() => failure);
});

/**
 * A field that may be null is null when the server fails over it. Kept, that would take away what the phone has: only
 * "not found" means gone.
 */
export const failedAnswerLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      const { data, errors = [] } = result as ApolloLink.Result & { data?: Record<string, unknown> | null };
      const isFailure =
        errors.length > 0 &&
        !errors.some(isNotFound) &&
        Object.values(data ?? {}).every((value) => value === null);
      return isFailure ? { ...result, data: null } : result;
    }),
  ),
);

/** A request with `isWithoutSession` in its context asks as nobody. */
export const authLink = new SetContextLink(({ headers, isWithoutSession }) => {
  if (isWithoutSession) return {};
  const { accessToken } = useAuthTokenStore.getState();
  return { headers: { ...headers, authorization: accessToken ? `Bearer ${accessToken}` : '' } };
});

/** After a request in vain the next ones don't wait as long: at a start several follow one another. */
const REPLY_LIMIT_OF_SILENT_SERVER_MS = 2000;
let isServerSilent = false;

/**
 * A connection can die without a word. A question is asked once more then, and given longer: the connection may only
 * be slow. A change may have arrived, so it isn't sent again.
 */
const QUESTION_LIMITS_MS = [15_000, 30_000] as const;
const CHANGE_LIMIT_MS = 60_000;

/** Ends a request that got no answer in time. Some ask for a limit of their own: `timeLimitMs` in their context. */
export const timeLimitLink = new ApolloLink((operation, forward) => {
  const { timeLimitMs } = operation.getContext() as { timeLimitMs?: number };
  const send = () => forward(operation).pipe(tap(() => (isServerSilent = false)));
  if (timeLimitMs === undefined) {
    if (operation.operationType === OperationTypeNode.MUTATION)
      return send().pipe(timeout({ first: CHANGE_LIMIT_MS }));
    const [first, second] = QUESTION_LIMITS_MS;
    // Forwarded anew: a request that has been given up stays so, however often it is subscribed to.
    return send().pipe(timeout({ first, with: () => send().pipe(timeout({ first: second })) }));
  }
  const limit = isServerSilent ? Math.min(timeLimitMs, REPLY_LIMIT_OF_SILENT_SERVER_MS) : timeLimitMs;
  return send().pipe(
    timeout({
      first: limit,
      with: () => {
        isServerSilent = true;
        return throwError(() => new Error('The server gave no answer'));
      },
    }),
  );
});

export const httpLink = ApolloLink.from([timeLimitLink, new HttpLink({ uri: env.API_URL })]);

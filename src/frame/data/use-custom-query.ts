import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useQuery } from '@apollo/client/react';

import { ErrorCode } from '../errors/error-code';

import { codeOf } from './error-codes';

/** Whether the server itself said no. Otherwise the request failed on its way. */
const isRefusal = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.every((each) => codeOf(each) !== ErrorCode.DEVICE_NETWORK_ERROR);

const CACHED_POLICIES = [undefined, 'cache-and-network', 'cache-first'];

/** A watched query that counts as loading only while there is nothing to show. */
export function useCustomQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options?: useQuery.Options<Data, Variables>,
) {
  const result = useQuery<Data, Variables>(query, options as useQuery.Options<Data, Variables>);
  // A connection that breaks during a refresh must not take away what the phone has, though the client drops it.
  const isKept =
    !result.data &&
    options?.skip !== true &&
    CACHED_POLICIES.includes(options?.fetchPolicy) &&
    !isRefusal(result.error);
  const kept = useQuery<Data, Variables>(query, {
    ...options,
    fetchPolicy: 'cache-only',
    skip: !isKept,
  } as useQuery.Options<Data, Variables>);
  const data = isKept ? kept.data : result.data;
  return { ...result, data, loading: result.loading && data === undefined };
}

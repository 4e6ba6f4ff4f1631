import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';

import { graphQLErrorsOf, isNotFound } from './error-codes';

const CACHED_POLICIES = [undefined, 'cache-and-network', 'cache-first'];

/** A watched query that counts as loading only while there is nothing to show. */
export function useCustomQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options?: useQuery.Options<Data, Variables>,
) {
  const result = useQuery<Data, Variables>(query, options as useQuery.Options<Data, Variables>);
  // A refresh that fails must not take away what the phone has, though the client drops it.
  const isKept =
    !result.data &&
    options?.skip !== true &&
    CACHED_POLICIES.includes(options?.fetchPolicy) &&
    !graphQLErrorsOf(result.error).some(isNotFound);
  const kept = useQuery<Data, Variables>(query, {
    ...options,
    fetchPolicy: 'cache-only',
    skip: !isKept,
  } as useQuery.Options<Data, Variables>);
  const data = isKept ? kept.data : result.data;
  return { ...result, data, loading: result.loading && data === undefined };
}

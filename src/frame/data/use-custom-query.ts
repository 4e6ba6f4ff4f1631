import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';

/** A watched query that counts as loading only while there is nothing to show. */
export function useCustomQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options?: useQuery.Options<Data, Variables>,
) {
  const result = useQuery<Data, Variables>(query, options as useQuery.Options<Data, Variables>);
  return { ...result, loading: result.loading && result.data === undefined };
}

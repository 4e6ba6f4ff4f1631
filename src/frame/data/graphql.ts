import { initGraphQLTada } from 'gql.tada';

import type { introspection } from './graphql-env';

/** Builds a document from its text and the fragments that it spreads. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { DateTime: string; Date: string };
}>();

export { maskFragments, readFragment, type FragmentOf, type ResultOf, type VariablesOf } from 'gql.tada';

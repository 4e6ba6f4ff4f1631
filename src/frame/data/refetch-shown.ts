import type { ApolloClient, DocumentNode } from '@apollo/client';

/**
 * Loads these queries again where a screen shows them. By document, not by name: several share one, and nobody is
 * warned of a query that no screen shows.
 */
export function refetchShown(client: ApolloClient, documents: readonly DocumentNode[]) {
  for (const shown of client.getObservableQueries('active')) {
    if (documents.includes(shown.options.query)) shown.refetch().catch(() => undefined);
  }
}

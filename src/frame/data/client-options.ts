import type { ApolloClient } from '@apollo/client';

import { cache } from './cache';

declare module '@apollo/client' {
  interface TypeOverrides {
    signatureStyle: 'classic';
  }
  namespace ApolloClient {
    namespace DeclareDefaultOptions {
      interface WatchQuery {
        errorPolicy?: 'all';
      }
    }
  }
}

/** What every screen relies on, whatever stands between its client and the back-end. */
export const clientOptions = {
  cache,
  defaultOptions: {
    watchQuery: {
      fetchPolicy: 'cache-and-network',
      errorPolicy: 'all',
      notifyOnNetworkStatusChange: true,
    },
  },
} satisfies Omit<ApolloClient.Options, 'link'>;

import { ApolloClient, ApolloLink } from '@apollo/client';

import { cache, persistor } from './cache';
import { authLink, deviceNetworkErrorLink, errorLoggingLink, errorSimulationLink, httpLink } from './links';
import { expiredAccessTokenErrorLink } from './renewal-link';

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

const onlineLink = ApolloLink.from([
  errorSimulationLink,
  errorLoggingLink,
  expiredAccessTokenErrorLink,
  authLink,
  httpLink,
]);

/** Refuses at once what could only wait for a network that isn't there. */
const offlineLink = ApolloLink.from([errorSimulationLink, errorLoggingLink, deviceNetworkErrorLink]);

export const linkFor = (isInternetReachable: boolean | null) =>
  isInternetReachable ? onlineLink : offlineLink;

/** Brings back the data of the last run and makes the client of every screen. */
export async function initializeGraphQLClient() {
  await persistor.restore().catch(() => undefined);
  return new ApolloClient({
    cache,
    link: onlineLink,
    defaultOptions: {
      watchQuery: {
        fetchPolicy: 'cache-and-network',
        errorPolicy: 'all',
        notifyOnNetworkStatusChange: true,
      },
    },
  });
}

import { ApolloClient, ApolloLink } from '@apollo/client';

import { cache } from './cache';
import { authLink, errorLoggingLink, errorSimulationLink, httpLink } from './links';

/** Renews and ends sessions: without the renewal link, so that a renewal is never itself renewed. */
export const authGraphQLClient = new ApolloClient({
  cache,
  link: ApolloLink.from([errorSimulationLink, errorLoggingLink, authLink, httpLink]),
  defaultOptions: { watchQuery: { fetchPolicy: 'network-only' } },
});

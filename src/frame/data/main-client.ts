import { ApolloClient, ApolloLink } from '@apollo/client';

import { persistor } from './cache';
import { clientOptions } from './client-options';
import { endedSessionLink } from './ended-session-link';
import {
  authLink,
  deviceNetworkErrorLink,
  errorLoggingLink,
  errorSimulationLink,
  failedAnswerLink,
  httpLink,
} from './links';
import { expiredAccessTokenErrorLink } from './renewal-link';
import { repeatLink } from './repeat-link';
import { turnLink } from './turn-link';

const onlineLink = ApolloLink.from([
  errorSimulationLink,
  errorLoggingLink,
  failedAnswerLink,
  endedSessionLink,
  repeatLink,
  turnLink,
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
  return new ApolloClient({ ...clientOptions, link: onlineLink });
}

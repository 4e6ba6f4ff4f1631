import type { ApolloClient } from '@apollo/client';

import { watchInternetReachability } from '@/device/network';

import { REPLY_LIMIT_MS } from '../data/links';
import { initializeGraphQLClient, linkFor } from '../data/main-client';
import { initializeI18n } from '../languages/initialize-i18n';
import { initializeAuth } from '../session/initialize-auth';

/** How long the first answer about the network is waited for before the device counts as offline. */
const REACHABILITY_LIMIT_MS = 1000;

const after = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Keeps the client's links fitting to the network; resolves with the first clear answer. */
const followNetwork = (client: ApolloClient) =>
  new Promise<void>((resolve) => {
    watchInternetReachability((isReachable) => {
      client.setLink(linkFor(isReachable));
      if (isReachable !== null) resolve();
    });
  });

/** Does all that must be done before the first screen and answers the client that every screen uses. */
export async function startUp() {
  const client = initializeGraphQLClient();
  const tasks = Promise.allSettled([
    client.then((ready) => Promise.race([followNetwork(ready), after(REACHABILITY_LIMIT_MS)])),
    initializeI18n(),
    // The restored cache replaces everything in it, so the user's fresh record must come after.
    client.then(initializeAuth),
  ]);
  await Promise.race([tasks, after(REPLY_LIMIT_MS)]);
  return client;
}

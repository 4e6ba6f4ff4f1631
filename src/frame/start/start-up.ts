import type { ApolloClient } from '@apollo/client';

import { watchInternetReachability } from '@/device/network';

import { useNewCalculatorStore } from '../ads/calculator-choice';
import { askServerAgain } from '../data/ask-server';
import { REPLY_LIMIT_MS } from '../data/links';
import { linkFor } from '../data/main-client';
import { askGates } from '../gates/gate-answers';
import { initializeI18n } from '../languages/initialize-i18n';
import { checkShouldMigrate } from '../migration/migration-state-store';
import { useAuthTokenStore } from '../session/auth-token-store';
import { initializeAuth } from '../session/initialize-auth';
import { useSettingsStore } from '../settings/settings-store';
import { whenHydrated } from '../storage/persisted';
import { waitAtMost } from '../wait-at-most';

/** How long the first answer about the network is waited for before the device counts as offline. */
const REACHABILITY_LIMIT_MS = 1000;

/** Keeps the client's links fitting to the network; resolves with the first clear answer, or null. */
const followNetwork = (client: ApolloClient) =>
  new Promise<boolean | null>((resolve) => {
    watchInternetReachability((isReachable) => {
      client.setLink(linkFor(isReachable));
      if (isReachable) askServerAgain(client);
      if (isReachable !== null) resolve(isReachable);
    });
    setTimeout(() => resolve(null), REACHABILITY_LIMIT_MS);
  });

/** Does all that must be done before the first screen and answers the client. */
export async function startUp(client: Promise<ApolloClient>) {
  const isReachable = client.then(followNetwork);
  // The restored cache replaces everything in it, so the user's fresh record must come after.
  const session = client.then(initializeAuth).catch(() => undefined);
  const tasks = Promise.allSettled([
    initializeI18n(),
    checkShouldMigrate(),
    // The first screens decide by these.
    whenHydrated(useAuthTokenStore),
    whenHydrated(useNewCalculatorStore),
    whenHydrated(useSettingsStore),
    // Not before the client knows whether it may ask.
    isReachable.then(() => client).then(askGates),
    // Without a network a renewal can only fail, on some networks late.
    isReachable.then((answer) => (answer === false ? undefined : session)),
  ]);
  await waitAtMost(REPLY_LIMIT_MS, tasks);
  return client;
}

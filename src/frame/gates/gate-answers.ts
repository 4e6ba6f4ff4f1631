import type { ApolloClient } from '@apollo/client';
import { create } from 'zustand';

import { graphql } from '../data/graphql';
import { REPLY_LIMIT_MS } from '../data/links';

const getAppRequiredUpdateVersionQuery = graphql(`
  query GetAppRequiredUpdateVersion {
    remoteConfig(key: "app_required_update_android_version")
  }
`);

const getAppOptionalUpdateVersionQuery = graphql(`
  query GetAppOptionalUpdateVersion {
    remoteConfig(key: "app_optional_update_android_version")
  }
`);

const getMaintenanceQuery = graphql(`
  query GetMaintenance {
    remoteConfig(key: "app_maintenance")
  }
`);

interface GateAnswers {
  requiredVersion: string | null;
  optionalVersion: string | null;
  maintenance: string | null;
}

/** What decides whether the app opens; nothing while it is asked for. */
export const useGateAnswers = create<GateAnswers | undefined>(() => undefined);

async function ask(client: ApolloClient, query: typeof getMaintenanceQuery) {
  // Before the session is checked: an expired one would be renewed twice.
  const context = { timeLimitMs: REPLY_LIMIT_MS, isWithoutSession: true };
  const { data } = await client.query({ query, fetchPolicy: 'no-cache', context });
  return data?.remoteConfig ?? null;
}

export const askForMaintenance = (client: ApolloClient) => ask(client, getMaintenanceQuery);

/** Asks all at once. Without an answer a gate lets the app through. */
export async function askGates(client: ApolloClient) {
  const noAnswer = () => null;
  const [requiredVersion, optionalVersion, maintenance] = await Promise.all([
    ask(client, getAppRequiredUpdateVersionQuery).catch(noAnswer),
    ask(client, getAppOptionalUpdateVersionQuery).catch(noAnswer),
    askForMaintenance(client).catch(noAnswer),
  ]);
  useGateAnswers.setState({ requiredVersion, optionalVersion, maintenance }, true);
}

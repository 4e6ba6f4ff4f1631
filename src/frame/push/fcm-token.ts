import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

import { isNotificationPermissionGranted } from '@/device/notifications';
import { getPushToken, watchPushTokenRenewal } from '@/device/push-messaging';

import { graphql } from '../data/graphql';
import { useAuthTokenStore } from '../session/auth-token-store';

const updateFcmTokenMutation = graphql(`
  mutation UpdateFcmToken($fcmToken: String) {
    updateFcmToken(fcmToken: $fcmToken) {
      id
    }
  }
`);

/** Tells the back-end where to reach this device. The next start or renewal makes good for a failure. */
async function uploadFcmToken(client: ApolloClient) {
  try {
    const fcmToken = await getPushToken();
    client.mutate({ mutation: updateFcmTokenMutation, variables: { fcmToken } }).catch(() => undefined);
  } catch {
    // No push service on this device.
  }
}

export const checkIfNotificationPermissionGranted = () =>
  isNotificationPermissionGranted().catch(() => false);

export async function updateFcmTokenIfPermissionGranted(client: ApolloClient) {
  if (await checkIfNotificationPermissionGranted()) await uploadFcmToken(client);
}

export async function updateFcmTokenIfAuthenticated(client: ApolloClient) {
  if (useAuthTokenStore.getState().accessToken) await uploadFcmToken(client);
}

export function useFcmTokenRefresh() {
  const client = useApolloClient();
  useEffect(() => watchPushTokenRenewal(() => void updateFcmTokenIfPermissionGranted(client)), [client]);
}

export function useUpdateFcmToken() {
  const client = useApolloClient();
  useEffect(() => void updateFcmTokenIfPermissionGranted(client), [client]);
}

import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

import {
  isPhysicalDevice,
  registerForNotifications,
  requestNotificationPermission,
  setNotificationChannel,
} from '@/device/notifications';
import { AlertDialog } from '@/design/toast/alert-dialog';

import { checkIfNotificationPermissionGranted, updateFcmTokenIfAuthenticated } from './fcm-token';

export async function initializeNotifications(client: ApolloClient) {
  setNotificationChannel().catch(() => undefined);
  if (!isPhysicalDevice()) {
    AlertDialog.warning({ title: 'Must use physical device for push notifications' });
    return;
  }
  if (!(await checkIfNotificationPermissionGranted())) {
    if (!(await requestNotificationPermission().catch(() => false))) return;
    void updateFcmTokenIfAuthenticated(client);
  }
  try {
    await registerForNotifications();
  } catch (failure) {
    AlertDialog.warning({ title: failure instanceof Error ? failure.message : String(failure) });
  }
}

/** Prepares the device for notifications, whether or not somebody is signed in. */
export function useInitializeNotifications() {
  const client = useApolloClient();
  useEffect(() => void initializeNotifications(client), [client]);
}

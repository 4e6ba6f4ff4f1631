import { useEffect } from 'react';

import { scheduleNotification } from '@/device/notifications';
import { watchForegroundMessages } from '@/device/push-messaging';

/** The system shows no push message while the app is in front, so the app does. */
export function useForegroundFirebaseNotification() {
  useEffect(
    () => watchForegroundMessages((message) => void scheduleNotification(message).catch(() => undefined)),
    [],
  );
}

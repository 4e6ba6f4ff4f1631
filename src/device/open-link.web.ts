import { router } from 'expo-router';

import { appPathOf } from './app-path';
import type * as phone from './open-link';

export const openLink: typeof phone.openLink = async (url) => {
  // No browser knows the app's scheme.
  const path = appPathOf(url);
  if (path !== undefined) router.push(path);
  else window.open(url, '_blank', 'noopener');
};

/** What a page may do is settled in a question of the browser. */
export const openAppSettings: typeof phone.openAppSettings = async () =>
  globalThis.Notification?.requestPermission();

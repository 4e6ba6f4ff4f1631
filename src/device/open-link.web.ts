import { router } from 'expo-router';

import type * as phone from './open-link';

const OWN_SCHEME = 'bramvelt://';

export const openLink: typeof phone.openLink = async (url) => {
  // No browser knows the app's scheme.
  if (url.startsWith(OWN_SCHEME)) router.push(`/${url.slice(OWN_SCHEME.length)}`);
  else window.open(url, '_blank', 'noopener');
};

/** What a page may do is settled in a question of the browser. */
export const openAppSettings: typeof phone.openAppSettings = async () =>
  globalThis.Notification?.requestPermission();

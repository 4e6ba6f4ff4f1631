import { setWidgetFeed } from '@/device/widget-feed';

import { setFirebaseUserId, setFirebaseUserProperties } from '../analytics/firebase-user';

/** Takes back what the analytics service and the home-screen widget know of the user. */
export function forgetUser() {
  setFirebaseUserId(null);
  setFirebaseUserProperties(null);
  setWidgetFeed('');
}

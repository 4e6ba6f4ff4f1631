import { cancelAllScheduledNotifications } from '@/device/notifications';
import { deletePushToken } from '@/device/push-messaging';
import { setWidgetFeed } from '@/device/widget-feed';

import { setFirebaseUserId, setFirebaseUserProperties } from '../analytics/firebase-user';
import { authGraphQLClient } from '../data/auth-client';
import { graphql } from '../data/graphql';
import { REPLY_LIMIT_MS } from '../data/links';

import { useAuthTokenStore } from './auth-token-store';

const logoutMutation = graphql(`
  mutation Logout {
    logout {
      id
    }
  }
`);

const ignore = () => undefined;

/** Signs out. The session ends here even when the server can't be told; that failure is passed on. */
export async function logout() {
  deletePushToken().catch(ignore);
  setFirebaseUserId(null);
  setFirebaseUserProperties(null);
  cancelAllScheduledNotifications().catch(ignore);
  setWidgetFeed('');
  try {
    await authGraphQLClient.mutate({ mutation: logoutMutation, context: { timeLimitMs: REPLY_LIMIT_MS } });
  } finally {
    useAuthTokenStore.getState().actions.clearSession();
  }
}

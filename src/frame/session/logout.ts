import { cancelAllScheduledNotifications } from '@/device/notifications';
import { deletePushToken } from '@/device/push-messaging';

import { authGraphQLClient } from '../data/auth-client';
import { graphql } from '../data/graphql';
import { REPLY_LIMIT_MS } from '../data/links';

import { isSignedIn, useAuthTokenStore } from './auth-token-store';
import { forgetUser } from './forget-user';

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
  forgetUser();
  cancelAllScheduledNotifications().catch(ignore);
  let isOver = false;
  const stopWatching = useAuthTokenStore.subscribe(() => {
    if (!isSignedIn()) isOver = true;
  });
  try {
    await authGraphQLClient.mutate({ mutation: logoutMutation, context: { timeLimitMs: REPLY_LIMIT_MS } });
  } finally {
    stopWatching();
    // Whoever has signed in meanwhile stays so.
    if (!isOver) useAuthTokenStore.getState().actions.clearSession();
  }
}

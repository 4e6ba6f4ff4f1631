/*
 * Asking for a token rejects, so callers must handle that; deleting one resolves, and the watchers
 * never call back.
 */
import type * as phone from './push-messaging';

// No push service reaches the browser.

export const getPushToken: typeof phone.getPushToken = async () => {
  throw new Error('Push messages are not available in a browser');
};

export const deletePushToken: typeof phone.deletePushToken = async () => undefined;

export const watchPushTokenRenewal: typeof phone.watchPushTokenRenewal = () => () => undefined;

export const watchForegroundMessages: typeof phone.watchForegroundMessages = () => () => undefined;

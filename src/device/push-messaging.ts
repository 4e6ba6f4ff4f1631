import {
  deleteToken,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
} from '@react-native-firebase/messaging';

export interface PushMessage {
  title: string | undefined;
  body: string | undefined;
  data: Record<string, unknown>;
}

/** The token under which the push service reaches this device. */
export const getPushToken = async () => getToken(getMessaging());

export const deletePushToken = async () => deleteToken(getMessaging());

/** Calls back at every renewal of the token; answers the function that ends it. */
export const watchPushTokenRenewal = (listener: () => void) => onTokenRefresh(getMessaging(), listener);

/** Calls back with every message that arrives while the app is in front; answers the function that ends it. */
export const watchForegroundMessages = (listener: (message: PushMessage) => void) =>
  onMessage(getMessaging(), ({ notification, data }) =>
    listener({ title: notification?.title, body: notification?.body, data: data ?? {} }),
  );

import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

export interface LocalNotification {
  title: string | undefined;
  body: string | undefined;
  data: Record<string, unknown>;
}

export interface NotificationTap {
  /** Of the notification, so the same for every tap on it. */
  id: string;
  data: Record<string, unknown>;
  /** What the push service delivered with it; a local notification has none. */
  pushPayload: Record<string, unknown> | undefined;
}

/** Notifications that name no channel go to one of the library's own, without this one's settings. */
const CHANNEL = 'default';

/** In front, a notification shows and sounds; the icon's badge is never set. */
export const setNotificationPresentation = () =>
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });

export const setNotificationChannel = () =>
  Notifications.setNotificationChannelAsync(CHANNEL, {
    name: 'default',
    importance: Notifications.AndroidImportance.MAX,
    vibrationPattern: [0, 250, 250, 250],
    lightColor: '#FF231F7C',
  });

/** An emulator's system image is "generic" or names its kit. */
export const isPhysicalDevice = () => {
  const { Fingerprint = '', Model = '' } = Platform.constants as { Fingerprint?: string; Model?: string };
  return (
    !/^generic|^google\/sdk_|emulator/i.test(Fingerprint) &&
    !/sdk_gphone|emulator|android sdk built/i.test(Model)
  );
};

export const isNotificationPermissionGranted = async () =>
  (await Notifications.getPermissionsAsync()).granted;

export const requestNotificationPermission = async () =>
  (await Notifications.requestPermissionsAsync()).granted;

/** Registers the device with the notification service; fails where it can't. */
export async function registerForNotifications() {
  await Notifications.getDevicePushTokenAsync();
}

/** Shows a notification at the given moment, or at once; answers its id. */
export const scheduleNotification = ({ title, body, data }: LocalNotification, at?: Date) =>
  Notifications.scheduleNotificationAsync({
    content: { title, body, data },
    trigger: {
      channelId: CHANNEL,
      ...(at && { type: Notifications.SchedulableTriggerInputTypes.DATE, date: at }),
    },
  });

export const getScheduledNotifications = async () =>
  (await Notifications.getAllScheduledNotificationsAsync()).map(({ identifier, content }) => ({
    id: identifier,
    data: content.data ?? {},
  }));

export const cancelScheduledNotification = (id: string) => Notifications.cancelScheduledNotificationAsync(id);

export const cancelAllScheduledNotifications = () => Notifications.cancelAllScheduledNotificationsAsync();

function tapOf({ notification: { request } }: Notifications.NotificationResponse): NotificationTap {
  const { identifier, content, trigger } = request;
  const isPush = trigger != null && 'type' in trigger && trigger.type === 'push';
  return {
    id: identifier,
    data: content.data ?? {},
    pushPayload: isPush ? (trigger.payload ?? trigger.remoteMessage?.data) : undefined,
  };
}

/** The tap that opened or resumed the app, until it is cleared. */
export function getLastNotificationTap() {
  const response = Notifications.getLastNotificationResponse();
  return response && tapOf(response);
}

export const clearLastNotificationTap = () => Notifications.clearLastNotificationResponse();

/** Calls back with every tap on a notification; answers the function that ends it. */
export function watchNotificationTaps(listener: (tap: NotificationTap) => void) {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
    listener(tapOf(response)),
  );
  return () => subscription.remove();
}

/*
 * Keeps scheduled notifications in a map shared through standIns and hands none to the browser.
 * Scheduling, listing and cancelling all work on that map, and a tap arrives when something calls
 * standIns.tapNotification. Channel, presentation and registration calls do nothing here.
 */
import { standIns } from './browser-stand-ins';
import type * as phone from './notifications';

const scheduled = standIns.scheduledNotifications;
/**
 * Raised before use, so the first id is "1".
 */
let lastId = 0;

export const setNotificationPresentation: typeof phone.setNotificationPresentation = () => undefined;

export const setNotificationChannel: typeof phone.setNotificationChannel = async () => null;

export const isPhysicalDevice: typeof phone.isPhysicalDevice = () => true;

/**
 * Where the browser has no Notification object, undefined is compared and the answer is false.
 */
export const isNotificationPermissionGranted: typeof phone.isNotificationPermissionGranted = async () =>
  globalThis.Notification?.permission === 'granted';

export const requestNotificationPermission: typeof phone.requestNotificationPermission = async () => false;

export const registerForNotifications: typeof phone.registerForNotifications = async () => undefined;

export const scheduleNotification: typeof phone.scheduleNotification = async (notification, at) => {
  const id = String(++lastId);
  scheduled.set(id, { ...notification, at });
  return id;
};

export const getScheduledNotifications: typeof phone.getScheduledNotifications = async () =>
  [...scheduled].map(([id, { data }]) => ({ id, data }));

export const cancelScheduledNotification: typeof phone.cancelScheduledNotification = async (id) => {
  scheduled.delete(id);
};

export const cancelAllScheduledNotifications: typeof phone.cancelAllScheduledNotifications = async () =>
  scheduled.clear();

export const getLastNotificationTap: typeof phone.getLastNotificationTap = () => null;

export const clearLastNotificationTap: typeof phone.clearLastNotificationTap = () => undefined;

export const watchNotificationTaps: typeof phone.watchNotificationTaps = (listener) => {
  // There is a single slot: a later watcher takes the place of an earlier one.
  standIns.tapNotification = listener;
  return () => {
    standIns.tapNotification = () => undefined;
  };
};

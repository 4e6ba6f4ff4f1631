/*
 * Checks against a mocked library that scheduling names the same channel as the setup, with and
 * without a date.
 */
import * as library from 'expo-notifications';

import { scheduleNotification, setNotificationChannel } from './notifications';

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  SchedulableTriggerInputTypes: { DATE: 'date' },
  scheduleNotificationAsync: jest.fn(),
  setNotificationChannelAsync: jest.fn(),
}));

test.each([
  ['at once', undefined],
  ['later', new Date(2030, 0, 1)],
])('a notification shown %s goes through the channel that the app sets up', async (_, at) => {
  await setNotificationChannel();
  const channelId = jest.mocked(library.setNotificationChannelAsync).mock.lastCall?.[0];
  await scheduleNotification({ title: 'title', body: 'body', data: {} }, at);
  const request = jest.mocked(library.scheduleNotificationAsync).mock.lastCall?.[0];
  // Without a date the spread adds nothing, so the trigger must be the channel alone; with one it
  // also carries the type and the date.
  expect(request?.trigger).toEqual({ channelId, ...(at && { type: 'date', date: at }) });
});

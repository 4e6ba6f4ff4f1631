import type { ApolloClient } from '@apollo/client';
import { act, renderHook } from '@testing-library/react-native';
import { router } from 'expo-router';

import * as notifications from '@/device/notifications';
import { openLink } from '@/device/open-link';
import { AlertDialog } from '@/design/toast/alert-dialog';

import { logEvent } from '../analytics/log-event';
import { useAuthTokenStore } from '../session/auth-token-store';

import { transformDeepLink } from './transform-deep-link';
import { initializeNotifications } from './use-initialize-notifications';
import { isOpenedByNotification, useNotificationObserver } from './use-notification-observer';

jest.mock('expo-router', () => ({
  router: { push: jest.fn(), dismissTo: jest.fn(), canDismiss: jest.fn() },
}));
jest.mock('@/device/notifications', () => ({
  clearLastNotificationTap: jest.fn(),
  getLastNotificationTap: jest.fn(() => null),
  isNotificationPermissionGranted: jest.fn(),
  isPhysicalDevice: jest.fn(() => true),
  registerForNotifications: jest.fn(async () => undefined),
  requestNotificationPermission: jest.fn(),
  setNotificationChannel: jest.fn(async () => null),
  watchNotificationTaps: jest.fn(() => () => undefined),
}));
jest.mock('@/device/push-messaging', () => ({ getPushToken: jest.fn(async () => 'fcm') }));
jest.mock('@/device/open-link', () => ({ openLink: jest.fn(async () => undefined) }));
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { warning: jest.fn() } }));
jest.mock('../analytics/log-event', () => ({
  ...jest.requireActual('../analytics/log-event'),
  logEvent: jest.fn(async () => undefined),
}));
jest.mock('@/device/analytics', () => ({}));

const device = jest.mocked(notifications);

beforeEach(() => jest.clearAllMocks());

test.each([
  ['bramvelt://anything/at/all?x=1', ['bramvelt://anything/at/all?x=1']],
  ['quendale://bramvelt/community', ['bramvelt://community']],
  [
    'quendale://bramvelt/post?postId=7&replyId=9',
    ['bramvelt://community/posts/7', 'bramvelt://community/replies/9'],
  ],
  ['quendale://bramvelt/post?replyId=9', ['bramvelt://community/replies/9']],
  ['quendale://bramvelt/post?postId=..%2F..%2Fsettings&replyId=9', ['bramvelt://community/replies/9']],
  ['quendale://bramvelt/post', null],
  ['quendale://bramvelt/elsewhere', null],
  ['quendale://other/community', null],
  ['https://bramvelt/community', null],
  ['no link', null],
])('the link %s leads to %j', (url, links) => expect(transformDeepLink(url)).toEqual(links));

describe('a tapped notification', () => {
  const congrats = { pathname: '/soldiers', params: { soldierId: 3 }, type: '전역' };
  let lastId = 0;
  const tapOf = (data: Record<string, unknown>, pushPayload?: Record<string, unknown>) => ({
    id: `tap ${++lastId}`,
    data,
    pushPayload,
  });

  function observe(openingTap: notifications.NotificationTap | null = null) {
    device.getLastNotificationTap.mockReturnValue(openingTap);
    device.clearLastNotificationTap.mockImplementation(() => {
      device.getLastNotificationTap.mockReturnValue(null);
    });
    const { unmount } = renderHook(useNotificationObserver);
    const tap = device.watchNotificationTaps.mock.lastCall?.[0];
    return { unmount, tap: (one: notifications.NotificationTap) => act(async () => tap?.(one)) };
  }

  test.each([
    ['by its link', tapOf({ link: 'quendale://bramvelt/post?postId=7&replyId=9' }), ['posts/7', 'replies/9']],
    ['by what came with the push', tapOf({}, { link: 'quendale://bramvelt/post?postId=7' }), ['posts/7']],
  ])('is routed %s', async (_, one, paths) => {
    await observe().tap(one);
    expect(jest.mocked(openLink).mock.calls).toEqual(paths.map((path) => [`bramvelt://community/${path}`]));
    expect(logEvent).not.toHaveBeenCalled();
  });

  test.each([
    ['from a screen above the tabs', true, 'dismissTo'],
    ['from another tab', false, 'push'],
  ] as const)('shows the community tab %s', async (_, canDismiss, way) => {
    jest.mocked(router.canDismiss).mockReturnValue(canDismiss);
    await observe().tap(tapOf({ link: 'quendale://bramvelt/community' }));
    expect(router[way]).toHaveBeenCalledWith('/community');
    expect(openLink).not.toHaveBeenCalled();
  });

  test('whose own link leads nowhere opens its path, not the link of the push', async () => {
    await observe().tap(
      tapOf({ ...congrats, link: 'quendale://bramvelt/post' }, { link: 'bramvelt://community' }),
    );
    expect(openLink).not.toHaveBeenCalled();
    expect(router.push).toHaveBeenCalledWith({ pathname: '/soldiers', params: { soldierId: 3 } });
    expect(logEvent).toHaveBeenCalledWith('cl_congratPushNoti', { type: '전역' });
  });

  test.each([
    { pathname: 'https://another.site' },
    { pathname: 'javascript://%0Aalert(1)' },
    { pathname: ['/soldiers'] },
  ])('leads nowhere but to the app’s own screens: $pathname', async (data) => {
    await observe().tap(tapOf(data));
    expect(router.push).not.toHaveBeenCalled();
  });

  test('cannot make the name of a site out of its path', async () => {
    await observe().tap(tapOf({ pathname: '/[part]/another.site', params: { part: '' } }));
    expect(router.push).toHaveBeenCalledWith({ pathname: '/[part]/another.site', params: {} });
  });

  test('that opened the app is routed once, and the home screen still learns of it', async () => {
    const opening = tapOf(congrats);
    const { tap, unmount } = observe(opening);
    await tap(opening);
    expect(router.push).toHaveBeenCalledTimes(1);
    expect(notifications.getLastNotificationTap()).toBeNull();
    expect(isOpenedByNotification()).toBe(true);
    unmount();
    expect(isOpenedByNotification()).toBe(false);
    // A later session begins like any other, though the phone still holds the tap.
    observe(opening);
    expect(isOpenedByNotification()).toBe(false);
  });
});

describe('preparing the device', () => {
  const mutate = jest.fn(async () => ({}));
  const client = { mutate } as unknown as ApolloClient;

  test.each([
    {
      state: 'granted before',
      granted: true,
      answer: false,
      accessToken: 'a',
      isRegistered: true,
      uploads: 0,
    },
    { state: 'granted now', granted: false, answer: true, accessToken: 'a', isRegistered: true, uploads: 1 },
    {
      state: 'granted, signed out',
      granted: false,
      answer: true,
      accessToken: null,
      isRegistered: true,
      uploads: 0,
    },
    { state: 'refused', granted: false, answer: false, accessToken: 'a', isRegistered: false, uploads: 0 },
  ])('permission $state', async ({ granted, answer, accessToken, isRegistered, uploads }) => {
    useAuthTokenStore.setState({ accessToken });
    device.isNotificationPermissionGranted.mockResolvedValue(granted);
    device.requestNotificationPermission.mockResolvedValue(answer);
    await initializeNotifications(client);
    expect(device.registerForNotifications).toHaveBeenCalledTimes(isRegistered ? 1 : 0);
    expect(mutate).toHaveBeenCalledTimes(uploads);
    expect(AlertDialog.warning).not.toHaveBeenCalled();
  });

  test('a device that cannot be registered is told why', async () => {
    device.isNotificationPermissionGranted.mockResolvedValue(true);
    device.registerForNotifications.mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
    await initializeNotifications(client);
    expect(AlertDialog.warning).toHaveBeenCalledWith({ title: 'SERVICE_NOT_AVAILABLE' });
  });
});

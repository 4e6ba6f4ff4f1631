/*
 * Checks that the signed-out layout forgets the user only if nobody was signed in when it was
 * first drawn.
 */
import { analytics } from '@/device/analytics';
import { setWidgetFeed } from '@/device/widget-feed';

import { useAuthTokenStore } from '../session/auth-token-store';
import { draw } from '../testing/draw';

import { SignedOutLayout } from './layout';

jest.mock('expo-router', () => ({ Redirect: () => null, Stack: () => null }));
jest.mock('@/device/analytics', () => ({
  analytics: { setUserId: jest.fn(async () => undefined), setUserProperties: jest.fn(async () => undefined) },
}));
jest.mock('@/device/splash-screen', () => ({ hideSplashScreen: jest.fn() }));
jest.mock('@/device/widget-feed', () => ({ setWidgetFeed: jest.fn() }));

test.each([true, false])(
  'only whoever is signed out is forgotten by the widget and by analytics (signed in: %s)',
  async (isSignedIn) => {
    // Clears the recorded calls but keeps the implementations: the analytics mocks must go on
    // returning promises.
    jest.clearAllMocks();
    const part = isSignedIn ? 'x' : null;
    useAuthTokenStore.setState({ accessToken: part, refreshToken: part, currentUserId: part });
    await draw(<SignedOutLayout />);
    // With a session only the redirect is drawn, so the effect that forgets the user never runs.
    expect(jest.mocked(setWidgetFeed).mock.calls).toEqual(isSignedIn ? [] : [['']]);
    expect(jest.mocked(analytics.setUserId).mock.calls).toEqual(isSignedIn ? [] : [[null]]);
  },
);

/*
 * Draws the registration screen with `never` as the answer to its mutation, so that the form can
 * be changed and the button pressed again after the first request has gone out. Router, ads and
 * analytics are replaced by inert ones.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { draw, never } from '@/frame/testing/draw';

import { SoldierCreateScreen } from './soldier-create-screen';

jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ canGoBack: () => false }),
}));
jest.mock('@/frame/ads/unified-banner-ad', () => ({ UnifiedBannerAd: () => null }));
jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: () => undefined }));

test('a soldier being registered is registered once, whatever is changed meanwhile', async () => {
  const { sent } = await draw(<SoldierCreateScreen />, { createSoldierV2: never });
  const button = screen.getByRole('button', { name: '등록' });
  const register = () => act(async () => fireEvent.press(button));
  await register();
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: '장교' })));
  expect(screen.getByRole('radio', { name: '장교' })).toBeChecked();
  // The form now holds another kind of soldier, so its values differ from those already sent.
  await register();
  expect(sent('CreateSoldier')).toHaveLength(1);
});

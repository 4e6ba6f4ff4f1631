import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import i18n from 'i18next';

import { openInAppBrowser } from '@/device/browser';
import { openMail } from '@/device/mail';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useSettingsStore } from '@/frame/settings/settings-store';
import { type Answers, draw } from '@/frame/testing/draw';

import { SettingsScreen } from './settings-screen';

jest.mock('expo-router', () => ({
  useNavigation: () => ({ isFocused: () => true }),
  router: { push: jest.fn() },
}));
const mockRegion = { isInKorea: true };
jest.mock('@/device/region', () => ({
  get isInKorea() {
    return mockRegion.isInKorea;
  },
}));
jest.mock('@/device/browser', () => ({ openInAppBrowser: jest.fn(async () => undefined) }));
jest.mock('@/device/mail', () => ({ openMail: jest.fn() }));
jest.mock('@/device/crash-reports', () => ({}));
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { warning: jest.fn() } }));
jest.mock('@/frame/ads/unified-banner-ad', () => ({ UnifiedBannerAd: () => null }));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: jest.fn() }));
jest.mock('@/device/analytics', () => ({ analytics: {} }));
jest.mock('@/frame/session/current-user', () => ({
  useCurrentUser: () => ({ email: 'a@example.com', communityGroup: { id: 7 } }),
}));

const notice = { id: 1, type: 'NOTICE', title: '점검', content: null, url: null };
const answers = (config: string | null): Answers => ({ remoteConfig: config, getLatestToastNotice: notice });
const row = (name: string | RegExp) => screen.queryByRole('button', { name });

beforeEach(() => {
  jest.clearAllMocks();
  mockRegion.isInKorea = true;
  useSettingsStore.setState({ isTestMode: false });
});

test.each([
  [true, 'true', true, true],
  [true, 'TRUE', false, false],
  [true, null, false, false],
  [false, 'true', false, true],
])('in Korea: %s, switched on: %s', async (isInKorea, config, hasDelivery, hasLetters) => {
  mockRegion.isInKorea = isInKorea;
  const { sent } = await draw(<SettingsScreen />, answers(config));
  expect(row(/택배/) !== null).toBe(hasDelivery);
  expect(row(/편지/) !== null).toBe(hasLetters);
  expect(sent('GetFeatureDeliveryRemoteConfig')).toHaveLength(isInKorea ? 1 : 0);
});

test('the test mode changes title, rows and notice at once', async () => {
  const { sent } = await draw(<SettingsScreen />, answers(null));
  expect(screen.queryByText(/TEST/)).toBeNull();
  await act(async () => useSettingsStore.getState().actions.toggleTestMode());
  expect(screen.getByText('설정 (TEST MODE)')).toBeVisible();
  expect(screen.getAllByText(/^\[TEST\]/)).toHaveLength(5);
  expect(sent('GetLatestToastNotice')).toEqual([
    { communityGroupId: 7, isPublished: true },
    { communityGroupId: 7, isPublished: false },
  ]);
});

test.each([
  ['ja', 'https://www.bramvelt.example/en/terms'],
  ['ko', 'https://www.bramvelt.example/terms'],
])('the terms for %s', async (language, url) => {
  await act(() => i18n.changeLanguage(language));
  await draw(<SettingsScreen />, answers(null));
  fireEvent.press(screen.getByText('이용약관'));
  expect(openInAppBrowser).toHaveBeenCalledWith(url, expect.anything());
});

test('a device without a mail program says so', async () => {
  jest.mocked(openMail).mockResolvedValue(false);
  await draw(<SettingsScreen />, answers(null));
  await act(async () => fireEvent.press(screen.getByText('문의하기')));
  expect(AlertDialog.warning).toHaveBeenCalledTimes(1);
  expect(router.push).not.toHaveBeenCalled();
});

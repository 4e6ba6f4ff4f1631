import AsyncStorage from '@react-native-async-storage/async-storage';

import { useSelectedLanguageStore } from '../languages/selected-language-store';
import { useAuthTokenStore } from '../session/auth-token-store';
import { useSettingsStore } from '../settings/settings-store';

import { resetDeviceStorage } from './reset-device-storage';

test('a reset forgets all but the session and, until the next start, the test mode', async () => {
  const { selectedLanguage } = useSelectedLanguageStore.getState();
  useSelectedLanguageStore.getState().actions.setSelectedLanguage('fr');
  useSettingsStore.getState().actions.toggleTestMode();
  useAuthTokenStore.setState({ accessToken: 'a' });
  await AsyncStorage.setItem('key:vacations', '[]');

  await resetDeviceStorage();
  await new Promise(setImmediate);
  expect(await AsyncStorage.getItem('key:vacations')).toBeNull();
  expect(await AsyncStorage.getItem('global:setting')).toBeNull();
  expect(await AsyncStorage.getItem('global:selectedLanguage')).toContain(`"${selectedLanguage}"`);
  expect(useSettingsStore.getState().isTestMode).toBe(true);
  expect(useAuthTokenStore.getState().accessToken).toBe('a');
});

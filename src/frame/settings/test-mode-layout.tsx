import { Redirect, Stack } from 'expo-router';
import { View } from 'react-native';

import { hideSplashScreen } from '@/device/splash-screen';

import { useIsTestMode } from './settings-store';

/** The staff's pages are there in test mode only. */
export function TestModeLayout() {
  if (!useIsTestMode()) return <Redirect href="/" />;
  return (
    <View className="flex-1" onLayout={hideSplashScreen}>
      <Stack screenOptions={{ headerShown: false }} />
    </View>
  );
}

import { Redirect, Stack } from 'expo-router';

import { useIsTestMode } from './settings-store';

/** The staff's pages are there in test mode only. */
export function TestModeLayout() {
  if (!useIsTestMode()) return <Redirect href="/" />;
  return <Stack screenOptions={{ headerShown: false }} />;
}

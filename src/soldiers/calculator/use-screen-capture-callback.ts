import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { watchScreenshots } from '@/device/screenshots';

/** Calls back for each screenshot that the user takes of this screen. */
export function useScreenCaptureCallback(callback: () => void) {
  useFocusEffect(useCallback(() => watchScreenshots(callback), [callback]));
}

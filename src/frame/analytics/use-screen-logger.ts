import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { analytics } from '@/device/analytics';

/** Records a screen view at every change of the path. */
export function useScreenLogger() {
  const path = usePathname();
  useEffect(() => {
    analytics.logScreenView(path).catch(() => undefined);
  }, [path]);
}

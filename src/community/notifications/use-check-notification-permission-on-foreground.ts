import { useEffect, useState } from 'react';

import { watchForeground } from '@/device/foreground';
import { isNotificationPermissionGranted } from '@/device/notifications';

/** Whether the phone lets the app notify. Asks again when the person comes back, maybe from the settings. */
export function useCheckNotificationPermissionOnForeground() {
  const [hasNotificationPermission, setHasNotificationPermission] = useState(false);
  const check = () => isNotificationPermissionGranted().then(setHasNotificationPermission, () => undefined);
  useEffect(() => {
    void check();
    return watchForeground({ onReturn: () => void check() });
  }, []);
  return { hasNotificationPermission, check };
}

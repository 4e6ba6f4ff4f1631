import { useSyncExternalStore } from 'react';

import { watchForeground } from '@/device/foreground';
import { dayOnDevice, plusDays, startOnDevice } from '@/service-calendar/day-keys';

const getToday = () => dayOnDevice(Date.now());

function watchDays(onChange: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const arm = () => {
    clearTimeout(timer);
    const midnight = startOnDevice(plusDays(getToday(), 1)).getTime();
    timer = setTimeout(() => {
      onChange();
      arm();
    }, midnight - Date.now());
  };
  arm();
  // A phone's timers stand still while it sleeps.
  const stopWatching = watchForeground({
    onReturn: () => {
      onChange();
      arm();
    },
  });
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
}

/** Today on the device's calendar as "yyyy-MM-dd". It draws anew at midnight. */
export const useToday = () => useSyncExternalStore(watchDays, getToday);

import { useSyncExternalStore } from 'react';

function subscribe(listener: () => void) {
  addEventListener('online', listener);
  addEventListener('offline', listener);
  return () => {
    removeEventListener('online', listener);
    removeEventListener('offline', listener);
  };
}

const isOnline = () => navigator.onLine;

export const useIsInternetReachable = (): boolean | null => useSyncExternalStore(subscribe, isOnline);

export function watchInternetReachability(listener: (isReachable: boolean | null) => void) {
  listener(isOnline());
  return subscribe(() => listener(isOnline()));
}

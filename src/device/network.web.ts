/*
 * Reports the browser's online state at once, then at each change until the returned function
 * removes both listeners.
 */
import type * as phone from './network';

export const watchInternetReachability: typeof phone.watchInternetReachability = (listener) => {
  const tell = () => listener(navigator.onLine);
  tell();
  addEventListener('online', tell);
  addEventListener('offline', tell);
  return () => {
    removeEventListener('online', tell);
    removeEventListener('offline', tell);
  };
};

import { useEffect } from 'react';

import { watchForeground } from '@/device/foreground';

/** Keeps the last words of whoever leaves the screen or the app: the system may end one that nobody looks at. */
export function useKeepUnsaved(keepUnsaved: () => void) {
  useEffect(() => {
    const stopWatching = watchForeground({ onLeave: keepUnsaved, onReturn: () => undefined });
    return () => {
      stopWatching();
      keepUnsaved();
    };
  }, [keepUnsaved]);
}

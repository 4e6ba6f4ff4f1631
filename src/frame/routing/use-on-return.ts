import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { watchForeground } from '@/device/foreground';

/** Calls back when the person sees the screen again, after another one or another app; not when it first shows. */
export function useOnReturn(onReturn: () => void) {
  const isFocused = useIsFocused();
  const hasShown = useRef(false);
  const report = useEffectEvent(onReturn);
  useEffect(() => {
    if (!isFocused) return undefined;
    if (hasShown.current) report();
    hasShown.current = true;
    return watchForeground({ onReturn: () => report() });
  }, [isFocused]);
}

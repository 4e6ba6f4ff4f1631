import { useEffect, useEffectEvent } from 'react';

/**
 * Calls back once the screen has gone. The navigator's own event doesn't come when a browser goes back. A form on the
 * screen, which goes after this hook, has put its last words away by then.
 */
export function useOnExit(onExit: () => void) {
  const report = useEffectEvent(onExit);
  useEffect(() => () => queueMicrotask(report), []);
}

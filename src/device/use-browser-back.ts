import { useEffect, useEffectEvent } from 'react';

interface NavigateEvent extends Event {
  navigationType: 'push' | 'replace' | 'reload' | 'traverse';
  userInitiated: boolean;
  destination: { index: number };
}

declare global {
  // Not every browser has it yet, nor the compiler's own types.
  var navigation: (EventTarget & { currentEntry: { index: number } | null }) | undefined;
}

/** What is open, the topmost last. */
const open: (() => void)[] = [];

/** Closes the topmost layer when the browser's own "back" is used, and stays on the page. */
export function useBrowserBack(close: () => void) {
  const onBack = useEffectEvent(close);

  useEffect(() => {
    const layer = () => onBack();
    const listener = (event: Event) => {
      const { navigationType, userInitiated, destination } = event as NavigateEvent;
      const isBack =
        // The router, too, goes back in the history after it has left a screen.
        userInitiated &&
        navigationType === 'traverse' &&
        destination.index < (globalThis.navigation?.currentEntry?.index ?? 0);
      // The browser lets a page hold somebody back only once for each press on it.
      if (!isBack || !event.cancelable || open.at(-1) !== layer) return;
      event.preventDefault();
      layer();
    };
    open.push(layer);
    globalThis.navigation?.addEventListener('navigate', listener);
    return () => {
      open.splice(open.indexOf(layer), 1);
      globalThis.navigation?.removeEventListener('navigate', listener);
    };
  }, []);
}

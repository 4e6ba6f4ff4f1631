import { useSyncExternalStore } from 'react';

export interface LiveTextProps {
  subscribe: (onChange: () => void) => () => void;
  read: () => string;
}

/** Words inside a `Text` that change many times a second. Nothing around them is drawn again. */
export function LiveText({ subscribe, read }: LiveTextProps) {
  return useSyncExternalStore(subscribe, read);
}

import { useRef } from 'react';

import type { useBottomSheetRef } from './bottom-sheet';

/** While a sheet sinks away, its buttons can still be hit. */
const SINKING_MS = 500;

/** Ends a sheet with an action that runs once, however often its button is pressed. */
export function useDismissThen(ref: ReturnType<typeof useBottomSheetRef>) {
  const dismissedAt = useRef(0);
  const next = useRef<() => void>(undefined);

  function dismissOnce() {
    if (Date.now() - dismissedAt.current < SINKING_MS) return false;
    dismissedAt.current = Date.now();
    ref.current?.dismiss();
    return true;
  }
  return {
    /** Runs the action at once. */
    dismissWith: (action: () => void) => {
      if (dismissOnce()) action();
    },
    /** Runs the action when the sheet has gone: the next sheet would fight with it over the focus. */
    dismissThen: (action: () => void) => {
      if (dismissOnce()) next.current = action;
    },
    /** For the sheet. */
    onDismiss: () => {
      const action = next.current;
      next.current = undefined;
      action?.();
    },
  };
}

import { watchForeground } from '@/device/foreground';

import { Toast, ToastButton, ToastButtonText } from './toast';

interface UndoToast {
  description: string;
  /** On the button. */
  undoText: string;
  visibilityTime?: number;
  onUndo: () => void;
  /** Runs when it is too late to undo, whatever screen shows by then. */
  onExpire: () => void;
}

/** Tells of something done that can still be taken back. Exactly one of the two functions runs, once. */
export function showUndoToast({ undoText, onUndo, onExpire, ...toast }: UndoToast) {
  let isOpen = true;
  const end = (next: () => void) => {
    if (!isOpen) return;
    isOpen = false;
    stopWatching();
    Toast.hide();
    next();
  };
  // The phone may end an app that has been left, and the time of the toast with it.
  const stopWatching = watchForeground({ onLeave: () => end(onExpire), onReturn: () => undefined });
  Toast.show({
    ...toast,
    right: (
      <ToastButton onPress={() => end(onUndo)}>
        <ToastButtonText>{undoText}</ToastButtonText>
      </ToastButton>
    ),
    onHide: () => end(onExpire),
  });
}

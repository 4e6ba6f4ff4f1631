import { AppState } from 'react-native';

interface ForegroundListeners {
  onLeave?: () => void;
  onReturn: () => void;
}

const isAway = (state: string | null) => state === 'inactive' || state === 'background';

/** Tells when the user leaves the app and comes back; answers the function that ends it. */
export function watchForeground({ onLeave, onReturn }: ForegroundListeners) {
  let wasAway = isAway(AppState.currentState);
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' && wasAway) onReturn();
    if (isAway(state) && !wasAway) onLeave?.();
    wasAway = isAway(state);
  });
  return () => subscription.remove();
}

/** Settles when the user has left the app and come back. */
export const whenBackInFront = () =>
  new Promise<void>((resolve) => {
    const stop = watchForeground({
      onReturn: () => {
        stop();
        resolve();
      },
    });
  });

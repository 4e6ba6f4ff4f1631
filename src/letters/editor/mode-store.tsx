/*
 * Holds which of two modes the editor is in, beginning with writing. While papers are being
 * chosen, a component without output logs the visit and listens to the back button.
 */
import { type ReactNode, useEffect } from 'react';

import { watchBackButton } from '@/device/back-button';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { createProvidedStore } from '@/frame/storage/provided';

/** Writing the letter, or choosing its papers. */
type Mode = 'edit' | 'decorate';

interface ModeStore {
  mode: Mode;
  actions: { setMode: (mode: Mode) => void };
}

const { Provider, useSelect } = createProvidedStore<ModeStore>('Missing ModeStoreProvider', () => (set) => ({
  mode: 'edit',
  actions: { setMode: (mode) => set({ mode }) },
}));

export const useMode = () => useSelect((state) => state.mode);
export const useModeActions = () => useSelect((state) => state.actions);

/**
 * The visit is a component of its own because it reads the store, which can be done only below the
 * Provider.
 */
export function ModeStoreProvider({ children }: { children: ReactNode }) {
  return (
    <Provider>
      <DecorateModeVisit />
      {children}
    </Provider>
  );
}

/** The back button leads from the papers to the letter, and only then off the screen. */
function DecorateModeVisit() {
  const isDecorating = useMode() === 'decorate';
  const { setMode } = useModeActions();
  useEffect(() => {
    if (!isDecorating) return;
    void logEvent(LogEvent.pv.letterWriteDecorator);
    // The returned function is the effect's cleanup, so the listening ends with the mode or the
    // screen.
    return watchBackButton(() => setMode('edit'));
  }, [isDecorating, setMode]);
  return null;
}

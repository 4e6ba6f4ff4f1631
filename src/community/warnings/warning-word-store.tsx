/*
 * Holds whether the warning dialog is open and the words it lists. The check before sending opens
 * it with the words found, and the dialog reads them through the hooks.
 */
import { createProvidedStore } from '@/frame/storage/provided';

interface WarningWordDialogStateStore {
  isOpen: boolean;
  /**
   * A list here, which the dialog joins with commas; null while nothing is asked.
   */
  warningWords: readonly string[] | null;
  actions: { open: (warningWords: readonly string[]) => void; close: () => void };
}

const { Provider, useSelect } = createProvidedStore<WarningWordDialogStateStore>(
  'Missing WarningWordDialogStateStoreProvider',
  () => (set) => ({
    isOpen: false,
    warningWords: null,
    actions: {
      open: (warningWords) => set({ isOpen: true, warningWords }),
      // Drops the words along with the flag, so closed always means no words.
      close: () => set({ isOpen: false, warningWords: null }),
    },
  }),
);

/** The words about which a writer is asked before the text is sent. */
export const StateStoreProvider = Provider;
export const useIsOpen = () => useSelect((state) => state.isOpen);
export const useWarningWords = () => useSelect((state) => state.warningWords);
export const useActions = () => useSelect((state) => state.actions);

/*
 * Holds whether the prohibited word dialog is open and which words it names. The provider supplies
 * the store, and the hooks below let components read one part each.
 */
import { createProvidedStore } from '@/frame/storage/provided';

interface ProhibitedWordDialogStateStore {
  isOpen: boolean;
  /** As the dialog shows them. */
  prohibitedWords: string | null;
  actions: { open: (prohibitedWords: string) => void; close: () => void };
}

const { Provider, useSelect } = createProvidedStore<ProhibitedWordDialogStateStore>(
  'Missing ProhibitedWordDialogStateStoreProvider',
  () => (set) => ({
    isOpen: false,
    prohibitedWords: null,
    actions: {
      // Flag and words change in one step, so the dialog doesn't open with the words of an earlier
      // refusal.
      open: (prohibitedWords) => set({ isOpen: true, prohibitedWords }),
      close: () => set({ isOpen: false, prohibitedWords: null }),
    },
  }),
);

/** The words for which the back-end refused a text. */
export const ProhibitedWordDialogStateStoreProvider = Provider;
export const useIsOpen = () => useSelect((state) => state.isOpen);
export const useProhibitedWords = () => useSelect((state) => state.prohibitedWords);
/**
 * Neither action replaces this object, so a component that only opens or closes needn't follow the
 * state.
 */
export const useProhibitedWordDialogStateActions = () => useSelect((state) => state.actions);

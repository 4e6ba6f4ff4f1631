import { createProvidedStore } from '@/frame/storage/provided';

interface ReaderStore {
  /** The letter that is being read. The screen's address goes on naming the first one. */
  selectedLetterId: number;
  /** Whether the bars and arrows around the letter show. */
  isNavVisible: boolean;
  /** Whether the list at the side is drawn out. */
  isListOpen: boolean;
  actions: {
    setSelectedLetterId: (id: number) => void;
    toggleIsNavVisible: () => void;
    setIsListOpen: (isOpen: boolean) => void;
  };
}

const store = createProvidedStore<ReaderStore, { letterId: number }>(
  'Missing ReaderStoreProvider',
  ({ letterId }) =>
    (set) => ({
      selectedLetterId: letterId,
      isNavVisible: false,
      isListOpen: false,
      actions: {
        setSelectedLetterId: (selectedLetterId) => set({ selectedLetterId }),
        toggleIsNavVisible: () => set(({ isNavVisible }) => ({ isNavVisible: !isNavVisible })),
        setIsListOpen: (isListOpen) => set({ isListOpen }),
      },
    }),
);

export const ReaderStoreProvider = store.Provider;
export const useSelectedLetterId = () => store.useSelect((state) => state.selectedLetterId);
export const useIsNavVisible = () => store.useSelect((state) => state.isNavVisible);
export const useIsListOpen = () => store.useSelect((state) => state.isListOpen);
export const useReaderActions = () => store.useSelect((state) => state.actions);

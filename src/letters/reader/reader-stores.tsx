/*
 * Holds three small states of the reader in stores of their own: the selected letter, whether the
 * nav shows, and whether the list is open. Each has a provider, a hook for its value and a hook
 * for its actions, so a component follows only the state it selects. The actions hand over just
 * the changed field and count on the rest being kept.
 */
import { createProvidedStore } from '@/frame/storage/provided';

interface LetterStateStore {
  selectedLetterId: number;
  actions: { setSelectedLetterId: (id: number) => void };
}

/**
 * The provider's letterId is only the starting value; from then on setSelectedLetterId decides.
 */
const letterState = createProvidedStore<LetterStateStore, { letterId: number }>(
  'Missing LetterStateStoreProvider',
  ({ letterId }) =>
    (set) => ({
      selectedLetterId: letterId,
      actions: { setSelectedLetterId: (selectedLetterId) => set({ selectedLetterId }) },
    }),
);

/** The letter that is being read. The screen's address goes on naming the first one. */
export const LetterStateStoreProvider = letterState.Provider;
export const useSelectedLetterId = () => letterState.useSelect((state) => state.selectedLetterId);
export const useLetterStateActions = () => letterState.useSelect((state) => state.actions);

interface NavVisibleStateStore {
  isNavVisible: boolean;
  actions: { toggleIsNavVisible: () => void };
}

/**
 * The new value is worked out from the state at that moment, so two quick taps go from false to
 * true and back to false.
 */
const navVisibleState = createProvidedStore<NavVisibleStateStore>(
  'Missing NavVisibleStateStoreProvider',
  () => (set) => ({
    isNavVisible: false,
    actions: { toggleIsNavVisible: () => set(({ isNavVisible }) => ({ isNavVisible: !isNavVisible })) },
  }),
);

/** Whether the bars and arrows around the letter show. */
export const NavVisibleStateStoreProvider = navVisibleState.Provider;
export const useIsNavVisible = () => navVisibleState.useSelect((state) => state.isNavVisible);
export const useNavVisibleStateActions = () => navVisibleState.useSelect((state) => state.actions);

interface ListDrawerStateStore {
  isOpen: boolean;
  actions: { setIsOpen: (isOpen: boolean) => void };
}

/**
 * The value is set, not toggled: reporting the same state twice changes nothing.
 */
const listDrawerState = createProvidedStore<ListDrawerStateStore>(
  'Missing ListDrawerStateStoreProvider',
  () => (set) => ({ isOpen: false, actions: { setIsOpen: (isOpen) => set({ isOpen }) } }),
);

export const ListDrawerStateStoreProvider = listDrawerState.Provider;
export const useIsOpen = () => listDrawerState.useSelect((state) => state.isOpen);
export const useListDrawerStateActions = () => listDrawerState.useSelect((state) => state.actions);

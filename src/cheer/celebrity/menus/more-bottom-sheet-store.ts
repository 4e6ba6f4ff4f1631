import { createProvidedStore } from '@/frame/storage/provided';

interface SelectedCheerMessage {
  cheerMessageId: number;
  /** -1 when the writer isn't known any more. */
  userId: number;
  userName: string;
}

interface MoreBottomSheetStore {
  selected: SelectedCheerMessage | null;
  actions: { setSelectedCheerMessage: (message: SelectedCheerMessage) => void };
}

const { Provider, useSelect } = createProvidedStore<MoreBottomSheetStore>(
  'Missing MoreBottomSheetStoreProvider',
  () => (set) => ({
    selected: null,
    actions: { setSelectedCheerMessage: (selected) => set({ selected }) },
  }),
);

/** Remembers for one page the message whose menu was opened last. */
export const MoreBottomSheetStoreProvider = Provider;
export const useMoreBottomSheetActions = () => useSelect((state) => state.actions);
export const useSelectedCheerMessageId = () => useSelect(({ selected }) => selected?.cheerMessageId ?? null);
export const useSelectedUserId = () => useSelect(({ selected }) => selected?.userId ?? null);
export const useSelectedUserName = () => useSelect(({ selected }) => selected?.userName ?? null);

/*
 * Holds the selected letters of a conversation together with their authors' mailboxes, shared
 * below one provider. Actions build a new array each time, so a selection read before a reset can
 * still be used after it.
 */
import { createProvidedStore } from '@/frame/storage/provided';

export interface SelectedLetter {
  letterId: number;
  fromMailboxId: number;
}

interface DeleteStateStore {
  selectedData: readonly SelectedLetter[];
  actions: {
    add: (letters: readonly SelectedLetter[]) => void;
    remove: (letterIds: readonly number[]) => void;
    reset: () => void;
  };
}

const store = createProvidedStore<DeleteStateStore>('Missing DeleteStateStoreProvider', () => (set) => ({
  selectedData: [],
  actions: {
    add: (letters) => set(({ selectedData }) => ({ selectedData: [...selectedData, ...letters] })),
    // Matches by letter id only, so a caller needn't know the author. Ids that aren't selected are
    // ignored.
    remove: (letterIds) =>
      set(({ selectedData }) => ({
        selectedData: selectedData.filter(({ letterId }) => !letterIds.includes(letterId)),
      })),
    reset: () => set({ selectedData: [] }),
  },
}));

/** The letters selected in one conversation, with who wrote them: that decides which side deletes. */
export const DeleteStateStoreProvider = store.Provider;
export const useSelectedData = () => store.useSelect((state) => state.selectedData);
export const useDeleteStateActions = () => store.useSelect((state) => state.actions);

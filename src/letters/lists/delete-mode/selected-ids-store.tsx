/*
 * Holds the ids selected for deletion, shared by the components below one provider. Each action
 * replaces the array instead of changing it, so a reader that kept the earlier array still has it
 * whole.
 */
import { createProvidedStore } from '@/frame/storage/provided';

interface DeleteStateStore {
  selectedLetterIds: readonly number[];
  actions: {
    add: (ids: readonly number[]) => void;
    remove: (ids: readonly number[]) => void;
    reset: () => void;
  };
}

const store = createProvidedStore<DeleteStateStore>('Missing DeleteStateStoreProvider', () => (set) => ({
  selectedLetterIds: [],
  actions: {
    // Doesn't look for duplicates: adding [3, 5] to [3] gives [3, 3, 5]. Removing [3] then drops
    // both copies.
    add: (ids) => set(({ selectedLetterIds }) => ({ selectedLetterIds: [...selectedLetterIds, ...ids] })),
    remove: (ids) =>
      set(({ selectedLetterIds }) => ({
        selectedLetterIds: selectedLetterIds.filter((id) => !ids.includes(id)),
      })),
    reset: () => set({ selectedLetterIds: [] }),
  },
}));

/** What is selected in the mailbox's lists: letters, or the partners' mailboxes for whole conversations. */
export const DeleteStateStoreProvider = store.Provider;
export const useSelectedLetterIds = () => store.useSelect((state) => state.selectedLetterIds);
export const useDeleteStateActions = () => store.useSelect((state) => state.actions);

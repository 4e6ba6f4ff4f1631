import { createProvidedStore } from '@/frame/storage/provided';

export interface SoftDeletedCelebrity {
  id: number;
  name: string;
  englishName: string;
}

interface DeleteStateStore {
  /** Whether rows can be chosen now. */
  isChoosing: boolean;
  /** Chosen for removal and hidden, in the order of choosing. */
  softDeletedCelebrities: readonly SoftDeletedCelebrity[];
  /** Those of them whose removal is decided, while it is under way. */
  decidedIds: readonly number[];
  actions: {
    beginChoice: () => void;
    add: (celebrity: SoftDeletedCelebrity) => void;
    /** Forgets what is chosen but not decided. */
    cancelChoice: () => void;
    decide: () => void;
    /** Ends the removal of these: they are gone, or there again. */
    settle: (ids: readonly number[]) => void;
  };
}

const store = createProvidedStore<DeleteStateStore>('Missing DeleteStateStoreProvider', () => (set) => ({
  isChoosing: false,
  softDeletedCelebrities: [],
  decidedIds: [],
  actions: {
    beginChoice: () => set({ isChoosing: true }),
    add: (celebrity) =>
      set(({ softDeletedCelebrities }) => ({
        softDeletedCelebrities: [...softDeletedCelebrities, celebrity],
      })),
    cancelChoice: () =>
      set(({ softDeletedCelebrities, decidedIds }) => ({
        isChoosing: false,
        softDeletedCelebrities: softDeletedCelebrities.filter(({ id }) => decidedIds.includes(id)),
      })),
    decide: () =>
      set(({ softDeletedCelebrities }) => ({
        isChoosing: false,
        decidedIds: softDeletedCelebrities.map(({ id }) => id),
      })),
    settle: (ids) =>
      set(({ softDeletedCelebrities, decidedIds }) => ({
        softDeletedCelebrities: softDeletedCelebrities.filter(({ id }) => !ids.includes(id)),
        decidedIds: decidedIds.filter((id) => !ids.includes(id)),
      })),
  },
}));

export const DeleteStateStoreProvider = store.Provider;
export const useSoftDeletedCelebrities = () => store.useSelect((state) => state.softDeletedCelebrities);
export const useDecidedIds = () => store.useSelect((state) => state.decidedIds);
export const useIsChoosing = () => store.useSelect((state) => state.isChoosing);
/** From the start of a choice until its removal has ended. */
export const useIsDeleting = () =>
  store.useSelect(({ isChoosing, decidedIds }) => isChoosing || decidedIds.length > 0);
export const useDeleteStateActions = () => store.useSelect((state) => state.actions);

import { createProvidedStore } from '@/frame/storage/provided';

export interface SoftDeletedCelebrity {
  id: number;
  name: string;
  englishName: string;
}

interface DeleteStateStore {
  /** Chosen for removal and hidden, in the order of choosing. */
  softDeletedCelebrities: readonly SoftDeletedCelebrity[];
  /** Those of them whose removal is decided, while it is under way. */
  decidedIds: readonly number[];
  /** From the start of a choice until its removal has ended. */
  isDeleting: boolean;
  actions: {
    add: (celebrity: SoftDeletedCelebrity) => void;
    /** Forgets what is chosen but not decided. */
    reset: () => void;
    decide: () => void;
    /** Ends the removal of these: they are gone, or there again. */
    settle: (ids: readonly number[]) => void;
    setIsDeleting: (isDeleting: boolean) => void;
  };
}

const store = createProvidedStore<DeleteStateStore>('Missing DeleteStateStoreProvider', () => (set) => ({
  softDeletedCelebrities: [],
  decidedIds: [],
  isDeleting: false,
  actions: {
    add: (celebrity) =>
      set(({ softDeletedCelebrities }) => ({
        softDeletedCelebrities: [...softDeletedCelebrities, celebrity],
      })),
    reset: () =>
      set(({ softDeletedCelebrities, decidedIds }) => ({
        softDeletedCelebrities: softDeletedCelebrities.filter(({ id }) => decidedIds.includes(id)),
        isDeleting: decidedIds.length > 0,
      })),
    decide: () =>
      set(({ softDeletedCelebrities }) => ({ decidedIds: softDeletedCelebrities.map(({ id }) => id) })),
    settle: (ids) =>
      set(({ softDeletedCelebrities, decidedIds, isDeleting }) => {
        const left = decidedIds.filter((id) => !ids.includes(id));
        return {
          softDeletedCelebrities: softDeletedCelebrities.filter(({ id }) => !ids.includes(id)),
          decidedIds: left,
          isDeleting: isDeleting && left.length > 0,
        };
      }),
    setIsDeleting: (isDeleting) => set({ isDeleting }),
  },
}));

export const DeleteStateStoreProvider = store.Provider;
export const useSoftDeletedCelebrities = () => store.useSelect((state) => state.softDeletedCelebrities);
export const useDecidedIds = () => store.useSelect((state) => state.decidedIds);
export const useIsDeleting = () => store.useSelect((state) => state.isDeleting);
export const useDeleteStateActions = () => store.useSelect((state) => state.actions);

import { createProvidedStore } from '@/frame/storage/provided';

/** Stands for the portrait of those without a photo, which is no file. */
export const DEFAULT_PROFILE_IMAGE = 'default';

/** A photo on its way to the back-end. */
export interface PhotoChange {
  /** What to show meanwhile: an address, or `DEFAULT_PROFILE_IMAGE`. */
  uri: string;
}

interface SelectedProfileImageStore {
  /** Whose photo was tapped last. */
  soldierId: number | null;
  /** The change that each soldier's photo shows, which is the one chosen last. */
  changes: ReadonlyMap<number, PhotoChange>;
  actions: {
    setSoldierId: (soldierId: number) => void;
    show: (soldierId: number, change: PhotoChange) => void;
    /** Ends the change, unless another has taken its place. */
    hide: (soldierId: number, change: PhotoChange) => void;
  };
}

const { Provider, useSelect } = createProvidedStore<SelectedProfileImageStore>(
  'Missing SelectedProfileImageStoreProvider',
  () => (set) => ({
    soldierId: null,
    changes: new Map(),
    actions: {
      setSoldierId: (soldierId) => set({ soldierId }),
      show: (soldierId, change) =>
        set(({ changes }) => ({ changes: new Map(changes).set(soldierId, change) })),
      hide: (soldierId, change) =>
        set(({ changes }) => ({
          changes: new Map([...changes].filter(([id, shown]) => id !== soldierId || shown !== change)),
        })),
    },
  }),
);

/** Knows for a screen whose photo is being changed. */
export const SelectedProfileImageStoreProvider = Provider;

export const useSelectedProfileImageSoldierId = () => useSelect((state) => state.soldierId);
/** The photo that is on its way for the soldier tapped last, or null. */
export const useSelectedProfileImageTempUri = (soldierId: number) =>
  useSelect((state) => (state.soldierId === soldierId ? (state.changes.get(soldierId)?.uri ?? null) : null));
export const useSelectedProfileImageActions = () => useSelect((state) => state.actions);

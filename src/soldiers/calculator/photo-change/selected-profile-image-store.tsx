import { createProvidedStore } from '@/frame/storage/provided';

/** Stands for the portrait of those without a photo, which is no file. */
export const DEFAULT_PROFILE_IMAGE = 'default';

interface SelectedProfileImageStore {
  /** Whose photo was tapped last. */
  soldierId: number | null;
  isUploading: boolean;
  /** What to show while the change runs: an address, or `DEFAULT_PROFILE_IMAGE`. */
  tempUri: string | null;
  /** Whom the running change is about: another photo may be tapped meanwhile. */
  changingSoldierId: number | null;
  actions: {
    setSoldierId: (soldierId: number) => void;
    setIsUploading: (isUploading: boolean) => void;
    setTempUri: (tempUri: string | null) => void;
  };
}

const { Provider, useSelect } = createProvidedStore<SelectedProfileImageStore>(
  'Missing SelectedProfileImageStoreProvider',
  () => (set) => ({
    soldierId: null,
    isUploading: false,
    tempUri: null,
    changingSoldierId: null,
    actions: {
      setSoldierId: (soldierId) => set({ soldierId }),
      setIsUploading: (isUploading) =>
        set(({ soldierId }) => ({ isUploading, changingSoldierId: soldierId })),
      setTempUri: (tempUri) => set(({ soldierId }) => ({ tempUri, changingSoldierId: soldierId })),
    },
  }),
);

/** Knows for a screen whose photo is being changed. */
export const SelectedProfileImageStoreProvider = Provider;

const isAbout = (soldierId: number, state: SelectedProfileImageStore) =>
  state.soldierId === soldierId && state.changingSoldierId === soldierId;

export const useSelectedProfileImageSoldierId = () => useSelect((state) => state.soldierId);
export const useSelectedProfileImageIsUploading = (soldierId: number) =>
  useSelect((state) => (isAbout(soldierId, state) ? state.isUploading : null));
export const useSelectedProfileImageTempUri = (soldierId: number) =>
  useSelect((state) => (isAbout(soldierId, state) ? state.tempUri : null));
export const useSelectedProfileImageActions = () => useSelect((state) => state.actions);

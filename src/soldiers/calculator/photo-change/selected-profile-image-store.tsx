import { type PropsWithChildren, useState } from 'react';
import { createStore } from 'zustand';

import { createStoreContext } from '../store-context';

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

const { StoreContext, useStoreContext } = createStoreContext<SelectedProfileImageStore>(
  'SelectedProfileImageStoreProvider',
);

/** Knows for a screen whose photo is being changed. */
export function SelectedProfileImageStoreProvider({ children }: PropsWithChildren) {
  const [store] = useState(() =>
    createStore<SelectedProfileImageStore>((set) => ({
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
    })),
  );
  return <StoreContext value={store}>{children}</StoreContext>;
}

const isAbout = (soldierId: number, state: SelectedProfileImageStore) =>
  state.soldierId === soldierId && state.changingSoldierId === soldierId;

export const useSelectedProfileImageSoldierId = () => useStoreContext((state) => state.soldierId);
export const useSelectedProfileImageIsUploading = (soldierId: number) =>
  useStoreContext((state) => (isAbout(soldierId, state) ? state.isUploading : null));
export const useSelectedProfileImageTempUri = (soldierId: number) =>
  useStoreContext((state) => (isAbout(soldierId, state) ? state.tempUri : null));
export const useSelectedProfileImageActions = () => useStoreContext((state) => state.actions);

/*
 * Keeps a map from soldier id to photo address in a zustand store that is saved on the device.
 * Components read the map and the actions through separate hooks, and can ask whether the saved
 * map has been loaded yet. Each action puts a new map in the store, which triggers both the
 * re-render and the save.
 */
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorageWithMap, useHasHydrated } from '@/frame/storage/persisted';

interface TemporaryProfileImageStore {
  /** Photos kept on this device alone, by the soldier's id as text. They are shown before the stored ones. */
  temporaryProfileImage: ReadonlyMap<string, string>;
  actions: {
    setTemporaryProfileImage: (soldierId: string, address: string) => void;
    deleteTemporaryProfileImage: (soldierId: string) => void;
  };
}

export const useTemporaryProfileImageStore = create<TemporaryProfileImageStore>()(
  persist(
    (set) => ({
      temporaryProfileImage: new Map(),
      actions: {
        // Copies before setting: a change inside the old map would keep its identity, and
        // subscribers would see nothing new. An existing id is overwritten.
        setTemporaryProfileImage: (soldierId, address) =>
          set(({ temporaryProfileImage }) => ({
            temporaryProfileImage: new Map(temporaryProfileImage).set(soldierId, address),
          })),
        // An id without a photo is no error; the result is then an equal copy.
        deleteTemporaryProfileImage: (soldierId) =>
          set(({ temporaryProfileImage }) => ({
            temporaryProfileImage: new Map([...temporaryProfileImage].filter(([id]) => id !== soldierId)),
          })),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.calculator.temporaryProfileImage,
      storage: deviceStorageWithMap('temporaryProfileImage'),
      // Only the map is saved. The actions are functions, which JSON can't hold, and they stay in
      // place when the saved part is merged back in.
      partialize: ({ temporaryProfileImage }) => ({ temporaryProfileImage }),
    },
  ),
);

/** Whether the photos were read back from the device. */
export const useIsTemporaryProfileImageHydrated = () => useHasHydrated(useTemporaryProfileImageStore);
export const useTemporaryProfileImage = () =>
  useTemporaryProfileImageStore((state) => state.temporaryProfileImage);
/**
 * The actions object is never replaced, so components that use only this hook don't re-render when
 * a photo changes.
 */
export const useTemporaryProfileImageActions = () => useTemporaryProfileImageStore((state) => state.actions);

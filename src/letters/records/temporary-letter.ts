import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorageWithMap, followOtherTabs } from '@/frame/storage/persisted';

import type { EditModeFormValues } from './letter';

interface TemporaryLetterStore {
  /** Unfinished letters, by the public address of the mailbox that they are for. */
  temporaryLetter: ReadonlyMap<string, EditModeFormValues>;
  actions: {
    update: (secureId: string, values: EditModeFormValues) => void;
    reset: (secureId: string) => void;
  };
}

export const useTemporaryLetterStore = create<TemporaryLetterStore>()(
  persist(
    (set) => ({
      temporaryLetter: new Map(),
      actions: {
        update: (secureId, values) =>
          set(({ temporaryLetter }) => ({ temporaryLetter: new Map(temporaryLetter).set(secureId, values) })),
        reset: (secureId) =>
          set(({ temporaryLetter }) => ({
            temporaryLetter: new Map([...temporaryLetter].filter(([address]) => address !== secureId)),
          })),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.letter.temporaryLetter,
      storage: deviceStorageWithMap('temporaryLetter'),
      partialize: ({ temporaryLetter }) => ({ temporaryLetter }),
    },
  ),
);

// They would write each other's letters away.
followOtherTabs(useTemporaryLetterStore);

export const useTemporaryLetter = () => useTemporaryLetterStore((state) => state.temporaryLetter);
export const useTemporaryLetterActions = () => useTemporaryLetterStore((state) => state.actions);

/*
 * Remembers on the device, for each user, when they last sent a letter to each mailbox. An update
 * goes through the action into the map, and persist writes the map to storage.
 */
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorageWithNestedMap, onceHydrated } from '@/frame/storage/persisted';

import { type TimesByUser, withTime } from '@/frame/storage/times-by-user';

interface LastSentLetterStore {
  /** When the newest letter to each mailbox was sent. */
  lastSentLetter: TimesByUser;
  actions: { updateLastSentLetter: (userId: string, secureId: string, createdAt: string) => void };
}

export const useLastSentLetterStore = create<LastSentLetterStore>()(
  persist(
    (set, _get, store) => ({
      lastSentLetter: new Map(),
      actions: {
        // Stored state is read asynchronously and then laid over the current one, so an update
        // made before that could be lost. It is therefore handed to onceHydrated as a callback.
        updateLastSentLetter: (userId, secureId, createdAt) =>
          onceHydrated(store, () =>
            set(({ lastSentLetter }) => ({
              lastSentLetter: withTime(lastSentLetter, userId, secureId, createdAt),
            })),
          ),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.letter.lastSentLetter,
      storage: deviceStorageWithNestedMap('lastSentLetter'),
      // Only the times are stored: the actions are functions and are made anew at each start.
      partialize: ({ lastSentLetter }) => ({ lastSentLetter }),
    },
  ),
);

export const useLastSentLetter = () => useLastSentLetterStore((state) => state.lastSentLetter);
export const useLastSentLetterActions = () => useLastSentLetterStore((state) => state.actions);

/*
 * Remembers on the device, for each user, when they last visited each mailbox. It works like the
 * store for sent letters, except that the time is taken here and not passed in by the caller.
 */
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorageWithNestedMap, onceHydrated } from '@/frame/storage/persisted';

import { type TimesByUser, withTime } from '@/frame/storage/times-by-user';

interface LastVisitedMailboxStore {
  /** When each mailbox was last visited. */
  lastVisitedMailbox: TimesByUser;
  actions: { updateLastVisitedMailbox: (userId: string, secureId: string) => void };
}

export const useLastVisitedMailboxStore = create<LastVisitedMailboxStore>()(
  persist(
    (set, _get, store) => ({
      lastVisitedMailbox: new Map(),
      actions: {
        updateLastVisitedMailbox: (userId, secureId) => {
          // Taken before onceHydrated, not inside its callback: if the update has to wait for the
          // storage, the time is still that of the visit.
          const visitedAt = new Date().toISOString();
          onceHydrated(store, () =>
            set(({ lastVisitedMailbox }) => ({
              lastVisitedMailbox: withTime(lastVisitedMailbox, userId, secureId, visitedAt),
            })),
          );
        },
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.letter.lastVisitedMailbox,
      storage: deviceStorageWithNestedMap('lastVisitedMailbox'),
      // The actions stay out of the storage, which couldn't hold functions; the map is all that
      // has to outlast the app.
      partialize: ({ lastVisitedMailbox }) => ({ lastVisitedMailbox }),
    },
  ),
);

export const useLastVisitedMailbox = () => useLastVisitedMailboxStore((state) => state.lastVisitedMailbox);
export const useLastVisitedMailboxActions = () => useLastVisitedMailboxStore((state) => state.actions);

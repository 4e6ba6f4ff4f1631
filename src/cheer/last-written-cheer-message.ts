import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorageWithNestedMap, onceHydrated } from '@/frame/storage/persisted';
import { type TimesByUser, withoutTime, withTime } from '@/frame/storage/times-by-user';

interface LastWrittenCheerMessageStore {
  /** When each user last wrote to each celebrity, by the celebrity's id as text. */
  lastWrittenCheerMessage: TimesByUser;
  actions: {
    updateLastWrittenCheerMessage: (userId: string, celebrityId: string, time: string) => void;
    removeLastWrittenCheerMessage: (userId: string, celebrityId: string) => void;
  };
}

export const useLastWrittenCheerMessageStore = create<LastWrittenCheerMessageStore>()(
  persist(
    (set, _get, store) => {
      const change = (edit: (times: TimesByUser) => TimesByUser) =>
        onceHydrated(store, () =>
          set(({ lastWrittenCheerMessage }) => ({ lastWrittenCheerMessage: edit(lastWrittenCheerMessage) })),
        );
      return {
        lastWrittenCheerMessage: new Map(),
        actions: {
          updateLastWrittenCheerMessage: (userId, celebrityId, time) =>
            change((times) => withTime(times, userId, celebrityId, time)),
          removeLastWrittenCheerMessage: (userId, celebrityId) =>
            change((times) => withoutTime(times, userId, celebrityId)),
        },
      };
    },
    {
      name: ASYNC_STORAGE_KEYS.cheer.lastWrittenCheerMessage,
      storage: deviceStorageWithNestedMap('lastWrittenCheerMessage'),
      partialize: ({ lastWrittenCheerMessage }) => ({ lastWrittenCheerMessage }),
    },
  ),
);

export const useLastWrittenCheerMessage = () =>
  useLastWrittenCheerMessageStore((state) => state.lastWrittenCheerMessage);
export const useLastWrittenCheerMessageActions = () =>
  useLastWrittenCheerMessageStore((state) => state.actions);

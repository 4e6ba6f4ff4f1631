/*
 * Remembers on the device which notices have been shown. The keys live in memory as a set and in
 * storage as an array, converted on the way in and out. hasHydrated turns true once reading has
 * ended, and readers must wait for it before they trust the set.
 */
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorage } from '@/frame/storage/persisted';

interface ViewedToastNoticeStore {
  /** Keys of the notices that this device has shown. */
  viewedToastNoticeIds: ReadonlySet<string>;
  /** Part of the state, so that a reset of the stores shows no notice again before the next start. */
  hasHydrated: boolean;
  actions: { addViewedToastNotice: (key: string) => void; hydrate: () => void };
}

const useViewedToastNoticeStore = create<ViewedToastNoticeStore>()(
  persist(
    (set) => ({
      viewedToastNoticeIds: new Set(),
      hasHydrated: false,
      actions: {
        // Copies the set, because a change in place would keep the same reference and subscribers
        // would not notice it.
        addViewedToastNotice: (key) =>
          set(({ viewedToastNoticeIds }) => ({
            viewedToastNoticeIds: new Set(viewedToastNoticeIds).add(key),
          })),
        hydrate: () => set({ hasHydrated: true }),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.toastNotice.viewedToastNoticeIds,
      storage: deviceStorage({
        // JSON would turn a Set into {} and lose the keys.
        replacer: (_, value) => (value instanceof Set ? [...(value as Set<string>)] : value),
        reviver: (key, value) => (key === 'viewedToastNoticeIds' ? new Set(value as string[]) : value),
      }),
      // The actions are functions, which JSON can't hold, and hasHydrated must start as false at
      // each launch.
      partialize: ({ viewedToastNoticeIds }) => ({ viewedToastNoticeIds }),
      // The inner function runs when reading is over, also after a failure. It uses the state from
      // before, which is there in both cases.
      onRehydrateStorage: (state) => () => state.actions.hydrate(),
    },
  ),
);

export const useViewedToastNoticeIds = () => useViewedToastNoticeStore((state) => state.viewedToastNoticeIds);
export const useHasHydrated = () => useViewedToastNoticeStore((state) => state.hasHydrated);
/**
 * The actions object is never replaced, so it is a stable dependency for effects.
 */
export const useViewedToastNoticeActions = () => useViewedToastNoticeStore((state) => state.actions);

import { addDays } from 'date-fns';
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorageWithMap, useHasHydrated } from '@/frame/storage/persisted';

interface CongratsDismissedDatesStore {
  /** When the user had enough of a soldier's congratulations, by the soldier's id as text. */
  congratsDismissedDates: ReadonlyMap<string, string>;
  actions: { dismissCongratsForOneDay: (soldierId: string) => void };
}

export const useCongratsDismissedDatesStore = create<CongratsDismissedDatesStore>()(
  persist(
    (set) => ({
      congratsDismissedDates: new Map(),
      actions: {
        dismissCongratsForOneDay: (soldierId) =>
          set(({ congratsDismissedDates }) => ({
            congratsDismissedDates: new Map(congratsDismissedDates).set(soldierId, new Date().toISOString()),
          })),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.calculator.congratsModalDismiss,
      storage: deviceStorageWithMap('congratsDismissedDates'),
      partialize: ({ congratsDismissedDates }) => ({ congratsDismissedDates }),
    },
  ),
);

export const useCongratsDismissedDates = () =>
  useCongratsDismissedDatesStore((state) => state.congratsDismissedDates);
export const useCongratsDismissedDatesActions = () =>
  useCongratsDismissedDatesStore((state) => state.actions);
/** Whether the dates were read back from the device. */
export const useHasCongratsDismissedDatesStoreHydrated = () => useHasHydrated(useCongratsDismissedDatesStore);

/** Whether the soldier's congratulations rest: until the same time on the next day. */
export function isCongratsDismissed(dismissedDates: ReadonlyMap<string, string>, soldierId: number) {
  const dismissedAt = dismissedDates.get(String(soldierId));
  return dismissedAt !== undefined && new Date() < addDays(dismissedAt, 1);
}

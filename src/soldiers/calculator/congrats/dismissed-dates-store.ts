import { addDays } from 'date-fns';
import { create as createPlainStore } from 'zustand';
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorage } from '@/frame/storage/persisted';

interface CongratsDismissedDatesStore {
  /** When the user had enough of a soldier's congratulations, by the soldier's id as text. */
  congratsDismissedDates: ReadonlyMap<string, string>;
  actions: { dismissCongratsForOneDay: (soldierId: string) => void };
}

// Apart from the store: after a reset of all stores the next user's congratulations would wait for ever.
const useHydration = createPlainStore(() => ({ isOver: false }));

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
      storage: deviceStorage({
        replacer: (_, value) => (value instanceof Map ? Object.fromEntries(value) : value),
        reviver: (key, value) =>
          key === 'congratsDismissedDates' ? new Map(Object.entries(value as Record<string, string>)) : value,
      }),
      partialize: ({ congratsDismissedDates }) => ({ congratsDismissedDates }),
      onRehydrateStorage: () => () => useHydration.setState({ isOver: true }),
    },
  ),
);

export const useCongratsDismissedDates = () =>
  useCongratsDismissedDatesStore((state) => state.congratsDismissedDates);
export const useCongratsDismissedDatesActions = () =>
  useCongratsDismissedDatesStore((state) => state.actions);
/** Whether the dates were read back from the device. */
export const useHasCongratsDismissedDatesStoreHydrated = () => useHydration((state) => state.isOver);

/** Whether the soldier's congratulations rest: until the same time on the next day. */
export function isCongratsDismissed(dismissedDates: ReadonlyMap<string, string>, soldierId: number) {
  const dismissedAt = dismissedDates.get(String(soldierId));
  return dismissedAt !== undefined && new Date() < addDays(dismissedAt, 1);
}

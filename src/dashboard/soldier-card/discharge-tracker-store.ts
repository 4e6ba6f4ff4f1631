/*
 * Remembers on the device whether a soldier on the dashboard has ever been pressed, which ends the
 * tip about it. The flag starts as false, takes the stored value once that has been read, and is
 * stored again when it is set. So false alone can also mean "not read yet".
 */
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorage, useHasHydrated } from '@/frame/storage/persisted';

interface DischargeTrackerStore {
  hasPressedDashboardDischargeTracker: boolean;
  actions: { setHasPressedDashboardDischargeTracker: (hasPressed: boolean) => void };
}

const useDischargeTrackerStore = create<DischargeTrackerStore>()(
  persist(
    (set) => ({
      hasPressedDashboardDischargeTracker: false,
      actions: {
        setHasPressedDashboardDischargeTracker: (hasPressedDashboardDischargeTracker) =>
          set({ hasPressedDashboardDischargeTracker }),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.dashboard.hasPressedDischargeTracker,
      storage: deviceStorage(),
      // Were `actions` saved as JSON, it would come back as an empty object and, in the shallow
      // merge of `persist`, replace the real one.
      partialize: ({ hasPressedDashboardDischargeTracker }) => ({ hasPressedDashboardDischargeTracker }),
    },
  ),
);

export const useHasPressedDashboardDischargeTracker = () =>
  useDischargeTrackerStore((state) => state.hasPressedDashboardDischargeTracker);
/**
 * Setting the flag leaves the `actions` object as it is, so reading it here causes no renders.
 */
export const useHasPressedDashboardDischargeTrackerActions = () =>
  useDischargeTrackerStore((state) => state.actions);
/** Whether the store has been read. Before that, the tip would flash up for people who have dismissed it. */
export const useIsDischargeTrackerKnown = () => useHasHydrated(useDischargeTrackerStore);

import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '../storage/async-storage-keys';
import { create } from '../storage/create';
import { deviceStorage, useHasHydrated } from '../storage/persisted';

interface LastBenefitTabSeenAtStore {
  lastBenefitTabSeenAt: string | null;
  actions: { updateLastBenefitTabSeenAt: () => void };
}

export const useLastBenefitTabSeenAtStore = create<LastBenefitTabSeenAtStore>()(
  persist(
    (set) => ({
      lastBenefitTabSeenAt: null,
      actions: {
        // Returns nothing, as an effect must: a persisted `set` answers with a promise.
        updateLastBenefitTabSeenAt: () => {
          set({ lastBenefitTabSeenAt: new Date().toISOString() });
        },
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.benefit.lastBenefitTabSeenAt,
      storage: deviceStorage(),
      partialize: ({ lastBenefitTabSeenAt }) => ({ lastBenefitTabSeenAt }),
    },
  ),
);

export const useLastBenefitTabSeenAt = () =>
  useLastBenefitTabSeenAtStore((state) => state.lastBenefitTabSeenAt);
/** Until then nobody knows whether the tab was ever shown. */
export const useIsLastBenefitTabSeenAtHydrated = () => useHasHydrated(useLastBenefitTabSeenAtStore);
export const useLastBenefitTabSeenAtActions = () => useLastBenefitTabSeenAtStore((state) => state.actions);

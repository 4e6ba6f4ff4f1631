import { create as createPlainStore } from 'zustand';
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '../storage/async-storage-keys';
import { create } from '../storage/create';
import { deviceStorage } from '../storage/persisted';

interface LastBenefitTabSeenAtStore {
  lastBenefitTabSeenAt: string | null;
  actions: { updateLastBenefitTabSeenAt: () => void };
}

// Apart from the store, so that a reset doesn't take it back.
const useHydration = createPlainStore(() => ({ isOver: false }));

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
      onRehydrateStorage: () => () => useHydration.setState({ isOver: true }),
    },
  ),
);

export const useLastBenefitTabSeenAt = () =>
  useLastBenefitTabSeenAtStore((state) => state.lastBenefitTabSeenAt);
/** Until then nobody knows whether the tab was ever shown. */
export const useIsLastBenefitTabSeenAtHydrated = () => useHydration((state) => state.isOver);
export const useLastBenefitTabSeenAtActions = () => useLastBenefitTabSeenAtStore((state) => state.actions);

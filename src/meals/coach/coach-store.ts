import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorage, useHasHydrated } from '@/frame/storage/persisted';

interface CoachStore {
  hasCompletedOnboarding: boolean;
  actions: { completeOnboarding: () => void };
}

/** Remembers under a key of the device that a coach picture has been seen. */
function createCoachStore(name: string) {
  const useStore = create<CoachStore>()(
    persist(
      (set) => ({
        hasCompletedOnboarding: false,
        actions: { completeOnboarding: () => set({ hasCompletedOnboarding: true }) },
      }),
      {
        name,
        storage: deviceStorage(),
        partialize: ({ hasCompletedOnboarding }) => ({ hasCompletedOnboarding }),
      },
    ),
  );
  return {
    useHasCompletedOnboarding: () => useStore((state) => state.hasCompletedOnboarding),
    useOnboardingActions: () => useStore((state) => state.actions),
    /** Until then the picture would flash up before those who know it. */
    useIsKnown: () => useHasHydrated(useStore),
  };
}

export const homeCoach = createCoachStore(ASYNC_STORAGE_KEYS.food.hasCompletedHomeOnboarding);
export const findMenuCoach = createCoachStore(ASYNC_STORAGE_KEYS.food.hasCompletedFindMenuOnboarding);

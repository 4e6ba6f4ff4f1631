/*
 * Keeps a single on/off choice on the device, on by default, and hands out the flag and its toggle
 * through separate hooks.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { deviceStorage } from '@/frame/storage/persisted';

interface PercentMovementStore {
  isPercentMovementEnabled: boolean;
  actions: { toggle: () => void };
}

// Not of the resettable stores: signing out leaves the choice as it is.
const usePercentMovementStore = create<PercentMovementStore>()(
  persist(
    (set) => ({
      isPercentMovementEnabled: true,
      actions: {
        toggle: () => set((state) => ({ isPercentMovementEnabled: !state.isPercentMovementEnabled })),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.calculator.percentMovement,
      storage: deviceStorage(),
      // Persist merges the stored state shallowly over the initial one, so a stored actions object
      // would replace the one that holds toggle.
      partialize: ({ isPercentMovementEnabled }) => ({ isPercentMovementEnabled }),
    },
  ),
);

export const useIsPercentMovementEnabled = () =>
  usePercentMovementStore((state) => state.isPercentMovementEnabled);
/**
 * Toggling keeps the same actions object, so its readers do not draw again.
 */
export const usePercentMovementActions = () => usePercentMovementStore((state) => state.actions);

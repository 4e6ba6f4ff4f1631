/*
 * Keeps the test-mode flag in the device's storage, so that it outlasts a restart; components read
 * it and its toggle through the hooks.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '../storage/async-storage-keys';
import { deviceStorage } from '../storage/persisted';

interface SettingsStore {
  isTestMode: boolean;
  actions: { toggleTestMode: () => void };
}

// Made without the factory: the staff's reset of the stores keeps them in test mode.
export const useSettingsStore = create<SettingsStore>()(
  persist(
    (set) => ({
      isTestMode: false,
      actions: { toggleTestMode: () => set(({ isTestMode }) => ({ isTestMode: !isTestMode })) },
    }),
    {
      name: ASYNC_STORAGE_KEYS.global.setting,
      storage: deviceStorage(),
      // Only the flag is stored. The actions are made anew at each start, and persist merges the
      // stored flag into them.
      partialize: ({ isTestMode }) => ({ isTestMode }),
    },
  ),
);

export const useIsTestMode = () => useSettingsStore((state) => state.isTestMode);
export const useSettingsActions = () => useSettingsStore((state) => state.actions);

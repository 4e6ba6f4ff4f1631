/*
 * Keeps three on/off display choices of the meal screens in one persisted store, all on until the
 * user changes them. Components reach them through the exported hooks, since the store itself
 * stays private to the module.
 */
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorage } from '@/frame/storage/persisted';

interface FoodSettings {
  showAllergy: boolean;
  showCalorie: boolean;
  showDeliciousMenu: boolean;
  actions: {
    setShowAllergy: (value: boolean) => void;
    setShowCalorie: (value: boolean) => void;
    setShowDeliciousMenu: (value: boolean) => void;
  };
}

const useFoodSettingStore = create<FoodSettings>()(
  persist(
    (set) => ({
      showAllergy: true,
      showCalorie: true,
      showDeliciousMenu: true,
      actions: {
        setShowAllergy: (showAllergy) => set({ showAllergy }),
        setShowCalorie: (showCalorie) => set({ showCalorie }),
        setShowDeliciousMenu: (showDeliciousMenu) => set({ showDeliciousMenu }),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.food.setting,
      storage: deviceStorage(),
      // Functions can't be stored as JSON, so the actions stay out. On loading, persist merges the
      // stored flags shallowly over the initial state, which leaves the actions in place.
      partialize: ({ showAllergy, showCalorie, showDeliciousMenu }) => ({
        showAllergy,
        showCalorie,
        showDeliciousMenu,
      }),
    },
  ),
);

export const useShowAllergy = () => useFoodSettingStore(({ showAllergy }) => showAllergy);
export const useShowCalorie = () => useFoodSettingStore(({ showCalorie }) => showCalorie);
export const useShowDeliciousMenu = () => useFoodSettingStore(({ showDeliciousMenu }) => showDeliciousMenu);
/**
 * No setter replaces the actions object, so a component that uses this hook alone doesn't render
 * again when a flag changes.
 */
export const useFoodSettingActions = () => useFoodSettingStore(({ actions }) => actions);

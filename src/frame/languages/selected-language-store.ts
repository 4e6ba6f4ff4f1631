import { persist } from 'zustand/middleware';

import { getDeviceLocale } from '@/device/locale';

import { ASYNC_STORAGE_KEYS } from '../storage/async-storage-keys';
import { create } from '../storage/create';
import { deviceStorage } from '../storage/persisted';

import { Language } from './languages';

interface SelectedLanguageStore {
  /** May be a code that the app has no table for: the device's own. */
  selectedLanguage: string;
  actions: { setSelectedLanguage: (code: string) => void };
}

export const getDeviceLanguage = (): string => getDeviceLocale().language ?? Language.KO;

export const useSelectedLanguageStore = create<SelectedLanguageStore>()(
  persist(
    (set) => ({
      selectedLanguage: getDeviceLanguage(),
      actions: { setSelectedLanguage: (selectedLanguage) => set({ selectedLanguage }) },
    }),
    {
      name: ASYNC_STORAGE_KEYS.global.selectedLanguage,
      storage: deviceStorage(),
      partialize: ({ selectedLanguage }) => ({ selectedLanguage }),
    },
  ),
);

export const useSelectedLanguage = () => useSelectedLanguageStore((state) => state.selectedLanguage);
export const useSelectedLanguageActions = () => useSelectedLanguageStore((state) => state.actions);

import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '../storage/async-storage-keys';
import { create } from '../storage/create';
import { deviceStorage, useHasHydrated, whenHydrated } from '../storage/persisted';

interface NewCalculatorStore {
  /** Unset until the user has chosen between the new design and the old. */
  isNewCalculator: boolean | undefined;
  actions: { setInitial: (value: boolean) => void; toggle: () => void; reset: () => void };
}

export const useNewCalculatorStore = create<NewCalculatorStore>()(
  persist(
    (set) => ({
      isNewCalculator: undefined,
      actions: {
        setInitial: (isNewCalculator) => set({ isNewCalculator }),
        toggle: () => set((state) => ({ isNewCalculator: !state.isNewCalculator })),
        reset: () => {
          set({ isNewCalculator: undefined });
          // The former choice may still be on its way from the device.
          if (!useNewCalculatorStore.persist.hasHydrated()) {
            void whenHydrated(useNewCalculatorStore).then(() => set({ isNewCalculator: undefined }));
          }
        },
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.calculator.newCalculator,
      storage: deviceStorage(),
      partialize: ({ isNewCalculator }) => ({ isNewCalculator }),
    },
  ),
);

export const useIsNewCalculator = () => useNewCalculatorStore((state) => state.isNewCalculator);
/** Whether the stored choice has been read back. */
export const useIsNewCalculatorHydrated = () => useHasHydrated(useNewCalculatorStore);
export const useNewCalculatorActions = () => useNewCalculatorStore((state) => state.actions);

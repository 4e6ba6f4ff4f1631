import { type PropsWithChildren, useState } from 'react';
import { createStore } from 'zustand';

import { createStoreContext } from './store-context';

interface SelectedSettingButton {
  /** The soldier that the settings sheet is about. */
  soldierId: number | null;
  actions: { setSoldierId: (soldierId: number) => void };
}

const { StoreContext, useStoreContext } = createStoreContext<SelectedSettingButton>(
  'SelectedSettingButtonStoreProvider',
);

export function SelectedSettingButtonStoreProvider({ children }: PropsWithChildren) {
  const [store] = useState(() =>
    createStore<SelectedSettingButton>((set) => ({
      soldierId: null,
      actions: { setSoldierId: (soldierId) => set({ soldierId }) },
    })),
  );
  return <StoreContext value={store}>{children}</StoreContext>;
}

export const useSelectedSettingButtonSoldierId = () => useStoreContext((state) => state.soldierId);
export const useSelectedSettingButtonActions = () => useStoreContext((state) => state.actions);

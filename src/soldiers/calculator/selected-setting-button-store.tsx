/*
 * Shares the id of one soldier among the components below the provider: the action sets it, the
 * selector hook reads it.
 */
import { createProvidedStore } from '@/frame/storage/provided';

interface SelectedSettingButton {
  /** The soldier that the settings sheet is about. */
  soldierId: number | null;
  actions: { setSoldierId: (soldierId: number) => void };
}

const { Provider, useSelect } = createProvidedStore<SelectedSettingButton>(
  'Missing SelectedSettingButtonStoreProvider',
  () => (set) => ({ soldierId: null, actions: { setSoldierId: (soldierId) => set({ soldierId }) } }),
);

export const SelectedSettingButtonStoreProvider = Provider;

/**
 * Null until the first soldier is set; no action makes it null again.
 */
export const useSelectedSettingButtonSoldierId = () => useSelect((state) => state.soldierId);
export const useSelectedSettingButtonActions = () => useSelect((state) => state.actions);

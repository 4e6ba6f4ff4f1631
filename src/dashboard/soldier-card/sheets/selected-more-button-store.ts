/*
 * Carries a soldier from the three dots of a page to the sheet that all pages share. The page sets
 * it and then presents the sheet, which draws from the selector and uses the store itself where it
 * needs the present value after a wait.
 */
import { createProvidedStore } from '@/frame/storage/provided';
import type { HideableSoldier } from '@/soldiers/records/use-hide-percentage';

interface SelectedMoreButton {
  /** Whose three dots were pressed last. */
  soldier: HideableSoldier | null;
  actions: { setSoldier: (soldier: HideableSoldier) => void };
}

/**
 * No action clears the choice, so the last soldier stays selected after the sheet has closed.
 */
const { Provider, useSelect, useStoreApi } = createProvidedStore<SelectedMoreButton>(
  'Missing SelectedMoreButtonStoreProvider',
  () => (set) => ({ soldier: null, actions: { setSoldier: (soldier) => set({ soldier }) } }),
);

export const SelectedMoreButtonStoreProvider = Provider;
export const useSelectedMoreButtonStore = useStoreApi;
export const useSelectedMoreButtonSoldier = () => useSelect((state) => state.soldier);
export const useSelectedMoreButtonActions = () => useSelect((state) => state.actions);

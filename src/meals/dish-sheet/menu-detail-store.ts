/*
 * Carries the chosen dish from where it is pressed to the sheet, and the sheet's ref the other
 * way. A dish is set through the actions before the sheet can show it.
 */
import type { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { createProvidedContext, createProvidedStore } from '@/frame/storage/provided';

/**
 * All three fields must be given together, so a dish without calories or allergies can't keep
 * those of the one before.
 */
interface SelectedMenu {
  menu: string | null;
  calorie: number | null | undefined;
  allergies: readonly string[] | null | undefined;
}

interface SelectedMenuStore extends SelectedMenu {
  actions: { setSelectedMenu: (selected: SelectedMenu) => void };
}

const { Provider, useSelect } = createProvidedStore<SelectedMenuStore>(
  'Missing MenuDetailBottomSheetStoreProvider',
  () => (set) => ({ menu: null, calorie: null, allergies: null, actions: { setSelectedMenu: set } }),
);

export const MenuDetailBottomSheetStoreProvider = Provider;
/**
 * Each hook picks one field, so its reader depends on that field alone.
 */
export const useSelectedMenu = () => useSelect(({ menu }) => menu);
export const useSelectedCalorie = () => useSelect(({ calorie }) => calorie);
export const useSelectedAllergies = () => useSelect(({ allergies }) => allergies);
export const useMenuDetailSheetActions = () => useSelect(({ actions }) => actions);

export const [MenuDetailBottomSheetRefContext, useMenuDetailBottomSheetRefContext] = createProvidedContext<{
  menuDetailBottomSheetRef: ReturnType<typeof useBottomSheetRef>;
}>('Missing MenuDetailBottomSheetRefContextProvider');

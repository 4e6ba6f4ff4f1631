import type { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { createProvidedContext } from '@/frame/storage/provided';

type SheetRef = ReturnType<typeof useBottomSheetRef>;

interface SoldierBottomSheetRefs {
  settingButtonBottomSheetRef: SheetRef;
  changeProfileImageBottomSheetRef: SheetRef;
}

/** The handles of the sheets that a screen keeps for its soldiers. */
export const [SoldierBottomSheetRefsContext, useSoldierBottomSheetRefsContext] =
  createProvidedContext<SoldierBottomSheetRefs>('Missing SoldierBottomSheetRefsContextProvider');

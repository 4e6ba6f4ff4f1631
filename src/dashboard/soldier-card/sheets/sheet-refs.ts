import type { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { createProvidedContext } from '@/frame/storage/provided';

type SheetRef = ReturnType<typeof useBottomSheetRef>;

interface SoldierBottomSheetRefs {
  moreButtonBottomSheetRef: SheetRef;
  changeProfileImageBottomSheetRef: SheetRef;
}

/** The handles of the sheets that the carousel keeps for its soldiers. */
export const [SoldierBottomSheetRefsContext, useSoldierBottomSheetRefsContext] =
  createProvidedContext<SoldierBottomSheetRefs>('Missing SoldierBottomSheetRefsContextProvider');

import { createContext, use } from 'react';

import type { useBottomSheetRef } from '@/design/sheet/bottom-sheet';

type SheetRef = ReturnType<typeof useBottomSheetRef>;

interface SoldierBottomSheetRefs {
  settingButtonBottomSheetRef: SheetRef;
  changeProfileImageBottomSheetRef: SheetRef;
}

/** The handles of the sheets that a screen keeps for its soldiers. */
export const SoldierBottomSheetRefsContext = createContext<SoldierBottomSheetRefs | null>(null);

export function useSoldierBottomSheetRefsContext() {
  const context = use(SoldierBottomSheetRefsContext);
  if (!context) throw new Error('Missing SoldierBottomSheetRefsContextProvider');
  return context;
}

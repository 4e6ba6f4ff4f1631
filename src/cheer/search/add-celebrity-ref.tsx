/*
 * Shares one sheet ref through context, so a button can open a sheet drawn elsewhere under the
 * same provider.
 */
import type { PropsWithChildren } from 'react';

import { useTrueBottomSheetRef } from '@/design/sheet/true-bottom-sheet';
import { createProvidedContext } from '@/frame/storage/provided';

/**
 * The bare context is exported too, for passing an existing ref on instead of creating another.
 */
export const [AddCelebrityTrueBottomSheetRefContext, useAddCelebrityTrueBottomSheetRefContext] =
  createProvidedContext<ReturnType<typeof useTrueBottomSheetRef>>(
    'Missing AddCelebrityTrueBottomSheetRefContextProvider',
  );

/** Stands around the sheet and whatever opens it. */
export function AddCelebrityTrueBottomSheetRefProvider({ children }: PropsWithChildren) {
  return (
    <AddCelebrityTrueBottomSheetRefContext value={useTrueBottomSheetRef()}>
      {children}
    </AddCelebrityTrueBottomSheetRefContext>
  );
}

/*
 * Makes the refs of both sheets and puts them, with the two stores that hold the selections,
 * around its children. A page opens a sheet through the same ref that the sheet is attached to, so
 * pages and sheets both have to be drawn inside one instance of this component.
 */
import type { PropsWithChildren } from 'react';

import { useBottomSheetRef } from '@/design/sheet/sheet-ref';
import { SelectedProfileImageStoreProvider } from '@/soldiers/photo/selected-profile-image-store';

import { SelectedMoreButtonStoreProvider } from './selected-more-button-store';
import { SoldierBottomSheetRefsContext } from './sheet-refs';

/** Lets every page of the carousel open the two sheets, and say for whom. */
export function SoldierBottomSheetProviders({ children }: PropsWithChildren) {
  const moreButtonBottomSheetRef = useBottomSheetRef();
  const changeProfileImageBottomSheetRef = useBottomSheetRef();
  return (
    <SoldierBottomSheetRefsContext value={{ moreButtonBottomSheetRef, changeProfileImageBottomSheetRef }}>
      <SelectedMoreButtonStoreProvider>
        <SelectedProfileImageStoreProvider>{children}</SelectedProfileImageStoreProvider>
      </SelectedMoreButtonStoreProvider>
    </SoldierBottomSheetRefsContext>
  );
}

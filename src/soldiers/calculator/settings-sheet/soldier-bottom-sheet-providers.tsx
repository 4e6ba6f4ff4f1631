/*
 * Makes one ref for each of the two sheets and shares them through context, together with the
 * stores that remember which soldier a sheet is about.
 */
import type { PropsWithChildren } from 'react';

import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { SelectedProfileImageStoreProvider } from '@/soldiers/photo/selected-profile-image-store';

import { SelectedSettingButtonStoreProvider } from '../selected-setting-button-store';
import { SoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';

/** Lets everything on a calculator open its two sheets, and say for whom. */
export function SoldierBottomSheetProviders({ children }: PropsWithChildren) {
  // The refs are only made here. A component below has to attach them to real sheets before
  // presenting one has an effect.
  const settingButtonBottomSheetRef = useBottomSheetRef();
  const changeProfileImageBottomSheetRef = useBottomSheetRef();
  return (
    <SoldierBottomSheetRefsContext value={{ settingButtonBottomSheetRef, changeProfileImageBottomSheetRef }}>
      <SelectedSettingButtonStoreProvider>
        <SelectedProfileImageStoreProvider>{children}</SelectedProfileImageStoreProvider>
      </SelectedSettingButtonStoreProvider>
    </SoldierBottomSheetRefsContext>
  );
}

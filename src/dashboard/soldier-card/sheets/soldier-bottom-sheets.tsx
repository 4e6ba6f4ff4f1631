/*
 * Mounts both sheets once for the whole carousel and attaches them to the refs from the context,
 * through which the pages open them.
 */
import { ChangeProfileImageBottomSheetContainer } from '@/soldiers/photo/change-profile-image-bottom-sheet-container';

import { MoreButtonBottomSheet } from './more-button-bottom-sheet';
import { useSoldierBottomSheetRefsContext } from './sheet-refs';

export function SoldierBottomSheets() {
  const { moreButtonBottomSheetRef, changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();
  return (
    <>
      <MoreButtonBottomSheet ref={moreButtonBottomSheetRef} />
      <ChangeProfileImageBottomSheetContainer ref={changeProfileImageBottomSheetRef} />
    </>
  );
}

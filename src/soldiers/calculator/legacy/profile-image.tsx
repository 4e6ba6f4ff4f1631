import { windowSize } from '@/design/window-size';
import { useCurrentUser } from '@/frame/session/current-user';
import { UserType } from '@/frame/user-type/user-type';

import { useSoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';
import { FanSoldierPhotoButton, SoldierPhotoButton } from '../soldier-photo-button';

import { useSoldierRecord } from './soldier-context';

const BASE_SIZE = windowSize.width * 0.5 * 0.7;
const LARGEST_SIZE = 120;
/** A frame reaches far beyond its photo, which a short window has no room for. */
const LARGEST_FRAMED_SIZE = windowSize.height < 812 ? 105 : LARGEST_SIZE;

export function ProfileImage() {
  const { id, profileImageUrl, profileProduct } = useSoldierRecord();
  const { changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();
  const isFan = useCurrentUser()?.userType === UserType.팬;

  if (!isFan) {
    const size = Math.min(BASE_SIZE, LARGEST_SIZE);
    return (
      <SoldierPhotoButton
        soldierId={id}
        profileImageUrl={profileImageUrl}
        size={size}
        sheetRef={changeProfileImageBottomSheetRef}
      />
    );
  }
  return (
    <FanSoldierPhotoButton
      soldierId={id}
      profileImageUrl={profileImageUrl}
      frameUrl={profileProduct?.imageUrl}
      size={Math.min(BASE_SIZE, profileProduct ? LARGEST_FRAMED_SIZE : LARGEST_SIZE)}
    />
  );
}

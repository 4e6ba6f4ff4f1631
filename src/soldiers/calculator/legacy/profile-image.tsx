import { windowSize } from '@/design/window-size';

import { ProfileImage as SharedProfileImage } from '../profile-image';
import { useSoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';

import { useSoldierRecord } from './soldier-context';

const BASE_SIZE = windowSize.width * 0.5 * 0.7;
const LARGEST_SIZE = 120;
/** A frame reaches far beyond its photo, which a short window has no room for. */
const LARGEST_FRAMED_SIZE = windowSize.height < 812 ? 105 : LARGEST_SIZE;

const getSize = ({ isProfileProduct }: { isProfileProduct: boolean }) =>
  Math.min(BASE_SIZE, isProfileProduct ? LARGEST_FRAMED_SIZE : LARGEST_SIZE);

export function ProfileImage() {
  const { changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();
  return (
    <SharedProfileImage
      data={useSoldierRecord()}
      getSize={getSize}
      sheetRef={changeProfileImageBottomSheetRef}
    />
  );
}

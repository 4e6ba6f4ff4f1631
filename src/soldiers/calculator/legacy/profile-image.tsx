/*
 * Gives the shared profile image the sizes of this design: 35% of the window's width, up to a cap
 * that depends on the frame and the window's height.
 */
import { useWindowSize } from '@/design/window-size';

import { ProfileImage as SharedProfileImage } from '../profile-image';
import { useSoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';

import { useSoldierRecord } from './soldier-context';

const LARGEST_SIZE = 120;

export function ProfileImage() {
  const { changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();
  const { width, height } = useWindowSize();
  // A frame reaches far beyond its photo, which a short window has no room for.
  const largestFramedSize = height < 812 ? 105 : LARGEST_SIZE;
  // In a window of 390 by 800 the width would allow 136.5, so the caps decide: 105 with a frame,
  // 120 without. At 320 wide an unframed image gets 112.
  return (
    <SharedProfileImage
      data={useSoldierRecord()}
      getSize={({ isProfileProduct }) =>
        Math.min(width * 0.5 * 0.7, isProfileProduct ? largestFramedSize : LARGEST_SIZE)
      }
      sheetRef={changeProfileImageBottomSheetRef}
    />
  );
}

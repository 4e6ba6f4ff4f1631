import { useScreenSize, useWindowSize } from '@/design/window-size';

import { PROFILE_IMAGE_SIZE_BREAKPOINTS } from '../layout-constants';

export const NARROW_WINDOW_MAX_WIDTH = 359;

/** The side of the header's photo, which leaves room for its frame where it has one. */
export function useGetProfileImageSize() {
  const { width } = useWindowSize();
  const { height } = useScreenSize();
  const { SMALL, MIDDLE, LARGE } = PROFILE_IMAGE_SIZE_BREAKPOINTS;

  return ({ isProfileProduct }: { isProfileProduct: boolean }) => {
    if (width <= NARROW_WINDOW_MAX_WIDTH) return isProfileProduct ? 80 : 100;
    if (!isProfileProduct) return height < SMALL ? 110 : 120;
    if (height < SMALL) return 80;
    if (height < MIDDLE) return 90;
    return height < LARGE ? 110 : 104;
  };
}

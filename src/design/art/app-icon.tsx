/*
 * Draws the bear's head on a rounded green square, scaled from a 128-unit view box to the wanted
 * size.
 */
import { G, Rect } from 'react-native-svg';

import { BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture, type PictureProps } from '@/design/art/picture';

/** The app's own icon, as it stands on the home screen. */
export function AppIcon({ size = 60, ...props }: PictureProps & { size?: number }) {
  // Moved to 73 and scaled by .98, the head with its beret leaves about 16 units free above and
  // below.
  return (
    <Picture viewBox="0 0 128 128" width={size} height={size} {...props}>
      <Rect width={128} height={128} rx={30} fill={ink.greenLight} />
      <G transform="translate(64 73) scale(.98)">
        <BearHead />
      </G>
    </Picture>
  );
}

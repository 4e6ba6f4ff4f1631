/*
 * Draws a small framed landscape for the tile that picks a photo.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';

export function PictureColorIcon() {
  // Later shapes cover earlier ones: frame, sky, sun, far hills, near hill. Changing the order
  // would hide some of them.
  return (
    <Picture width={40} height={40} viewBox="0 0 40 40">
      <Rect x={5} y={7} width={30} height={26} rx={5} fill={ink.paper} stroke={ink.line} strokeWidth={1.6} />
      <Path d="M8 12a2 2 0 0 1 2-2h20a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H10a2 2 0 0 1-2-2Z" fill={ink.bluePale} />
      <Circle cx={26} cy={16} r={3} fill={ink.yellow} />
      <Path d="M8 28v-3l7-8 8 9 4-4 5 5v1a2 2 0 0 1-2 2H10a2 2 0 0 1-2-2Z" fill={ink.greenMid} />
      <Path d="M8 25l7-8 8 9v4H10a2 2 0 0 1-2-2Z" fill={ink.green} />
    </Picture>
  );
}

/*
 * Draws two small birthday pictures in fixed palette colours as SVG shapes inside `Picture`. Each
 * component sets its own viewBox and a default size of half the viewBox units, then spreads the
 * caller's props over them, so a caller can resize, style or label the picture. Shapes paint in
 * the order they are written, so later ones cover earlier ones.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { Picture, type PictureProps } from '@/design/art/picture';

/** For whoever has their birthday. Its user tilts it. */
export function PartyHat(props: PictureProps) {
  // The cone is drawn twice: filled first as a ground for the stripes, then with `fill="none"` so
  // that its outline lies over the stripes' edges. The stripes turn off the stroke they would
  // inherit from the group.
  return (
    <Picture viewBox="0 0 36 52" width={18} height={26} {...props}>
      <G stroke={ink.line} strokeWidth={2.4} strokeLinejoin="round" strokeLinecap="round">
        <Path d="M18 11L32 45Q18 51 4 45Z" fill={ink.yellow} />
        <Path d="M13.5 22L26 30.5L28.6 37L9.9 31Z" fill={ink.red} stroke="none" />
        <Path d="M7.6 36.5L22 47.8Q18 48.6 12.5 47.6L5.6 41.4Z" fill={ink.green} stroke="none" />
        <Path d="M18 11L32 45Q18 51 4 45Z" fill="none" />
        <Circle cx={18} cy={8} r={5.6} fill={ink.blush} />
      </G>
    </Picture>
  );
}

/** A small cake beside a name or a count of days. */
export function BirthdayCake(props: PictureProps) {
  // The candle runs from y 9 to 16 and the cake, drawn after it, starts at 15, so the candle's
  // foot is hidden. The grey ellipse comes last to cover the cake's flat base.
  return (
    <Picture viewBox="0 0 26 32" width={13} height={16} {...props}>
      <Path d="M13 1.5Q17.4 6 13 9.6Q8.6 6 13 1.5Z" fill={ink.orange} />
      <Rect x={11.4} y={9} width={3.2} height={7} fill={ink.blue} />
      <Path d="M3 19Q3 15 7 15H19Q23 15 23 19V28H3Z" fill={ink.yellowSoft} />
      <Path
        d="M3 19Q3 15 7 15H19Q23 15 23 19V20.6Q20.5 24 18 20.9Q15.5 24 13 20.9Q10.5 24 8 20.9Q5.5 24 3 20.6Z"
        fill={ink.red}
      />
      <Ellipse cx={13} cy={28.6} rx={12.4} ry={2.4} fill={ink.grey} />
    </Picture>
  );
}

/*
 * Draws a bear that holds a parcel. Later shapes cover earlier ones, so the order matters: the
 * parcel hides part of the body, and the arms come last to lie over the parcel.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';

import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture, type PictureProps } from '@/design/art/picture';

/** With a parcel in its arms. */
export function DeliveryBear(props: PictureProps) {
  // The group moves the origin to the bear's middle, so left and right mirror by sign. Props come
  // last and can replace the size.
  return (
    <Picture viewBox="0 0 160 160" width={140} height={140} {...props}>
      <Ellipse cx={80} cy={151} rx={56} ry={6} fill={ink.sand} />
      <G transform="translate(80 64)">
        <BearBody />
        <BearHead mood="joy" />
        <G stroke={ink.line} strokeWidth={3.5} strokeLinejoin="round">
          <Rect x={-30} y={40} width={60} height={42} rx={4} fill={ink.yellow} />
          <Path d="M-7 40H7V54L0 50L-7 54Z" fill={ink.paper} />
        </G>
        <Path d="M10 72H22" stroke={ink.line} strokeWidth={3} strokeLinecap="round" />
        <BearArm from={[-32, 48]} bend={[-46, 66]} to={[-27, 68]} />
        <BearArm from={[32, 48]} bend={[46, 66]} to={[27, 68]} />
      </G>
    </Picture>
  );
}

/*
 * Builds rank insignia as path data on a grid of 24 and wraps each in two kinds of component.
 * Small helpers turn positions into a Mark, Drawing paints a Mark in one colour, and icon and
 * picture each return a component around it. Both tables are filled once when the module loads, so
 * the component types stay the same between renders. Typing them by key makes the compiler ask for
 * an entry for each key.
 */
import type { ComponentType } from 'react';
import Svg, { G, Path, Rect } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { Picture, type PictureProps } from '@/design/art/picture';
import type { Glyph, GlyphProps } from '@/design/icon';
import type { ClsIconKey, ClsImageKey } from '@/service-calendar/vocabulary';

/** What a rank wears, on a grid of 24: strokes (bars, chevrons) and solid shapes (diamonds, a star). */
interface Mark {
  strokes?: string;
  solids?: string;
}

const bars = (...heights: number[]): Mark => ({ strokes: heights.map((y) => `M5.5 ${y}H18.5`).join('') });

/**
 * Each number is the height of the feet; the tip is 4 above. chevrons(14) gives M5.5 14L12 10L18.5
 * 14, centred on 12.
 */
const chevrons = (...heights: number[]): Mark => ({
  strokes: heights.map((y) => `M5.5 ${y}L12 ${y - 4}L18.5 ${y}`).join(''),
});

/**
 * A diamond reaches 2.7 to each side of its centre, so 4.7, 12 and 19.3 fill the grid from 2 to
 * 22.
 */
const diamonds = (...centres: number[]): Mark => ({
  solids: centres.map((x) => `M${x} 6.5L${x + 2.7} 12L${x} 17.5L${x - 2.7} 12Z`).join(''),
});

const STAR =
  'M12 1.6L12.73 3.19L14.47 3.4L13.19 4.59L13.53 6.3L12 5.45L10.47 6.3L10.81 4.59L9.53 3.4L11.27 3.19Z';

const PRIVATE = bars(12);
const PRIVATE_FIRST = bars(9.75, 14.25);
const CORPORAL = bars(7.5, 12, 16.5);
const SERGEANT = bars(5.5, 9.83, 14.17, 18.5);
const STAFF_SERGEANT = chevrons(14);
const SERGEANT_FIRST = chevrons(11.75, 16.25);
const MASTER_SERGEANT = chevrons(9.75, 14.25, 18.75);
/**
 * Spacing drops to 3.5 and the top tip is at 14 - 4 = 10, which leaves room for the star ending at
 * 6.3.
 */
const SERGEANT_MAJOR: Mark = { ...chevrons(14, 17.5, 21), solids: STAR };
const SECOND_LIEUTENANT = diamonds(12);
const FIRST_LIEUTENANT = diamonds(8.2, 15.8);
const CAPTAIN = diamonds(4.7, 12, 19.3);

function Drawing({ mark, color }: { mark: Mark; color: string }) {
  // Strokes need fill none, or SVG would fill the inside of a chevron with black. The thin stroke
  // on solids rounds their corners.
  return (
    <G strokeLinecap="round" strokeLinejoin="round" stroke={color}>
      {mark.strokes && <Path d={mark.strokes} fill="none" strokeWidth={2.4} />}
      {mark.solids && <Path d={mark.solids} fill={color} strokeWidth={1} />}
    </G>
  );
}

function icon(mark: Mark): Glyph {
  return function InsigniaIcon({ size = 24, color = 'currentColor', style }: GlyphProps) {
    return (
      <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" style={style}>
        <Drawing mark={mark} color={color} />
      </Svg>
    );
  };
}

export type InsigniaPicture = ComponentType<PictureProps & { size?: number }>;

function picture(mark: Mark): InsigniaPicture {
  return function InsigniaPatch({ size = 24, ...props }) {
    // Moving to 12, 12 and back shrinks the mark about the centre of the patch: an edge at 22
    // comes in to 12 + .9 * 10 = 21.
    return (
      <Picture viewBox="0 0 24 24" width={size} height={size} {...props}>
        <Rect width={24} height={24} rx={6} fill={ink.greenDeep} />
        <G transform="translate(12 12) scale(.9) translate(-12 -12)">
          <Drawing mark={mark} color={ink.yellow} />
        </G>
      </Picture>
    );
  };
}

/** Insignia in one colour, for the icon view. */
export const insigniaIcons: Record<ClsIconKey, Glyph> = {
  Class0Icon: icon(PRIVATE),
  Class1Icon: icon(PRIVATE_FIRST),
  Class2Icon: icon(CORPORAL),
  Class3Icon: icon(SERGEANT),
  Class10Icon: icon(STAFF_SERGEANT),
  Class11Icon: icon(SERGEANT_FIRST),
  Class12Icon: icon(MASTER_SERGEANT),
  Class13Icon: icon(SERGEANT_MAJOR),
  Class20Icon: icon(SECOND_LIEUTENANT),
  Class21Icon: icon(FIRST_LIEUTENANT),
  Class22Icon: icon(CAPTAIN),
};

/** Insignia as a cloth patch in its own colours. */
export const insigniaPictures: Record<ClsImageKey, InsigniaPicture> = {
  'class-0': picture(PRIVATE),
  'class-1': picture(PRIVATE_FIRST),
  'class-2': picture(CORPORAL),
  'class-3': picture(SERGEANT),
  'class-10': picture(STAFF_SERGEANT),
  'class-11': picture(SERGEANT_FIRST),
  'class-12': picture(MASTER_SERGEANT),
  'class-13': picture(SERGEANT_MAJOR),
  'class-20': picture(SECOND_LIEUTENANT),
  'class-21': picture(FIRST_LIEUTENANT),
  'class-22': picture(CAPTAIN),
};

/*
 * Joins the letters into one path and strokes it in a single colour, so line width, caps and joins
 * are the same throughout.
 */
import { Path } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { Picture, type PictureProps } from '@/design/art/picture';

/**
 * Every entry begins with an absolute move, so the strings can be joined without a separator. The
 * letters advance along x within a viewBox 92 wide; a longer word needs a wider one.
 */
const LETTERS = [
  'M3 3.5V16.5H7.5A3.6 3.6 0 0 0 7.5 9.3H3M3 3.5H6.8A2.9 2.9 0 0 1 6.8 9.3',
  'M16 16.5V8M16 11.5Q16.5 8 20.2 8',
  'M32 12.25a4.25 4.25 0 1 1-8.5 0a4.25 4.25 0 1 1 8.5 0ZM32 8V16.5',
  'M37 16.5V8M37 11.2a3.2 3.2 0 0 1 6.4 0V16.5M43.4 11.2a3.2 3.2 0 0 1 6.4 0V16.5',
  'M54 8L57.8 16.5L61.6 8',
  'M65.8 12.25H74.2A4.25 4.25 0 1 0 72.8 15.4',
  'M79 3V16.5',
  'M85.5 4V13.5Q85.5 16.5 88.7 16.5H89.5M82.8 8H89.5',
];

/** The app's name in its own lettering. */
export function Wordmark({ color = ink.brown, ...props }: PictureProps & { color?: string }) {
  // At the default 100 by 20 the height sets the scale to 1, and the 92 units leave 8 spare.
  // `xMinYMid` puts all of that on the right, so the word starts flush with the left edge.
  return (
    <Picture viewBox="0 0 92 20" width={100} height={20} preserveAspectRatio="xMinYMid meet" {...props}>
      <Path
        d={LETTERS.join('')}
        fill="none"
        stroke={color}
        strokeWidth={2.7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Picture>
  );
}

/*
 * Draws a filled thumbs-up from two paths, the cuff and the hand, on a 24 by 24 grid that
 * stretches to the given size. Both take one colour, and screen readers skip the icon.
 */
import { Path } from 'react-native-svg';

import type { GlyphProps } from '@/design/icon';
import { Svg } from '@/design/svg';

export function ThumbsUpFillIcon({ size = 24, color = 'currentColor', style }: GlyphProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill={color} style={style}>
      <Path d="M2.5 10.5h2.25c.7 0 1.25.56 1.25 1.25v8c0 .7-.56 1.25-1.25 1.25H3.25C2.56 21 2 20.44 2 19.75V11c0-.28.22-.5.5-.5Z" />
      <Path d="M7.5 11.3c0-.4.1-.78.28-1.13l3.86-7.55A1.16 1.16 0 0 1 12.68 2 3.07 3.07 0 0 1 15.7 5.6L15 9.25h4.75a2.25 2.25 0 0 1 2.2 2.73l-1.6 7.25A2.25 2.25 0 0 1 18.15 21H9.75a2.25 2.25 0 0 1-2.25-2.25Z" />
    </Svg>
  );
}

/*
 * Builds icons of a white mark on a filled circle, in a 24 by 24 drawing that scales with `size`.
 */
import Svg, { Path } from 'react-native-svg';

import type { GlyphProps } from './icon';

/**
 * Called once per icon at module level: calling it while rendering would give a new component type
 * each time and remount the icon.
 */
const filledCircle = (mark: string) =>
  function FilledCircleIcon({ size = 24, color = 'currentColor', style }: GlyphProps) {
    // `color` fills the circle only. The icon is hidden from screen readers, so whatever holds it
    // must carry the label.
    return (
      <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" style={style}>
        <Path d="M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0Z" fill={color} />
        <Path d={mark} fill="none" stroke="#ffffff" strokeWidth={1.8} strokeLinecap="round" />
      </Svg>
    );
  };

/**
 * One stroke from 8.8/8.8 to 15.2/15.2, then a move up to 15.2/8.8 and a stroke to 8.8/15.2.
 */
export const CrossInCircleIcon = filledCircle('m8.8 8.8 6.4 6.4m0-6.4-6.4 6.4');
export const PlusInCircleIcon = filledCircle('M12 7.5v9M7.5 12h9');

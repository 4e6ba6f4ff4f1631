/*
 * Builds the filled icons of the delivery steps, each from one SVG path. A helper turns path data
 * into a component that takes a size, a colour and a style; shapes that occur twice in an icon are
 * kept as path fragments.
 */
import Svg, { Path } from 'react-native-svg';

import type { GlyphProps } from '@/design/icon';

/**
 * With the even-odd rule, a shape inside another becomes a hole, which is how the lines on the
 * clipboard stay see-through.
 */
const filled = (d: string) =>
  function FilledIcon({ size = 24, color = 'currentColor', style }: GlyphProps) {
    return (
      <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" style={style}>
        <Path d={d} fill={color} fillRule="evenodd" />
      </Svg>
    );
  };

/**
 * Begins with a relative command, so it needs a starting point before it: M9 10 and M9 14.2 put
 * the same bar at two heights.
 */
const LINE = 'h6a.9.9 0 0 1 0 1.8h-6a.9.9 0 0 1 0-1.8Z';
export const ClipboardFillIcon = filled(
  `M9.5 2h5A1.5 1.5 0 0 1 16 3.5V4h1.5A2.5 2.5 0 0 1 20 6.5v13a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 19.5v-13A2.5 2.5 0 0 1 6.5 4H8v-.5A1.5 1.5 0 0 1 9.5 2ZM9.6 3.8v2h4.8v-2ZM9 10${LINE}M9 14.2${LINE}`,
);

/**
 * Two half circles, because one arc can't end where it began. Starting from 4.65, the centre is at
 * 4.65 + 2.4 = 7.05.
 */
const WHEEL = 'a2.4 2.4 0 1 0 4.8 0 2.4 2.4 0 1 0-4.8 0Z';
/**
 * The first arch in the body runs from x 10.7 to 3.4, with its middle at 7.05, right over that
 * wheel. Move the two together.
 */
export const TruckFillIcon = filled(
  `M3 5h9.5A1.5 1.5 0 0 1 14 6.5v9.7h-3.3a3.8 3.8 0 0 0-7.3 0H3a1.5 1.5 0 0 1-1.5-1.5V6.5A1.5 1.5 0 0 1 3 5ZM15.5 8.5h3.1a1.5 1.5 0 0 1 1.2.6l2.3 3.1a2 2 0 0 1 .4 1.2v1.3a1.5 1.5 0 0 1-1.5 1.5h-.3a3.8 3.8 0 0 0-5.2-2.4ZM4.65 17.4${WHEEL}M14.7 17.4${WHEEL}`,
);

export const CoinsFillIcon = filled(
  'M9 3C5.4 3 2.5 4.2 2.5 5.8S5.4 8.6 9 8.6s6.5-1.2 6.5-2.8S12.6 3 9 3ZM2.5 8.2v2.4c0 1.5 2.8 2.7 6.3 2.8.4-2 2.9-3.5 6.7-3.7V8.2c-1.3 1.2-3.7 2-6.5 2s-5.2-.8-6.5-2ZM2.5 13v2.4c0 1.5 2.8 2.7 6.2 2.8V15c-2.7-.1-4.9-.9-6.2-2ZM16 11.2c-3.3 0-5.8 1.2-5.8 2.7s2.5 2.7 5.8 2.7 5.8-1.2 5.8-2.7-2.5-2.7-5.8-2.7ZM10.2 16.3v2.5c0 1.5 2.5 2.7 5.8 2.7s5.8-1.2 5.8-2.7v-2.5c-1.3 1.1-3.4 1.8-5.8 1.8s-4.5-.7-5.8-1.8Z',
);

export const HouseFillIcon = filled(
  'M10.8 3.2a1.9 1.9 0 0 1 2.4 0l7.1 5.9a2 2 0 0 1 .7 1.5V19a2 2 0 0 1-2 2h-4.2v-5.5a1 1 0 0 0-1-1h-3.6a1 1 0 0 0-1 1V21H5a2 2 0 0 1-2-2v-8.4a2 2 0 0 1 .7-1.5Z',
);

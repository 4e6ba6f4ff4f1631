import Svg, { Circle, Path } from 'react-native-svg';

import type { GlyphProps } from '../icon';

/** A cross cut out of a disc: empties a field. */
export function ClearIcon({ size = 24, color, style }: GlyphProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Circle cx={12} cy={12} r={11} fill={color ?? 'currentColor'} />
      <Path d="M8 8l8 8M16 8l-8 8" stroke="#ffffff" strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  );
}

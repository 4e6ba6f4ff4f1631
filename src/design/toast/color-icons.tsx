/*
 * Builds round icon components by baking a fill colour and a white stroked path into each, so
 * callers choose only size and style. The colours resolve while the module loads, so an unknown
 * token throws on import.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { colorOf } from '../tokens/colors';
import type { GlyphProps } from '../icon';

function circleIcon(fill: string, mark: string) {
  return function CircleIcon({ size = 24, style }: GlyphProps) {
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24" style={style}>
        <Circle cx={12} cy={12} r={10} fill={fill} />
        <Path
          d={mark}
          fill="none"
          stroke="#ffffff"
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };
}

export const CircleCheckColorIcon = circleIcon(colorOf('semantic-fill-primary'), 'M7.5 12.3l3 3 6-6.3');
/**
 * The second stroke is only 0.1 long; its round caps turn it into a dot.
 */
export const CircleExclamationColorIcon = circleIcon(colorOf('primitive-orange-50'), 'M12 7v6M12 16.6v.1');
export const CircleXColorIcon = circleIcon(
  colorOf('semantic-fill-danger'),
  'M8.8 8.8l6.4 6.4M15.2 8.8l-6.4 6.4',
);

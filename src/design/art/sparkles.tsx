/*
 * Turns each point into a closed path of four curves and returns them in a `G`, so it has to be
 * placed inside an `Svg`.
 */
import { G, Path } from 'react-native-svg';

import { ink } from '@/design/art/palette';

/** Four-pointed twinkles, each [x, y, radius]. */
export function Sparkles({
  points,
  color = ink.yellow,
}: {
  points: (readonly [x: number, y: number, r: number])[];
  color?: string;
}) {
  // Each curve has the centre as its control point, which pulls the sides inward: [10, 10, 4] has
  // tips at 6 and 14 on both axes. The key is the centre, so no two points may share one.
  return (
    <G fill={color}>
      {points.map(([x, y, r]) => (
        <Path
          key={`${x}-${y}`}
          d={`M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`}
        />
      ))}
    </G>
  );
}

/*
 * Draws three light sticks as a fan by placing one tilted shape at three spots, with sparkles on
 * top. The upright stick comes last, so its glow lies over the other two.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { ink } from './palette';
import { Picture, type PictureProps } from './picture';
import { Sparkles } from './sparkles';

const HEART = 'M0 7.5C-11 -0.5 -7 -8.5 -2.6 -7.2Q-0.8 -6.6 0 -4.6Q0.8 -6.6 2.6 -7.2C7 -8.5 11 -0.5 0 7.5Z';

function LightStick({ x, tilt, light, glow }: { x: number; tilt: number; light: string; glow: string }) {
  // The origin is the foot of the handle, so a tilt swings the lamp and leaves the foot at x, 104.
  // At x 44 and -24 degrees the lamp's centre lands near 19, 47. The glow comes first to stay
  // behind the outlined parts.
  return (
    <G transform={`translate(${x} 104) rotate(${tilt})`}>
      <Circle cy={-62} r={24} fill={glow} opacity={0.6} />
      <G stroke={ink.line} strokeWidth={3} strokeLinejoin="round">
        <Rect x={-5} y={-44} width={10} height={42} rx={5} fill={ink.paper} />
        <Rect x={-8} y={-48} width={16} height={8} rx={3} fill={ink.greyText} />
        <Circle cy={-62} r={16} fill={light} />
      </G>
      <Path d={HEART} fill={ink.paper} transform="translate(0 -61)" />
    </G>
  );
}

/** What fans wave for their star. */
export function LightSticks(props: PictureProps) {
  return (
    <Picture viewBox="0 0 120 112" width={120} height={112} {...props}>
      <LightStick x={44} tilt={-24} light={ink.red} glow={ink.blushSoft} />
      <LightStick x={76} tilt={24} light={ink.blue} glow={ink.blueSoft} />
      <LightStick x={60} tilt={0} light={ink.green} glow={ink.greenSoft} />
      <Sparkles
        points={[
          [14, 14, 7],
          [104, 10, 8],
          [60, 8, 5],
        ]}
      />
    </Picture>
  );
}

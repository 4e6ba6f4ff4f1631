/*
 * Draws the picture above the store's themes in a space 180 units high and at least 390 wide, with
 * its middle at x = 195. Shapes are painted in the order they are written, so the sky and the bear
 * lie behind the frames, and the stall and its candy in front. The window's width only decides how
 * much shows beyond the stall's two ends.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';
import { Sparkles } from '@/design/art/sparkles';
import { useWindowSize } from '@/design/window-size';

/**
 * The eight stripes take these in turn by index, each 30 wide, from x = 75 to 315.
 */
const AWNING = [ink.green, ink.paper];
/**
 * Drawn around 0, 0 and reaching 10 units each way, so that each piece turns and shrinks about its
 * own middle before it is moved to its place.
 */
const CANDY = 'M0-10L3-7L7-7L7-3L10 0L7 3L7 7L3 7L0 10L-3 7L-7 7L-7 3L-10 0L-7-3L-7-7L-3-7Z';

/** The bear keeps a stall of picture frames and star candy. On wide windows more of its sky shows. */
export function StoreBanner() {
  // The stall grows with a phone's width, but no further.
  const width = Math.max(390, useWindowSize().width / 1.1);
  // Below 0 once the picture is wider than 390, which keeps x = 195 in the middle: a window of
  // 1100 gives a width of 1000 and a left of -305, so the view ends at 695.
  const left = (390 - width) / 2;
  return (
    <Picture
      viewBox={`${left} 0 ${width} 180`}
      width="100%"
      height={180}
      preserveAspectRatio="xMidYMid slice"
    >
      <Rect x={left} width={width} height={180} fill={ink.greenPale} />
      <Circle cx={195} cy={150} r={150} fill={ink.greenSoft} opacity={0.55} />
      <Rect x={left} y={158} width={width} height={22} fill={ink.greenLight} />
      <Sparkles
        points={[
          [36, 42, 9],
          [352, 38, 11],
          [58, 104, 6],
          [334, 96, 7],
        ]}
      />
      <G transform="translate(195 88) scale(.74)">
        <BearBody />
        <BearHead mood="joy" />
        <BearArm from={[-31, 50]} bend={[-60, 44]} to={[-62, 14]} />
        <BearArm from={[31, 50]} bend={[60, 44]} to={[62, 14]} />
      </G>
      <Worn x={135} y={80} color={ink.blush} />
      <Worn x={255} y={80} color={ink.blue} />
      <G stroke={ink.line} strokeWidth={3} strokeLinejoin="round">
        <Path d="M84 30V160M306 30V160" strokeWidth={6} strokeLinecap="round" />
        <Rect x={76} y={126} width={238} height={36} rx={6} fill={ink.yellowSoft} />
        <Path d="M76 138H314" strokeWidth={2.4} />
        {Array.from({ length: 8 }, (_, index) => (
          <Path
            key={index}
            d={`M${75 + index * 30} 16H${105 + index * 30}V38a15 13 0 0 1-30 0Z`}
            fill={AWNING[index % 2]}
          />
        ))}
      </G>
      {[ink.blush, ink.yellow, ink.greenLight, ink.blueSoft, ink.yellow, ink.blush].map((color, index) => (
        <Path
          key={index}
          d={CANDY}
          transform={`translate(${112 + index * 33} ${118 + (index % 2) * 2}) rotate(${index * 13}) scale(.85)`}
          fill={color}
          stroke={ink.line}
          strokeWidth={2.8}
          strokeLinejoin="round"
        />
      ))}
      <Ellipse cx={195} cy={168} rx={134} ry={5} fill={ink.greenMid} opacity={0.5} />
    </Picture>
  );
}

/** A frame that the bear holds up. */
function Worn({ x, y, color }: { x: number; y: number; color: string }) {
  // Both circles have the same radius. The first, 11 wide, covers 13.5 to 24.5 from the middle,
  // the second, 6 wide, 16 to 22, which leaves a dark edge of 2.5 on either side of the color. In
  // the other order the dark line would hide the color.
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r={19} fill={ink.paper} stroke={ink.line} strokeWidth={11} />
      <Circle r={19} fill="none" stroke={color} strokeWidth={6} />
      <Path
        d="M0 8C-14-2-9-10-4.5-9.5Q-1-9 0-5.5Q1-9 4.5-9.5C9-10 14-2 0 8Z"
        fill={ink.red}
        transform="translate(0 2)"
      />
    </G>
  );
}

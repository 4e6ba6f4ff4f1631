/*
 * Draws a bear from SVG parts that share one set of coordinates, so they fit together without
 * being moved. BearHead stacks ears, head, face and hat; the mood picks the eyes and the mouth.
 * Body and arms are separate, for a scene to combine. What is drawn later covers what came before,
 * so the order of elements is part of the picture.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { ink } from '@/design/art/palette';

/*
 * The mascot is drawn around the middle of its head: the head spans -48..48 by -38..40, the beret reaches up
 * to -58 and the feet stand at 88. Scenes place it with a transform.
 */

const OUTLINE = 3.5;

/**
 * A new mood needs an entry in MOUTHS to compile. In Eyes it would get the plain open eyes unless
 * a case is added.
 */
export type BearFaceMood = 'smile' | 'joy' | 'worry' | 'blank' | 'wink' | 'yum';

/**
 * For 'none', neither check in BearHead matches, and the head stays bare.
 */
export type BearHat = 'beret' | 'helmet' | 'none';

export type Point = readonly [x: number, y: number];

/**
 * Four curves, from the left side over the top at -38 to the right side, then under the chin at 40
 * and back.
 */
const HEAD = 'M-48 7C-48-23-27-38 0-38S48-23 48 7C48 30 27 40 0 40S-48 30-48 7Z';

/**
 * Drawn before the head, which covers their inner parts.
 */
function Ears() {
  return (
    <G>
      {[-37, 37].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={-27} r={14} fill={ink.fur} stroke={ink.line} strokeWidth={OUTLINE} />
          <Circle cx={x} cy={-27} r={6.5} fill={ink.blush} />
        </G>
      ))}
    </G>
  );
}

function Eyes({ mood }: { mood: BearFaceMood }) {
  const line = { stroke: ink.line, strokeWidth: OUTLINE, strokeLinecap: 'round', fill: 'none' } as const;

  if (mood === 'joy') {
    return <Path d="M-25 7q5.5-7.5 11 0M14 7q5.5-7.5 11 0" {...line} />;
  }
  // Since y grows downwards, the 6.5 here bends the closed eyes down, while the -7.5 of joy arches
  // them up.
  if (mood === 'yum') {
    return <Path d="M-25 3q5.5 6.5 11 0M14 3q5.5 6.5 11 0" {...line} />;
  }
  // The remaining moods share the open left eye. A wink changes the right eye alone, and worry
  // adds slanted brows, whose strokeWidth comes after the spread in order to replace the
  // outline's.
  return (
    <G>
      <Ellipse cx={-19.5} cy={5} rx={4} ry={4.8} fill={ink.line} />
      <Circle cx={-18.2} cy={3.2} r={1.4} fill={ink.paper} />
      {mood === 'wink' ? (
        <Path d="M14 6q5.5-6 11 0" {...line} />
      ) : (
        <G>
          <Ellipse cx={19.5} cy={5} rx={4} ry={4.8} fill={ink.line} />
          <Circle cx={20.8} cy={3.2} r={1.4} fill={ink.paper} />
        </G>
      )}
      {mood === 'worry' && <Path d="M-26-6l9-4M26-6l-9-4" {...line} strokeWidth={3} />}
    </G>
  );
}

/**
 * Three moods share a mouth and differ in their eyes. The one for joy is a closed shape, which
 * Face fills with red; the others are mere lines.
 */
const MOUTHS: Record<BearFaceMood, string> = {
  smile: 'M-6.5 18.5Q-3.2 23.5 0 19Q3.2 23.5 6.5 18.5',
  wink: 'M-6.5 18.5Q-3.2 23.5 0 19Q3.2 23.5 6.5 18.5',
  yum: 'M-6.5 18.5Q-3.2 23.5 0 19Q3.2 23.5 6.5 18.5',
  joy: 'M-6 18.5H6Q5 26 0 26T-6 18.5Z',
  worry: 'M-5 23Q0 18 5 23',
  blank: 'M-3.5 21.5H3.5',
};

function Face({ mood }: { mood: BearFaceMood }) {
  // The light patch comes before the mouth and the nose, which would otherwise vanish beneath it.
  return (
    <G>
      <Ellipse cx={-33} cy={16} rx={6.5} ry={4.2} fill={ink.blush} />
      <Ellipse cx={33} cy={16} rx={6.5} ry={4.2} fill={ink.blush} />
      <Ellipse cx={0} cy={17.5} rx={16} ry={12} fill={ink.furLight} />
      <Eyes mood={mood} />
      <Path
        d={MOUTHS[mood]}
        fill={mood === 'joy' ? ink.red : 'none'}
        stroke={ink.line}
        strokeWidth={2.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M-5.5 10.5Q0 7.5 5.5 10.5Q5 15.5 0 16T-5.5 10.5Z" fill={ink.line} />
    </G>
  );
}

function Beret() {
  // The paths inherit the dark outline from the group. The star sets a yellow stroke of its own,
  // which also rounds its points.
  return (
    <G stroke={ink.line} strokeWidth={OUTLINE} strokeLinejoin="round" strokeLinecap="round">
      <Path d="M-31-25C-38-46-16-60 8-57C31-54 45-39 38-25C35-19 29-20 25-24Q-4-39-31-25Z" fill={ink.green} />
      <Path d="M-33-28Q-4-42 28-27L27-18Q-4-33-34-19Z" fill={ink.greenDeep} />
      <Path
        d="M-12-50.5l2.3 4.8 5.2.7-3.8 3.6.9 5.2-4.6-2.5-4.6 2.5.9-5.2-3.8-3.6 5.2-.7Z"
        fill={ink.yellow}
        stroke={ink.yellow}
        strokeWidth={2.4}
      />
    </G>
  );
}

function Helmet() {
  // The brim comes last and is wider than the dome, -44..44 against -36..36, so it lies over the
  // dome's lower edge.
  return (
    <G stroke={ink.line} strokeWidth={OUTLINE} strokeLinejoin="round" strokeLinecap="round">
      <Path d="M-36-22C-36-46-20-58 0-58S36-46 36-22Z" fill={ink.yellow} />
      <Path d="M-8-56Q0-60 8-56V-38H-8Z" fill={ink.yellowDeep} />
      <Path d="M-44-20Q0-36 44-20Q0-27-44-20Z" fill={ink.yellow} />
    </G>
  );
}

export function BearHead({ mood = 'smile', hat = 'beret' }: { mood?: BearFaceMood; hat?: BearHat }) {
  // The hat has to follow the head and the ears, since it sits on top of them.
  return (
    <G>
      <Ears />
      <Path d={HEAD} fill={ink.fur} stroke={ink.line} strokeWidth={OUTLINE} />
      <Face mood={mood} />
      {hat === 'beret' && <Beret />}
      {hat === 'helmet' && <Helmet />}
    </G>
  );
}

/** The seated body in its green jacket. */
export function BearBody() {
  // The jacket begins at 32 and the chin reaches 40, so the two overlap, and whichever a scene
  // draws later lies in front.
  return (
    <G stroke={ink.line} strokeWidth={OUTLINE} strokeLinejoin="round" strokeLinecap="round">
      <Path d="M-25 32C-35 44-38 62-37 76Q-36 86-24 86H24Q36 86 37 76C38 62 35 44 25 32Z" fill={ink.green} />
      <Path d="M0 40V84" strokeWidth={2.6} stroke={ink.greenDeep} />
      <Path d="M-16 36L0 50L16 36" fill={ink.greenDeep} />
      <Ellipse cx={-20} cy={84} rx={13} ry={9} fill={ink.fur} />
      <Ellipse cx={20} cy={84} rx={13} ry={9} fill={ink.fur} />
    </G>
  );
}

/** A sleeve from the shoulder over an elbow to a paw. */
export function BearArm({ from, bend, to }: { from: Point; bend: Point; to: Point }) {
  // The elbow is the control point of a quadratic curve: the sleeve is pulled towards it but does
  // not touch it unless the arm is straight. From 0 0 over 10 20 to 20 0, its middle lies at 10
  // 10.
  const sleeve = `M${from.join(' ')}Q${bend.join(' ')} ${to.join(' ')}`;

  // The same curve is drawn twice, 18.5 wide in the line colour and then 11.5 wide in green, which
  // leaves an outline of 3.5 on either side. The paw then covers the sleeve's end.
  return (
    <G strokeLinecap="round" fill="none">
      <Path d={sleeve} stroke={ink.line} strokeWidth={15 + OUTLINE} />
      <Path d={sleeve} stroke={ink.green} strokeWidth={15 - OUTLINE} />
      <Circle cx={to[0]} cy={to[1]} r={8.5} fill={ink.fur} stroke={ink.line} strokeWidth={OUTLINE} />
    </G>
  );
}

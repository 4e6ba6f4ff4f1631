/*
 * Draws the mailbox scene as an SVG of 260 by 455 in one of four stages. The stage decides the
 * plants, the letters, the position of the flag and the bear's mood. SVG has no depth besides
 * drawing order, so the order of elements decides what covers what: the head comes before the box
 * and is partly hidden by it, while the two fur ellipses come after and lie over its top edge.
 * Plants and post share one ground level.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';
import { Sparkles } from '@/design/art/sparkles';

import type { Stage } from './mailbox-stage';

/**
 * The common outline. Spread on a group, it is inherited by the shapes inside, and each shape can
 * still override single values.
 */
const EDGE = { stroke: ink.line, strokeWidth: 3.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A letter of the heap, with its turn in degrees. */
type Placed = readonly [x: number, y: number, turn: number, color?: string];

/**
 * Each letter is drawn around its own origin, then moved and turned about its centre: [130, 180,
 * -5] puts the centre at 130, 180 and tilts it five degrees counterclockwise. The position is also
 * the key, so no two letters of one list may share it. Later letters cover earlier ones.
 */
function Letters({ at }: { at: readonly Placed[] }) {
  return at.map(([x, y, turn, color = ink.paper]) => (
    <G key={`${x}-${y}`} transform={`translate(${x} ${y}) rotate(${turn})`} {...EDGE} strokeWidth={3}>
      <Rect x={-27} y={-18} width={54} height={36} rx={5} fill={color} />
      <Path d="M-25-14L-4 3Q0 6 4 3L25-14" fill="none" strokeWidth={2.5} />
      <Path d="M0 10C-8 4-9-2-5-4Q-1-5 0-1Q1-5 5-4C9-2 8 4 0 10Z" fill={ink.red} stroke="none" />
    </G>
  ));
}

/** A stalk rises from its foot; the flower faces us. */
function Flower({ x, height, color }: { x: number; height: number; color: string }) {
  // SVG's y grows downwards, so a taller flower has a smaller top: with the ground at 418, a
  // height of 120 puts the head at 298.
  const top = GROUND - height;
  // Six petals, 60 degrees apart, surround the head. A yellow flower gets an orange middle, since
  // a yellow one would be lost among its petals.
  return (
    <G>
      <Path
        d={`M${x} ${GROUND}Q${x - 5} ${GROUND - height / 2} ${x} ${top}`}
        fill="none"
        stroke={ink.green}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path
        d={`M${x - 2} ${GROUND - height * 0.3}q-20-2-22-18q18 0 22 18ZM${x - 2} ${GROUND - height * 0.45}q18-2 21-17q-18 1-21 17Z`}
        fill={ink.greenMid}
      />
      <G transform={`translate(${x} ${top})`}>
        {[0, 60, 120, 180, 240, 300].map((turn) => (
          <Ellipse key={turn} cy={-10} rx={6.5} ry={8.5} fill={color} transform={`rotate(${turn})`} />
        ))}
        <Circle r={6.5} fill={color === ink.yellow ? ink.orange : ink.yellow} />
      </G>
    </G>
  );
}

/**
 * The foot lies at the origin, so scaling leaves it on the ground. At size 1.15 the highest tip
 * rises from 34 to about 39.
 */
function Sprout({ x, size = 1 }: { x: number; size?: number }) {
  return (
    <G transform={`translate(${x} ${GROUND}) scale(${size})`}>
      <Path d="M0 2V-16" stroke={ink.green} strokeWidth={5} strokeLinecap="round" />
      <Path d="M0-14Q-18-14-20-30Q-2-30 0-14ZM0-14Q16-16 18-34Q0-32 0-14Z" fill={ink.greenMid} />
    </G>
  );
}

/**
 * The components above read this only when they render, after the module has been evaluated, so it
 * may be declared below them.
 */
const GROUND = 418;

/**
 * Typed as a record over the stages, so adding a stage without its garden fails to compile. The
 * elements are made once and reused.
 */
const GARDEN: Record<Stage, React.ReactNode> = {
  0: <Sprout x={74} />,
  1: (
    <G>
      <Flower x={70} height={74} color={ink.blush} />
      <Sprout x={186} size={1.15} />
      <Sprout x={98} size={0.7} />
    </G>
  ),
  2: (
    <G>
      <Flower x={48} height={120} color={ink.yellow} />
      <Flower x={86} height={74} color={ink.blush} />
      <Flower x={184} height={98} color={ink.paper} />
      <Sprout x={216} />
    </G>
  ),
  3: (
    <G>
      <Flower x={34} height={150} color={ink.yellow} />
      <Flower x={74} height={106} color={ink.blush} />
      <Flower x={184} height={128} color={ink.paper} />
      <Flower x={226} height={160} color={ink.yellow} />
    </G>
  ),
};

/**
 * The upper row is listed first so that the lower one overlaps it. The lowest letters reach below
 * the opening's edge: a centre at 180 plus half a height of 18 gives 198, and the bar drawn
 * afterwards starts at 196 and hides their feet.
 */
const INSIDE: Record<Stage, readonly Placed[]> = {
  0: [],
  1: [[130, 180, -5]],
  2: [
    [96, 176, 8, ink.yellowSoft],
    [164, 176, -7, ink.blushSoft],
    [130, 166, -3],
  ],
  3: [
    [92, 142, -14, ink.greenSoft],
    [166, 140, 12, ink.blushSoft],
    [130, 134, 3, ink.yellowSoft],
    [84, 172, 9],
    [176, 172, -8, ink.yellowSoft],
    [130, 166, -4],
  ],
};

/**
 * The post ends at 204 + 218 = 422, a little below ground level, so that it seems to stand in the
 * grass. The flag is drawn upwards from its pivot at y 140. At stage 0 a vertical scale of -1
 * flips it to hang down, so its top edge moves from 92 to 188.
 */
function Mailbox({ stage }: { stage: Stage }) {
  return (
    <G>
      <Rect x={118} y={204} width={24} height={GROUND - 200} fill={ink.fur} {...EDGE} />
      <Path
        d="M126 250V300M134 318V380"
        stroke={ink.brown}
        strokeWidth={2.5}
        strokeLinecap="round"
        opacity={0.5}
      />
      <Path d="M36 206V146Q36 88 94 88H166Q224 88 224 146V206Z" fill={ink.green} {...EDGE} />
      <Path
        d="M54 204V150Q54 106 98 106H162Q206 106 206 150V204Z"
        fill={stage === 0 ? ink.greenMid : ink.greenDeep}
        {...EDGE}
      />
      {stage === 0 ? (
        <G>
          <Rect x={92} y={134} width={76} height={13} rx={6.5} fill={ink.line} />
          <Path
            d="M130 186C112 173 111 160 119 157Q127 155 130 163Q133 155 141 157C149 160 148 173 130 186Z"
            fill={ink.greenSoft}
          />
        </G>
      ) : (
        <Letters at={INSIDE[stage]} />
      )}
      <Rect x={28} y={196} width={204} height={16} rx={8} fill={ink.greenMid} {...EDGE} />
      <G transform={`translate(222 140) scale(1 ${stage === 0 ? -1 : 1})`} {...EDGE}>
        <Path d="M0 0V-44" strokeWidth={8} />
        <Path d="M0 0V-44" strokeWidth={3} stroke={ink.red} />
        <Path d="M0-48H28L21-37L28-26H0Z" fill={ink.red} />
        <Circle r={6} fill={ink.yellow} />
      </G>
    </G>
  );
}

/** The mailbox in the evening: the more letters have come, the more blooms around it. */
export function MailboxPicture({ stage }: { stage: Stage }) {
  // The ground ellipse comes before everything that stands on it. The loose letters of stage 3
  // come last, so they lie in front of the plants and the post.
  return (
    <Picture viewBox="0 0 260 455" width={260} height={455}>
      <Sparkles
        points={[
          [16, 92, 6],
          [236, 52, 10],
          [208, 18, 5],
          [14, 260, 5],
          [238, 250, 6],
        ]}
      />
      <Path d="M38 22A24 24 0 1 0 62 54A21 21 0 0 1 38 22Z" fill={ink.yellowSoft} />
      <Ellipse cx={130} cy={GROUND + 8} rx={122} ry={20} fill={ink.greenDeep} />
      <G transform="translate(130 56) scale(.92)">
        <BearHead mood={stage === 0 ? 'smile' : stage === 1 ? 'wink' : 'joy'} />
      </G>
      {GARDEN[stage]}
      <Mailbox stage={stage} />
      {[88, 172].map((x) => (
        <Ellipse key={x} cx={x} cy={91} rx={13} ry={10} fill={ink.fur} {...EDGE} />
      ))}
      {stage === 3 && (
        <Letters
          at={[
            [46, 424, -10],
            [96, 430, 7, ink.yellowSoft],
            [204, 428, -6, ink.blushSoft],
          ]}
        />
      )}
    </Picture>
  );
}

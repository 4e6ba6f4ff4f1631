/*
 * Draws bear scenes as SVG pictures, each put together from the shared body, head and arm parts
 * plus a few things of its own. A scene works in fixed view box units and moves the bear into
 * place with a group, so arm points are relative to the bear, not to the picture. Later tags paint
 * over earlier ones, which makes their order part of the drawing. Caller props are spread last
 * onto the frame and win over the default sizes.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture, type PictureProps } from '@/design/art/picture';
import { Sparkles } from '@/design/art/sparkles';

/**
 * The defaults suit the 184 by 160 scenes: 92 is the middle, and a half height of 6 keeps the
 * ellipse between 144 and 156.
 */
function Ground({ cx = 92, cy = 150, rx = 58 }: { cx?: number; cy?: number; rx?: number }) {
  return <Ellipse cx={cx} cy={cy} rx={rx} ry={6} fill={ink.sand} />;
}

/** Holding up the "no" paddle: something went wrong, or is not allowed. */
export function XBear(props: PictureProps) {
  // Hand and stick meet by number only: the arm ends at 60, 40, which the group moves to 138, 104,
  // a point on the stick. The disc comes later to cover the stick's upper end.
  return (
    <Picture viewBox="0 0 184 160" width={184} height={160} {...props}>
      <Ground cx={80} />
      <Path d="M135 118L147 62" stroke={ink.line} strokeWidth={8} strokeLinecap="round" />
      <G transform="translate(78 64)">
        <BearBody />
        <BearArm from={[30, 50]} bend={[48, 58]} to={[60, 40]} />
        <BearHead mood="worry" />
        <BearArm from={[-31, 50]} bend={[-36, 68]} to={[-15, 66]} />
      </G>
      <Circle cx={151} cy={46} r={24} fill={ink.paper} stroke={ink.line} strokeWidth={3.5} />
      <Path d="M142 37l18 18M160 37l-18 18" stroke={ink.red} strokeWidth={7} strokeLinecap="round" />
    </Picture>
  );
}

/**
 * Both sizes keep the view box ratio (184 / 160 and 138 / 120 are both 1.15), so the drawing fills
 * either one.
 */
const DOTS_BEAR_SIZES = { md: { width: 184, height: 160 }, sm: { width: 138, height: 120 } };

/** Lost for words: there is nothing here yet. */
export function DotsBear({ size = 'md', ...props }: PictureProps & { size?: keyof typeof DOTS_BEAR_SIZES }) {
  return (
    <Picture viewBox="0 0 184 160" {...DOTS_BEAR_SIZES[size]} {...props}>
      <Ground cx={80} />
      <G transform="translate(80 64)">
        <BearBody />
        <BearHead mood="blank" />
        <BearArm from={[-31, 50]} bend={[-36, 68]} to={[-17, 68]} />
        <BearArm from={[31, 50]} bend={[36, 68]} to={[17, 68]} />
      </G>
      <Path
        d="M142 10h18a16 16 0 0 1 0 32h-14l-11 9 2-11a16 16 0 0 1 5-30Z"
        fill={ink.paper}
        stroke={ink.line}
        strokeWidth={3.5}
        strokeLinejoin="round"
      />
      {[140, 151, 162].map((x) => (
        <Circle key={x} cx={x} cy={26} r={3.4} fill={ink.green} />
      ))}
    </Picture>
  );
}

/** At work with helmet and spanner: the service is being looked after. */
export function RepairBear(props: PictureProps) {
  return (
    <Picture viewBox="0 0 184 160" width={184} height={160} {...props}>
      <Ground cx={88} rx={70} />
      <G transform="translate(78 64)">
        <BearBody />
        <BearArm from={[30, 50]} bend={[46, 60]} to={[58, 44]} />
        <BearHead mood="smile" hat="helmet" />
        <BearArm from={[-31, 50]} bend={[-36, 68]} to={[-15, 66]} />
      </G>
      <Spanner x={138} y={102} />
      <Cone x={150} y={150} />
    </Picture>
  );
}

function Spanner({ x, y }: { x: number; y: number }) {
  // The origin lies in the handle, so the tilt turns the spanner about the grip. The fur circle is
  // the paw closed over it, and lands near 136, 108, where RepairBear's arm ends (78 + 58, 64 +
  // 44).
  return (
    <G transform={`translate(${x} ${y}) rotate(16)`}>
      <Path
        d="M-5.5 12V-29A15 15 0 0 1-8-55V-43H8V-55A15 15 0 0 1 5.5-29V12Q5.5 17 0 17T-5.5 12Z"
        fill={ink.grey}
        stroke={ink.line}
        strokeWidth={3.5}
        strokeLinejoin="round"
      />
      <Circle cx={0} cy={6} r={8.5} fill={ink.fur} stroke={ink.line} strokeWidth={3.5} />
    </G>
  );
}

function Cone({ x, y }: { x: number; y: number }) {
  // The origin is at ground level, so x and y say where the cone stands. The foot is painted last
  // to cover the body's lower edge.
  return (
    <G transform={`translate(${x} ${y})`} strokeLinejoin="round" stroke={ink.line} strokeWidth={3.5}>
      <Path d="M-11-3L-3.5-29Q0-32 3.5-29L11-3Z" fill={ink.orange} />
      <Path d="M-6-19H6L8.5-11H-8.5Z" fill={ink.paper} strokeWidth={2} />
      <Path d="M-16-3H16V2H-16Z" fill={ink.orange} />
    </G>
  );
}

/** The portrait that stands in for a missing photo. Square; its user cuts the circle. */
export function ProfileBear({ size = 100, ...props }: PictureProps & { size?: number }) {
  // Bear units below about 55 fall past the lower edge of the square (57 + .78 * 55 = 99.9), so
  // the picture shows the bear from there up.
  return (
    <Picture viewBox="0 0 100 100" width={size} height={size} {...props}>
      <Rect width={100} height={100} fill={ink.greenSoft} />
      <G transform="translate(50 57) scale(.78)">
        <BearBody />
        <BearHead />
      </G>
    </Picture>
  );
}

/** Saluting: a first welcome. */
export function WelcomeBear(props: PictureProps) {
  // The last arm salutes: its end at 44, -8 comes out near 176, 80. It follows the head so that it
  // lies on top where they meet.
  return (
    <Picture viewBox="0 0 240 218" width={240} height={218} {...props}>
      <Circle cx={120} cy={112} r={96} fill={ink.greenPale} />
      <Sparkles
        points={[
          [34, 60, 7],
          [206, 84, 6],
          [190, 34, 9],
          [50, 150, 5],
        ]}
      />
      <Ground cx={120} cy={204} rx={74} />
      <G transform="translate(120 90) scale(1.28)">
        <BearBody />
        <BearHead mood="joy" />
        <BearArm from={[-31, 50]} bend={[-37, 68]} to={[-22, 70]} />
        <BearArm from={[31, 50]} bend={[66, 36]} to={[44, -8]} />
      </G>
    </Picture>
  );
}

/** Holding up a blank board; the milestone is written over the board, from 112 down at a width of 390. */
export function CongratsBear(props: PictureProps) {
  // Head, board, paws is the order that makes the bear look over the edge. The 5.25 outline is the
  // usual 3.5 times the head's scale of 1.5. The dotted frame sits 12 inside the board on each
  // side (300 - 24 = 276, 161 - 24 = 137), so resize both together.
  return (
    <Picture viewBox="0 0 390 353.6" width={390} height={353.6} {...props}>
      <Circle cx={195} cy={190} r={158} fill={ink.greenPale} />
      <Sparkles
        points={[
          [52, 84, 12],
          [334, 70, 14],
          [300, 30, 8],
          [92, 40, 8],
        ]}
      />
      <G transform="translate(195 100) scale(1.5)">
        <BearHead mood="joy" />
      </G>
      <Rect
        x={45}
        y={152}
        width={300}
        height={161}
        rx={28}
        fill={ink.paper}
        stroke={ink.line}
        strokeWidth={5.25}
      />
      <Rect
        x={57}
        y={164}
        width={276}
        height={137}
        rx={18}
        fill="none"
        stroke={ink.greenSoft}
        strokeWidth={4}
        strokeDasharray="1 11"
        strokeLinecap="round"
      />
      {[84, 306].map((x) => (
        <Ellipse
          key={x}
          cx={x}
          cy={156}
          rx={17}
          ry={14}
          fill={ink.fur}
          stroke={ink.line}
          strokeWidth={5.25}
        />
      ))}
    </Picture>
  );
}

/** Waiting before a bowl of rice, spoon in hand. */
export function FoodBear(props: PictureProps) {
  // The spoon comes before the arm that holds it, whose end at 60, 38 falls on the handle, and the
  // bowl comes last to cover the left hand. The handle is one line drawn 8 wide, then 2.5 wide,
  // which leaves an outline of 2.75 on each side.
  return (
    <Picture viewBox="0 0 184 160" width={184} height={160} {...props}>
      <Ground cx={92} rx={70} />
      <G transform="translate(92 64)">
        <BearBody />
        <BearHead mood="yum" />
        <G transform="translate(62 30) rotate(14)" stroke={ink.line} strokeLinecap="round">
          <Path d="M0 14V-14" strokeWidth={8} />
          <Path d="M0 14V-14" strokeWidth={2.5} stroke={ink.grey} />
          <Ellipse cx={0} cy={-24} rx={8} ry={11} fill={ink.grey} strokeWidth={3.5} />
        </G>
        <BearArm from={[31, 50]} bend={[54, 58]} to={[60, 38]} />
        <BearArm from={[-31, 50]} bend={[-42, 62]} to={[-28, 70]} />
        <G stroke={ink.line} strokeWidth={3.5} strokeLinejoin="round">
          <Path d="M-22 62Q-20 46 0 46T22 62Z" fill={ink.paper} />
          <Path d="M-28 62H28Q26 80 12 84V88H-12V84Q-26 80-28 62Z" fill={ink.yellow} />
        </G>
      </G>
    </Picture>
  );
}

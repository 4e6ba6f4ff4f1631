/*
 * Draws the illustrations of the mailbox card from shared parts: a frame, the ground, letters,
 * hearts and a bear. Letters and hearts are drawn around the origin and then moved, turned and
 * scaled into position. Later elements cover earlier ones, so their order matters: in the van, the
 * head goes over the window but under the green box.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';

/**
 * Set on a group, whose children inherit the outline unless they name a stroke of their own.
 */
const EDGE = { stroke: ink.line, strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
const HEART = 'M0 9C-9 2-10-4-5.5-5.5Q-1.5-6.5 0-2Q1.5-6.5 5.5-5.5C10-4 9 2 0 9Z';

/**
 * The viewBox equals the size, so one unit in a picture is one unit on the screen.
 */
const Scene = ({ children }: { children: ReactNode }) => (
  <Picture viewBox="0 0 238 106" width={238} height={106}>
    {children}
  </Picture>
);

/**
 * Centred at 119, half the width of the scene. The default reaches from 15 to 223, a radius of 84
 * from 35 to 203.
 */
const Ground = ({ rx = 104 }: { rx?: number }) => <Ellipse cx={119} cy={99} rx={rx} ry={5} fill={ink.sand} />;

interface Placed {
  x: number;
  y: number;
  /**
   * In degrees, clockwise when positive, as SVG's y axis points down.
   */
  turn?: number;
  size?: number;
}

/**
 * SVG applies these from right to left: scale, then turn, then move. A letter of size 1.25 at x 99
 * grows from 40 to 50 wide and stays centred on 99; with the scale written first, its position
 * would be scaled too, to 123.75.
 */
const place = ({ x, y, turn = 0, size = 1 }: Placed) => `translate(${x} ${y}) rotate(${turn}) scale(${size})`;

/**
 * The sheet spans -20 to 20 and -13 to 13, so it turns about its own middle. The heart switches
 * off the outline that it would inherit from the group.
 */
const Letter = ({ color = ink.paper, ...at }: Placed & { color?: string }) => (
  <G transform={place(at)} {...EDGE}>
    <Rect x={-20} y={-13} width={40} height={26} rx={3.5} fill={color} />
    <Path d="M-18-10L-3 2Q0 4 3 2L18-10" fill="none" />
    <Path d={HEART} fill={ink.red} stroke="none" transform="translate(0 4) scale(.55)" />
  </G>
);

/**
 * Stands outside an outlined group, so it is a plain filled shape.
 */
const Heart = (at: Placed) => <Path d={HEART} fill={ink.blush} transform={place(at)} />;

/** A mail van at full speed. */
export const ShippingPicture = () => (
  <Scene>
    <Ground />
    <Path d="M12 46H42M4 62H36M18 78H40" stroke={ink.greenSoft} strokeWidth={4} strokeLinecap="round" />
    <G {...EDGE}>
      <Path d="M144 34H172Q178 34 181 39L194 60Q206 62 206 72V88H144Z" fill={ink.yellow} />
      <Path d="M152 42H170Q173 42 175 45L184 60H152Z" fill={ink.bluePale} />
    </G>
    <G transform="translate(162 52) scale(.2)">
      <BearHead />
    </G>
    <G {...EDGE}>
      <Rect x={52} y={16} width={94} height={72} rx={7} fill={ink.green} />
      <Path d="M52 74H146" stroke={ink.greenDeep} />
      <Path d="M198 72H206" stroke={ink.orange} strokeWidth={5} />
      {[78, 174].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={88} r={11} fill={ink.brown} />
          <Circle cx={x} cy={88} r={4} fill={ink.paper} />
        </G>
      ))}
    </G>
    <Letter x={99} y={45} turn={-6} size={1.25} />
  </Scene>
);

/** The flag is up, and somebody is glad about it. */
export const ArrivedPicture = () => (
  <Scene>
    <Ground rx={84} />
    <G transform="translate(82 41) scale(.62)">
      <BearBody />
      <BearArm from={[-30, 50]} bend={[-50, 44]} to={[-52, 22]} />
      <BearHead mood="joy" />
      <BearArm from={[30, 50]} bend={[46, 56]} to={[58, 40]} />
    </G>
    <G {...EDGE}>
      <Rect x={161} y={66} width={12} height={32} fill={ink.fur} />
      <Path d="M134 68V44Q134 26 152 26H182Q200 26 200 44V68Z" fill={ink.green} />
      <Path d="M134 68V44Q134 28 149 28T164 44V68Z" fill={ink.greenDeep} />
      <Path d="M190 46V14H206V24H190" fill={ink.red} />
    </G>
    <Letter x={142} y={56} turn={-12} />
    <Heart x={40} y={22} turn={-14} size={0.9} />
    <Heart x={124} y={14} turn={12} size={0.7} />
  </Scene>
);

/** Two who write to each other. */
export const DefaultPicture = () => (
  <Scene>
    <Ground />
    <G transform="translate(58 41) scale(.62)">
      <BearBody />
      <BearHead mood="smile" />
      <BearArm from={[-31, 50]} bend={[-36, 68]} to={[-17, 68]} />
      <BearArm from={[30, 50]} bend={[48, 60]} to={[62, 42]} />
    </G>
    <G transform="translate(180 41) scale(.62)">
      <BearBody />
      <BearHead mood="joy" hat="none" />
      <BearArm from={[31, 50]} bend={[36, 68]} to={[17, 68]} />
      <BearArm from={[-30, 50]} bend={[-48, 60]} to={[-62, 42]} />
    </G>
    <Letter x={119} y={62} turn={-5} size={1.1} />
    <Heart x={119} y={28} />
    <Heart x={104} y={14} turn={-14} size={0.6} />
  </Scene>
);

/*
 * Draws two pictures that teach a gesture: a bear's arm reaches to a spot marked with rings, on a
 * menu card or on a group of chips. Card, rings and bear have separate transforms, so the hand
 * meets its target only because their numbers agree. Move one and the others must follow.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { Sticker, Word } from '@/design/art/onboarding-stage';
import { ink } from '@/design/art/palette';
import { Picture, type PictureProps } from '@/design/art/picture';
import { Sparkles } from '@/design/art/sparkles';

/** Rings that spread from where a finger rests. */
function Touch({ x, y }: { x: number; y: number }) {
  return (
    <G fill="none" stroke={ink.green} strokeWidth={4}>
      <Circle cx={x} cy={y} r={17} />
      <Circle cx={x} cy={y} r={27} opacity={0.5} />
      <Circle cx={x} cy={y} r={37} opacity={0.2} />
    </G>
  );
}

/**
 * Drawn around 0, 0, so the transform that places it can also scale it without shifting it.
 */
const HEART = 'M0 9C-16-2-10-14-4-12Q-1-11 0-8Q1-11 4-12C10-14 16-2 0 9Z';

/** A long press on a dish of the menu, which lights up. */
export function DishPressCoach(props: PictureProps) {
  // The bear's hand ends at 246 - 44 = 202, 214 - 68 = 146, just under the centre of the rings at
  // 202, 142. The lit row spans 118 to 162 once the card's offset of 18 is added. The dish with y
  // 118 gets the dark colour by that exact value, so a new y must be changed in the colour test
  // too.
  return (
    <Picture viewBox="0 0 320 320" width={320} height={320} {...props}>
      <Sparkles
        points={[
          [288, 44, 10],
          [26, 262, 8],
          [262, 92, 6],
        ]}
      />
      <G transform="translate(28 18)">
        <Sticker width={214} height={238} radius={24}>
          <Word x={22} y={24} width={56} height={12} color={ink.brown} />
          <Rect x={88} y={22} width={34} height={16} rx={8} fill={ink.greenSoft} />
          <Rect x={14} y={100} width={186} height={44} rx={10} fill={ink.yellowSoft} />
          <Path d="M18 144H196" stroke={ink.yellow} strokeWidth={5} strokeLinecap="round" />
          {[
            { y: 74, width: 74 },
            { y: 118, width: 92 },
            { y: 164, width: 60 },
            { y: 204, width: 84 },
          ].map(({ y, width }) => (
            <G key={y}>
              <Word x={26} y={y - 2} width={width} height={10} color={y === 118 ? ink.brown : ink.grey} />
            </G>
          ))}
          <Path d={HEART} transform="translate(136 122) scale(1.1)" fill={ink.red} />
        </Sticker>
      </G>
      <Touch x={202} y={142} />
      <G transform="translate(246 214)">
        <BearBody />
        <BearHead mood="joy" />
        <BearArm from={[31, 50]} bend={[37, 68]} to={[20, 70]} />
        <BearArm from={[-31, 48]} bend={[-74, 30]} to={[-44, -68]} />
      </G>
    </Picture>
  );
}

/** One dish picked out of many. */
export function FindMenuCoach(props: PictureProps) {
  const chips = [
    { x: 22, y: 22, width: 104, word: 56 },
    { x: 140, y: 22, width: 128, word: 78 },
    { x: 22, y: 76, width: 132, word: 84 },
    { x: 168, y: 76, width: 112, word: 62 },
    { x: 22, y: 130, width: 96, word: 46 },
  ];
  // The rings come before the chips here, so the chosen chip hides their middle and they show
  // around its edge. The raised arm ends near 129, 110, within that chip.
  return (
    <Picture viewBox="0 0 320 320" width={320} height={320} {...props}>
      <Sparkles
        points={[
          [296, 30, 9],
          [40, 214, 9],
          [286, 178, 7],
        ]}
      />
      <Touch x={128} y={100} />
      {chips.map(({ x, y, width, word }, index) => {
        // The choice goes by place in the list: reordering the chips would light one the hand does
        // not touch.
        const isChosen = index === 2;
        // Half the spare width on each side centres the word, for example (132 - 84) / 2 = 24. A
        // radius of 20 on a height of 40 makes a pill.
        return (
          <G key={index} transform={`translate(${x} ${y})`}>
            <Sticker width={width} height={40} radius={20} fill={isChosen ? ink.green : ink.paper}>
              <Word
                x={(width - word) / 2}
                y={15}
                width={word}
                height={10}
                color={isChosen ? ink.paper : ink.grey}
              />
            </Sticker>
          </G>
        );
      })}
      <G transform="translate(186 216) scale(1.1)">
        <BearBody />
        <BearHead mood="yum" />
        <BearArm from={[-31, 48]} bend={[-78, 34]} to={[-52, -96]} />
        <G stroke={ink.line} strokeWidth={3.5} strokeLinejoin="round">
          <Path d="M-22 62Q-20 46 0 46T22 62Z" fill={ink.paper} />
          <Path d="M-28 62H28Q26 80 12 84V88H-12V84Q-26 80-28 62Z" fill={ink.yellow} />
        </G>
        <BearArm from={[31, 50]} bend={[42, 62]} to={[28, 70]} />
      </G>
    </Picture>
  );
}

/*
 * Draws the two pictures that frame a test page, one above it and one below. Both are vector
 * scenes in a coordinate space 390 wide, placed in a shared frame that scales them to the width of
 * the screen and fades them in.
 */
import type { ReactNode } from 'react';
import { FadeIn } from 'react-native-reanimated';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { Animated } from '@/design/animated';
import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';
import { Sparkles } from '@/design/art/sparkles';

/**
 * The height is in units of the drawing, not of the screen. The same ratio is used for the view
 * and the viewBox, so nothing is stretched: 217 gives 217 high on a width of 390, and 434 on 780.
 */
function Section({ height, children }: { height: number; children: ReactNode }) {
  return (
    <Animated.View entering={FadeIn.duration(300)} style={{ width: '100%', aspectRatio: 390 / height }}>
      <Picture viewBox={`0 0 390 ${height}`} width="100%" height="100%">
        {children}
      </Picture>
    </Animated.View>
  );
}

/** The bear with a magazine: here the page begins. */
export function TopSection() {
  // Later shapes cover earlier ones, so the order matters: the ground lies behind the bear, the
  // magazine over its body, and the arms over the magazine. Inside the group x = 0 is the middle
  // of the picture, where the two pages meet. They reach to -46 and 46, which is also where the
  // arms end.
  return (
    <Section height={217}>
      <Rect width={390} height={217} fill={ink.greenPale} />
      <Circle cx={318} cy={54} r={24} fill={ink.yellowSoft} />
      <Path d="M0 172Q92 128 200 164T390 150V217H0Z" fill={ink.greenSoft} />
      <Path d="M0 198Q195 176 390 198V217H0Z" fill={ink.paper} />
      <Sparkles
        points={[
          [62, 62, 9],
          [98, 34, 5],
          [272, 100, 6],
        ]}
      />
      <G transform="translate(195 106)">
        <BearBody />
        <BearHead mood="joy" />
        <G stroke={ink.line} strokeWidth={3.5} strokeLinejoin="round">
          <Path d="M0 50Q-20 38-46 44V84Q-20 78 0 90Z" fill={ink.paper} />
          <Path d="M0 50Q20 38 46 44V84Q20 78 0 90Z" fill={ink.yellowSoft} />
        </G>
        <Path
          d="M-37 55Q-22 53-9 59M-37 64Q-22 62-9 68M-37 73Q-22 71-9 77"
          stroke={ink.grey}
          strokeWidth={3.5}
          strokeLinecap="round"
          fill="none"
        />
        <Circle cx={24} cy={63} r={9} fill={ink.green} />
        <BearArm from={[-33, 50]} bend={[-52, 58]} to={[-46, 72]} />
        <BearArm from={[33, 50]} bend={[52, 58]} to={[46, 72]} />
      </G>
    </Section>
  );
}

/** The magazine is read and the bear asleep: here the page ends. */
export function BottomSection() {
  // The flat ellipse comes before the head so that it stays behind it. The head is moved first and
  // then scaled, so its origin stays at 178, 84 whatever the scale.
  return (
    <Section height={150}>
      <Path d="M0 40Q195 4 390 40V150H0Z" fill={ink.mist} />
      <Ellipse cx={195} cy={128} rx={92} ry={7} fill={ink.sand} />
      <G transform="translate(178 84) scale(.9)">
        <BearHead mood="yum" />
      </G>
      <G transform="translate(252 118)" stroke={ink.line} strokeWidth={3} strokeLinejoin="round">
        <Path d="M-26 4L0-14L26 4L0 0Z" fill={ink.yellowSoft} />
      </G>
      <Sparkles
        points={[
          [92, 62, 7],
          [300, 58, 9],
        ]}
        color={ink.greenLight}
      />
    </Section>
  );
}

/*
 * Draws illustrated scenes, each as a Stage with sky in the back layer and the things that stand
 * on the hill in front. Phones, cards and bears are drawn in units of their own and moved into
 * place by groups, so a final position combines the transforms around it. Tag order is depth: a
 * hand closes over a thing because its arm comes later. Many numbers depend on each other across
 * tags, such as a knob on a meter or a hand on a handle, and must be changed together.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { Figure, Meter, Phone, Shadow, Stage, Sticker, Word } from '@/design/art/onboarding-stage';
import { ink } from '@/design/art/palette';
import type { PictureProps } from '@/design/art/picture';
import { Sparkles } from '@/design/art/sparkles';

/**
 * The common outline, spread onto single shapes or onto a group whose children inherit it. A prop
 * written after the spread wins, which is how some lines get a width of their own. It sets no
 * fill, so an open curve needs fill none to avoid SVG's default black.
 */
const EDGE = { stroke: ink.line, strokeWidth: 3.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const CLOUD = 'M14 34a14 14 0 0 1 2-28 20 20 0 0 1 36-2 15 15 0 0 1 12 30Z';

function Clouds({ at }: { at: (readonly [x: number, y: number, scale: number])[] }) {
  // The move is written before the scale, so x and y stay in scene units whatever the size. They
  // also form the key, so two clouds in one list must not share both.
  return (
    <G fill={ink.paper} opacity={0.7}>
      {at.map(([x, y, scale]) => (
        <Path key={`${x}-${y}`} d={CLOUD} transform={`translate(${x} ${y}) scale(${scale})`} />
      ))}
    </G>
  );
}

/** Days left, the share served, rank and pay at a glance. */
export function OnboardingCalculator(props: PictureProps) {
  // The phone, 210 wide, moves to 90 and so centres on 195; its foot at 92 + 430 = 522 meets the
  // shadow. The knob on the large meter is placed by hand: 34 + 142 * 0.76 is about 142, the x of
  // both circle and star, so a new value means moving both. The red head of the calendar card
  // starts at 1.75, half the card's outline, with a radius of 18 - 1.75 = 16.25 to fit inside the
  // border.
  return (
    <Stage
      background={ink.greenSoft}
      {...props}
      back={
        <G>
          <Clouds
            at={[
              [18, 116, 1],
              [312, 252, 0.9],
            ]}
          />
          <Sparkles
            color={ink.paper}
            points={[
              [46, 384, 10],
              [66, 88, 7],
              [344, 142, 10],
            ]}
          />
        </G>
      }
      front={
        <G>
          <Shadow x={195} y={522} rx={112} />
          <G transform="translate(90 92)">
            <Phone>
              <Circle cx={34} cy={54} r={14} fill={ink.greenSoft} />
              <G transform="translate(34 56) scale(.22)">
                <BearHead />
              </G>
              <Word x={56} y={46} width={52} height={7} color={ink.brown} />
              <Word x={56} y={58} width={36} />
              <Rect x={18} y={78} width={174} height={128} rx={20} fill={ink.green} />
              <Figure x={105} y={138} size={46} color={ink.paper}>
                D-128
              </Figure>
              <Meter x={34} y={160} width={142} value={0.76} height={12} />
              <Circle cx={142} cy={166} r={10} fill={ink.paper} />
              <Path
                d="M142 160l1.9 3.8 4.1.6-3 2.9.7 4.1-3.7-1.9-3.7 1.9.7-4.1-3-2.9 4.1-.6Z"
                fill={ink.yellowDeep}
              />
              <Word x={34} y={184} width={30} color={ink.greenLight} />
              <Word x={146} y={184} width={30} color={ink.greenLight} />

              <Rect x={18} y={216} width={82} height={82} rx={16} fill={ink.greenPale} />
              <Path
                d="M46 238h26M46 247h26M46 256h26"
                stroke={ink.greenDeep}
                strokeWidth={5}
                strokeLinecap="round"
              />
              <Meter x={32} y={276} width={54} value={0.6} height={7} color={ink.green} track={ink.paper} />

              <Rect x={110} y={216} width={82} height={82} rx={16} fill={ink.yellowPale} />
              <Circle cx={151} cy={246} r={15} fill={ink.yellow} />
              <Path
                d="M144 241l3.5 10 3.5-9 3.5 9 3.5-10M142.5 246h17"
                stroke={ink.brown}
                strokeWidth={2}
                strokeLinecap="round"
                strokeLinejoin="round"
                fill="none"
              />
              <Meter
                x={124}
                y={276}
                width={54}
                value={0.35}
                height={7}
                color={ink.yellowDeep}
                track={ink.paper}
              />

              <Rect x={18} y={308} width={174} height={70} rx={16} fill={ink.mist} />
              <Word x={32} y={324} width={60} />
              <Word x={32} y={340} width={40} />
            </Phone>
          </G>
          <G transform="translate(34 206) rotate(-9)">
            <Sticker width={82} height={86}>
              <Path
                d="M1.75 18A16.25 16.25 0 0 1 18 1.75H64A16.25 16.25 0 0 1 80.25 18V27H1.75Z"
                fill={ink.red}
              />
              <Path d="M24-5V8M58-5V8" {...EDGE} strokeWidth={5} />
              <Path
                d="M27 54l10 10 19-20"
                stroke={ink.green}
                strokeWidth={8}
                strokeLinecap="round"
                strokeLinejoin="round"
                fill="none"
              />
            </Sticker>
          </G>
          <Shadow x={300} y={526} rx={68} />
          <G transform="translate(300 424) scale(1.15)">
            <BearBody />
            <BearHead mood="smile" />
            <BearArm from={[-31, 50]} bend={[-37, 68]} to={[-20, 70]} />
            <BearArm from={[31, 50]} bend={[64, 34]} to={[43, -8]} />
          </G>
        </G>
      }
    />
  );
}

function Tray() {
  // A darker copy 7 lower gives the tray its thickness. Food and wells match by number only, so
  // moving a well means moving what lies in it. The egg uses one path twice, for the white and for
  // its grey rim, and the two must stay equal. The soup's colour comes from a yellow layer at 0.35
  // over orange.
  return (
    <G>
      <Rect y={7} width={222} height={136} rx={24} fill={ink.greyText} {...EDGE} />
      <Rect width={222} height={136} rx={24} fill={ink.grey} {...EDGE} />
      <G fill={ink.mist}>
        <Rect x={12} y={12} width={58} height={46} rx={13} />
        <Rect x={78} y={12} width={66} height={46} rx={13} />
        <Rect x={152} y={12} width={58} height={46} rx={13} />
        <Rect x={12} y={66} width={96} height={58} rx={20} />
        <Rect x={116} y={66} width={94} height={58} rx={20} />
      </G>
      {/* kimchi */}
      <Path d="M22 44q-2-12 9-13 3-9 13-6 12-2 14 9 5 10-6 13H30q-7 1-8-3Z" fill={ink.red} />
      <Path
        d="M30 40q6-7 12-2M42 32q8 0 9 7"
        stroke={ink.blush}
        strokeWidth={3}
        strokeLinecap="round"
        fill="none"
      />
      {/* fried egg */}
      <Path d="M88 38c-3-14 12-20 22-17 14-5 28 4 25 16 1 13-14 15-24 13-12 3-22-1-23-12Z" fill={ink.paper} />
      <Path
        d="M88 38c-3-14 12-20 22-17 14-5 28 4 25 16 1 13-14 15-24 13-12 3-22-1-23-12Z"
        fill="none"
        stroke={ink.grey}
        strokeWidth={2}
      />
      <Circle cx={111} cy={35} r={9} fill={ink.yellowDeep} />
      <Circle cx={108} cy={32} r={2.5} fill={ink.yellowPale} />
      {/* greens */}
      <Path d="M162 46q0-16 12-13 2-12 12-6 12-1 10 10 7 4 2 9Z" fill={ink.green} />
      <Path
        d="M174 46q0-8 5-11M186 46q0-8 4-10"
        stroke={ink.greenSoft}
        strokeWidth={2.5}
        strokeLinecap="round"
        fill="none"
      />
      {/* rice */}
      <Path
        d="M24 108q-2-30 36-30t36 30q0 8-10 8H34q-10 0-10-8Z"
        fill={ink.paper}
        stroke={ink.grey}
        strokeWidth={2}
      />
      <Path
        d="M46 94l5-3M60 88l5 2M72 97l5-2M54 104l5 1M38 105l4-2M80 106l4-2"
        stroke={ink.grey}
        strokeWidth={3}
        strokeLinecap="round"
      />
      {/* soup */}
      <Ellipse cx={163} cy={95} rx={39} ry={23} fill={ink.orange} />
      <Ellipse cx={163} cy={95} rx={39} ry={23} fill={ink.yellow} opacity={0.35} />
      <Rect x={141} y={86} width={15} height={13} rx={3} fill={ink.yellowPale} />
      <Rect x={166} y={94} width={15} height={13} rx={3} fill={ink.yellowPale} />
      <Circle cx={172} cy={84} r={4} fill="none" stroke={ink.green} strokeWidth={3} />
      <Circle cx={152} cy={107} r={3.5} fill="none" stroke={ink.green} strokeWidth={3} />
    </G>
  );
}

/**
 * The three sky shapes are drawn around 0, 0, so one translate puts any of them in a meal's
 * circle. The disc takes two half arcs, since an SVG arc that ends where it starts draws nothing.
 */
const SUN = 'M-8 0a8 8 0 1 0 16 0a8 8 0 1 0-16 0Z';
/**
 * Two closed shapes in one path: a half disc standing on y 3 and a horizon bar from 6 to 8.
 */
const SUNRISE = 'M-9 3a9 9 0 0 1 18 0ZM-9 6H9V8H-9Z';
/**
 * Two arcs between the same end points: the long way round at radius 9, then back at radius 8 to
 * cut the hollow.
 */
const MOON = 'M2-9A9 9 0 1 0 9 3A8 8 0 0 1 2-9Z';

/** Today's three meals, and lunch on its tray. */
export function OnboardingMeals(props: PictureProps) {
  // Cards are 68 high and 76 apart, which leaves gaps of 8; y is also the key. The words are
  // widths of bars, not text. Three lines centre on the card (16 + 15 + 3 = 34, half of 68), and a
  // fourth would upset that.
  const meals = [
    { y: 92, fill: ink.yellowPale, sun: ink.yellowDeep, sky: SUNRISE, words: [74, 96, 58] },
    { y: 168, fill: ink.greenPale, sun: ink.orange, sky: SUN, words: [88, 66, 80] },
    { y: 244, fill: ink.bluePale, sun: ink.blue, sky: MOON, words: [66, 90, 70] },
  ];
  // Day circles sit at 33 + day * 36, which puts day 2 at 105, the middle of the phone; it is the
  // chosen one and shows 12 + 2 = 14. The spoon comes between the body and the arm that holds it,
  // whose end at -53, 32 falls on the handle. The tray is last, to lie in front of the phone.
  return (
    <Stage
      background={ink.yellowSoft}
      {...props}
      back={
        <G>
          <Clouds
            at={[
              [10, 132, 1.1],
              [320, 214, 0.9],
            ]}
          />
          <Sparkles
            color={ink.paper}
            points={[
              [60, 250, 11],
              [352, 128, 9],
              [336, 330, 7],
            ]}
          />
        </G>
      }
      front={
        <G>
          <Shadow x={195} y={522} rx={112} />
          <G transform="translate(90 92)">
            <Phone>
              {[0, 1, 2, 3, 4].map((day) => (
                <G key={day}>
                  <Circle cx={33 + day * 36} cy={58} r={15} fill={day === 2 ? ink.green : ink.mist} />
                  <Figure x={33 + day * 36} y={63} size={13} color={day === 2 ? ink.paper : ink.greyText}>
                    {12 + day}
                  </Figure>
                </G>
              ))}
              {meals.map(({ y, fill, sun, sky, words }) => (
                <G key={y}>
                  <Rect x={18} y={y} width={174} height={68} rx={16} fill={fill} />
                  <Circle cx={44} cy={y + 34} r={15} fill={ink.paper} />
                  <Path d={sky} transform={`translate(44 ${y + 34})`} fill={sun} />
                  {words.map((width, line) => (
                    <Word key={line} x={70} y={y + 16 + line * 15} width={width} color={ink.brown} />
                  ))}
                </G>
              ))}
            </Phone>
          </G>
          <G transform="translate(272 176) rotate(8)">
            <Sticker width={74} height={66} radius={20}>
              <Path
                d="M37 50C22 40 16 33 16 25a10.5 10.5 0 0 1 21-4 10.5 10.5 0 0 1 21 4C58 33 52 40 37 50Z"
                fill={ink.red}
              />
            </Sticker>
          </G>
          <Shadow x={112} y={534} rx={104} />
          <Shadow x={314} y={526} rx={62} />
          <G transform="translate(314 424) scale(1.15)">
            <BearBody />
            <BearHead mood="yum" />
            <BearArm from={[31, 50]} bend={[36, 68]} to={[19, 70]} />
            <G transform="translate(-54 26) rotate(-14)">
              <Path d="M0 12V-24" {...EDGE} strokeWidth={9} />
              <Path d="M0 12V-24" stroke={ink.grey} strokeWidth={3.5} strokeLinecap="round" />
              <Ellipse cx={0} cy={-36} rx={9.5} ry={13} fill={ink.grey} {...EDGE} />
            </G>
            <BearArm from={[-31, 50]} bend={[-50, 58]} to={[-53, 32]} />
          </G>
          <G transform="translate(14 410) rotate(-3) scale(.88)">
            <Tray />
          </G>
        </G>
      }
    />
  );
}

function Suitcase() {
  // A part's own stroke width replaces the one inherited from the group. The handle comes first so
  // that the case covers its feet at y 4.
  return (
    <G {...EDGE}>
      <Path d="M24 4V-8Q24-14 30-14H50Q56-14 56-8V4" fill="none" strokeWidth={5} />
      <Rect width={80} height={74} rx={16} fill={ink.yellow} />
      <Path d="M20 0V74M60 0V74" strokeWidth={3} />
      <Rect x={30} y={26} width={20} height={14} rx={5} fill={ink.paper} strokeWidth={3} />
      <Circle cx={16} cy={78} r={5} fill={ink.line} />
      <Circle cx={64} cy={78} r={5} fill={ink.line} />
    </G>
  );
}

/** The month with a leave marked in it, and the bag packed. */
export function OnboardingLeave(props: PictureProps) {
  // Columns are 24.7 apart. The remainder puts 7, 14, 21 and 28 in column 0 and the 1st in column
  // 1. The weekday marks pass 0 to 6 through the same function, so they stay above their dates.
  const column = (day: number) => 31 + (day % 7) * 24.7;
  // Rows are 33 apart: the 6th is still in row 0 at 104, the 7th opens row 1 at 137, and the 30th
  // is in row 4 at 236.
  const row = (day: number) => 104 + Math.floor(day / 7) * 33;
  // The green bar starts 13 before column(16) and is 26 + 3 * 24.7 = 100.1 wide, so it ends 13
  // past column(19). One rectangle is enough because these days share a row. The bear is split
  // over two groups with the same transform, so that the suitcase covers the body while the right
  // arm still closes over its handle. Change both together: the hand lands at 92 + 74 * 1.15 =
  // 177, beside the handle's left side at 178.
  return (
    <Stage
      background={ink.blueSoft}
      {...props}
      back={
        <G>
          <Clouds
            at={[
              [14, 150, 1.1],
              [310, 300, 1],
              [26, 330, 0.8],
            ]}
          />
          <Path
            d="M24 262C52 222 66 236 70 206S40 150 66 128"
            stroke={ink.paper}
            strokeWidth={4}
            strokeDasharray="1 11"
            strokeLinecap="round"
            fill="none"
          />
        </G>
      }
      front={
        <G>
          <Shadow x={195} y={522} rx={112} />
          <G transform="translate(90 92)">
            <Phone>
              <Word x={22} y={46} width={64} height={10} color={ink.brown} />
              <Path
                d="M164 45l-6 6 6 6M180 45l6 6-6 6"
                stroke={ink.greyText}
                strokeWidth={3}
                strokeLinecap="round"
                strokeLinejoin="round"
                fill="none"
              />
              {[0, 1, 2, 3, 4, 5, 6].map((day) => (
                <Word
                  key={day}
                  x={column(day) - 5}
                  y={74}
                  width={10}
                  height={5}
                  color={day === 0 ? ink.blush : ink.grey}
                />
              ))}
              <Rect
                x={column(16) - 13}
                y={row(16) - 13}
                width={26 + 24.7 * 3}
                height={26}
                rx={13}
                fill={ink.green}
              />
              <Rect x={column(8) - 13} y={row(8) - 13} width={26} height={26} rx={13} fill={ink.yellow} />
              {Array.from({ length: 30 }, (_, index) => index + 1).map((day) => {
                // Must name the same days as the green bar, and agree with the +4 on the card: 16
                // to 19 inclusive is four days.
                const onLeave = day >= 16 && day <= 19;
                // Multiples of 7 are the dates that fall in column 0, under the blush mark.
                const plain = day % 7 === 0 ? ink.red : ink.brown;
                // y sets the baseline of the text, so 4.5 more brings the digits level with the
                // middle of the bars behind them.
                return (
                  <Figure
                    key={day}
                    x={column(day)}
                    y={row(day) + 4.5}
                    size={12}
                    color={onLeave ? ink.paper : plain}
                  >
                    {day}
                  </Figure>
                );
              })}
              <Rect x={18} y={268} width={174} height={50} rx={16} fill={ink.greenPale} />
              <Rect x={30} y={281} width={6} height={24} rx={3} fill={ink.green} />
              <Word x={48} y={283} width={70} height={7} color={ink.brown} />
              <Word x={48} y={297} width={46} />
              <Rect x={18} y={326} width={174} height={50} rx={16} fill={ink.yellowPale} />
            </Phone>
          </G>
          <G transform="translate(64 116) rotate(-6)" {...EDGE}>
            <Path d="M-40 12L34-20L12 34L-4 18Z" fill={ink.paper} />
            <Path d="M34-20L-4 18L-8 36L4 26" fill={ink.grey} />
          </G>
          <G transform="translate(268 186) rotate(7)">
            <Sticker width={94} height={62}>
              <Figure x={47} y={43} size={34} color={ink.green}>
                +4
              </Figure>
            </Sticker>
          </G>
          <Shadow x={92} y={526} rx={68} />
          <Shadow x={194} y={530} rx={46} />
          <G transform="translate(92 424) scale(1.15)">
            <BearBody />
            <BearArm from={[-31, 50]} bend={[-62, 40]} to={[-56, 14]} />
            <BearHead mood="joy" />
          </G>
          <G transform="translate(154 444)">
            <Suitcase />
          </G>
          <G transform="translate(92 424) scale(1.15)">
            <BearArm from={[31, 50]} bend={[52, 54]} to={[74, 8]} />
          </G>
        </G>
      }
    />
  );
}

function ThemeCard({ fill, accent, text }: { fill: string; accent: string; text: string }) {
  // The ring around the face is two discs, 42 and 36, which leaves a band of 6 in the accent
  // colour. Text is drawn straight on the fill, so the caller has to choose the two as a pair. The
  // meter track and the lower bar are partly clear white and take on a tint of the fill.
  return (
    <G>
      <Rect y={6} width={164} height={282} rx={28} fill={ink.line} opacity={0.12} />
      <Rect width={164} height={282} rx={28} fill={fill} {...EDGE} />
      <Word x={20} y={24} width={46} height={7} color={text} />
      <Circle cx={138} cy={27} r={6} fill={accent} />
      <Circle cx={82} cy={96} r={42} fill={accent} />
      <Circle cx={82} cy={96} r={36} fill={ink.paper} />
      <G transform="translate(82 101) scale(.56)">
        <BearHead mood="wink" />
      </G>
      <Figure x={82} y={186} size={34} color={text}>
        D-100
      </Figure>
      <Meter x={22} y={202} width={120} value={0.7} color={accent} track="#ffffff8c" />
      <Word x={22} y={226} width={120} height={34} color="#ffffff8c" />
    </G>
  );
}

function Palette() {
  // The outline is given to the board alone and not to the group, so the paints on it stay without
  // one.
  return (
    <G>
      <Path
        d="M4 40C4 12 34 0 64 0s56 16 54 38c-2 18-22 14-32 16s-6 12-2 18-6 12-20 12C30 84 4 68 4 40Z"
        fill={ink.yellowPale}
        {...EDGE}
      />
      <Circle cx={28} cy={36} r={9} fill={ink.red} />
      <Circle cx={50} cy={19} r={9} fill={ink.yellowDeep} />
      <Circle cx={78} cy={18} r={9} fill={ink.green} />
      <Circle cx={99} cy={34} r={8} fill={ink.blue} />
      <Circle cx={42} cy={61} r={8} fill={ink.orange} />
    </G>
  );
}

/** The same page in three coats of paint. */
export function OnboardingThemes(props: PictureProps) {
  // Cards turn about their top left corner, so the outer two have unlike positions for a mirrored
  // result: the left card's top right corner lands at 20 + 161 = 181 and the right card's top left
  // is at 209, both 14 from the centre. A new angle or card width means working these out again.
  // The middle card comes last to lie on top, and 113 + 82 = 195 centres it.
  return (
    <Stage
      background={ink.blushSoft}
      {...props}
      back={
        <G>
          <Clouds
            at={[
              [8, 98, 1],
              [322, 112, 0.8],
            ]}
          />
          <Sparkles
            color={ink.paper}
            points={[
              [84, 92, 9],
              [300, 92, 7],
              [28, 400, 9],
              [366, 372, 8],
            ]}
          />
        </G>
      }
      front={
        <G>
          <Shadow x={195} y={524} rx={150} />
          <G transform="translate(20 168) rotate(-11)">
            <ThemeCard fill={ink.blueSoft} accent={ink.blue} text={ink.line} />
          </G>
          <G transform="translate(209 137) rotate(11)">
            <ThemeCard fill={ink.greenDeep} accent={ink.greenMid} text={ink.paper} />
          </G>
          <G transform="translate(113 118)">
            <ThemeCard fill={ink.yellow} accent={ink.orange} text={ink.line} />
          </G>
          <G transform="translate(44 438)">
            <Palette />
          </G>
          <G transform="translate(264 424) scale(1.15)">
            <BearBody />
            <BearHead mood="wink" />
            <BearArm from={[-31, 50]} bend={[-37, 68]} to={[-18, 70]} />
            <G transform="translate(64 22) rotate(16)">
              <Path d="M0 16V-28" {...EDGE} strokeWidth={9} />
              <Path d="M0 16V-28" stroke={ink.yellow} strokeWidth={3} strokeLinecap="round" />
              <Path d="M-7-28H7L8-40Q6-50 0-58Q-6-50-8-40Z" fill={ink.red} {...EDGE} />
              <Path d="M-7-30H7" {...EDGE} strokeWidth={6} />
            </G>
            <BearArm from={[31, 50]} bend={[56, 56]} to={[62, 28]} />
          </G>
        </G>
      }
    />
  );
}

function Cake() {
  // The candle comes first, so the cake hides its foot at y 18. The icing repeats the top corners
  // of the body and must change with them. The stripe sets butt caps because the group's round
  // ones would carry it 3 past the edges at 4 and 100.
  return (
    <G {...EDGE}>
      <Path d="M52 18V0" stroke={ink.line} strokeWidth={9} />
      <Path d="M52 18V0" stroke={ink.greenMid} strokeWidth={3} />
      <Path d="M52-24Q62-13 52-6Q42-13 52-24Z" fill={ink.yellow} strokeWidth={3} />
      <Path d="M4 78V34Q4 18 20 18H84Q100 18 100 34V78Z" fill={ink.yellowPale} />
      <Path
        d="M4 40V34Q4 18 20 18H84Q100 18 100 34V40Q100 50 92 50T84 42Q84 54 74 54T64 44Q64 52 54 52T44 44Q44 56 33 56T24 44Q24 50 14 50T4 40Z"
        fill={ink.blush}
      />
      <Path d="M4 68H100" stroke={ink.blush} strokeWidth={6} strokeLinecap="butt" />
      <Rect x={-6} y={77} width={116} height={9} rx={4.5} fill={ink.paper} />
    </G>
  );
}

/**
 * Each row is x, y, turn in degrees and colour; as const keeps these types apart when a row is
 * destructured. The pieces are painted behind the phone, so their points stay clear of its area,
 * 90 to 300 across and 92 to 522 down. No two may share both x and y, which form the key.
 */
const CONFETTI = [
  [36, 120, 20, ink.red],
  [70, 70, -30, ink.yellow],
  [120, 58, 45, ink.paper],
  [196, 40, 10, ink.yellow],
  [268, 66, -40, ink.red],
  [328, 100, 30, ink.paper],
  [362, 158, -15, ink.yellow],
  [24, 214, -50, ink.paper],
  [60, 330, 15, ink.yellow],
  [352, 318, 60, ink.red],
  [28, 402, 40, ink.red],
  [340, 232, -30, ink.greenDeep],
  [52, 166, 70, ink.greenDeep],
  [160, 72, -20, ink.greenDeep],
] as const;

/** A milestone day: the phone rings and the bear has brought a cake. */
export function OnboardingCongrats(props: PictureProps) {
  // Positions are in the phone's units. The first starts at 226 to clear the D-DAY card, which
  // before its tilt lies from 216 - 92 = 124 to 206 there.
  const notices = [
    { y: 226, fill: ink.blush, width: 76 },
    { y: 286, fill: ink.blueSoft, width: 92 },
  ];
  // The D-DAY card is 274 wide against the phone's 210, and 58 + 137 = 195 centres it, so it
  // sticks out by 32 on both sides. The arms are mirror images, and the head follows them to lie
  // over both where they meet. The cake comes last and stands in front.
  return (
    <Stage
      background={ink.greenLight}
      {...props}
      back={
        <G>
          {CONFETTI.map(([x, y, turn, fill]) => (
            <Rect
              key={`${x}-${y}`}
              width={8}
              height={15}
              rx={3}
              fill={fill}
              transform={`translate(${x} ${y}) rotate(${turn})`}
            />
          ))}
        </G>
      }
      front={
        <G>
          <Shadow x={195} y={522} rx={150} />
          <G transform="translate(90 92)">
            <Phone screen={ink.greenPale}>
              <Figure x={105} y={88} size={44} color={ink.greenDeep}>
                10:10
              </Figure>
              <Word x={70} y={102} width={70} height={7} color={ink.greenLight} />
              {notices.map(({ y, fill, width }) => (
                <G key={y}>
                  <Rect x={18} y={y} width={174} height={52} rx={16} fill={ink.paper} />
                  <Circle cx={44} cy={y + 26} r={14} fill={fill} />
                  <Word x={68} y={y + 16} width={width} height={7} color={ink.brown} />
                  <Word x={68} y={y + 30} width={50} />
                </G>
              ))}
            </Phone>
          </G>
          <G transform="translate(58 216) rotate(-3)">
            <Sticker width={274} height={82} radius={24}>
              <Rect x={15} y={15} width={52} height={52} rx={16} fill={ink.green} />
              <Path
                d="M41 24a11.5 11.5 0 0 1 11.5 11.5v8l3 5.5h-29l3-5.5v-8A11.5 11.5 0 0 1 41 24Z"
                fill={ink.yellow}
                {...EDGE}
                strokeWidth={3}
              />
              <Path d="M37 55q4 4 8 0" {...EDGE} strokeWidth={3} fill="none" />
              <Figure x={82} y={43} size={27} color={ink.green} anchor="start">
                D-DAY
              </Figure>
              <Word x={83} y={55} width={112} height={7} />
              <Circle cx={254} cy={14} r={7} fill={ink.red} />
            </Sticker>
          </G>
          <G transform="translate(214 424) scale(1.15)">
            <BearBody />
            <BearArm from={[-31, 50]} bend={[-62, 42]} to={[-60, 12]} />
            <BearArm from={[31, 50]} bend={[62, 42]} to={[60, 12]} />
            <BearHead mood="joy" />
          </G>
          <G transform="translate(36 446)">
            <Cake />
          </G>
        </G>
      }
    />
  );
}

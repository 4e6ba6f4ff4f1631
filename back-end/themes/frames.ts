/*
 * Builds, once when the module loads, the SVG markup of every theme's picture frame and pairs it
 * with a background colour. Each entry lists its pieces from back to front and joins them into one
 * string, so a piece covers whatever stands before it in its list. Pieces come from the shared
 * drawing helpers, in colours from a common palette, or are written out as paths where no helper
 * fits. An entry's place in the table is its theme's id less one, so inserting, moving or removing
 * an entry gives later themes another theme's frame. New frames belong at the end.
 */
import {
  around,
  blossom,
  bow,
  butterfly,
  cloud,
  clover,
  crown,
  heart,
  hoop,
  ink,
  leaf,
  lightStick,
  mapleLeaf,
  note,
  outline,
  put,
  round,
  snowflake,
  sparkle,
  star,
  stitches,
  strawberry,
  wing,
} from './drawing';

/**
 * The shape is bare markup without an svg root, so whoever uses it supplies the root and the view
 * box. The point 0,0 is the middle of the photo and y grows downwards: a crown at [0, -74] sits on
 * top of the ring and a bow at [0, 74] hangs below it. With 220 to each side, anything beyond 110
 * from the middle lines is cut off in the tightest view. The shape is painted over the photo, so a
 * filled piece in the centre would hide the face. The ground isn't part of the shape, which leaves
 * the frame alone see-through.
 */
interface Frame {
  /** The ground that suits it in the shop. */
  ground: string;
  /** 220 wide and high around the middle, where the photo has a radius of 60. */
  shape: string;
}

/**
 * Turns and scales a shape about the middle of the frame without moving it, for art already drawn
 * in frame coordinates rather than around its own centre. The planet's ring needs this: its path
 * runs out to x = 106 with a stroke 10 wide, so unscaled it would reach past 111 and be cut off at
 * the 110 edge. At 0.92 that end comes to about 102 and fits. Stroke widths shrink by the same
 * factor.
 */
const turned = (shape: string, turn: number, scale = 1) => put(shape, [0, 0], { turn, scale });
/**
 * Flips a shape across the vertical line through the middle, so x becomes -x while y stays. It has
 * to wrap the finished put call: a wing placed at [-60, 4] with a turn of 6 then lands at [60, 4]
 * leaning the other way. Flipping the wing before placing it would leave both copies on the left.
 * Whoever changes one wing's position, turn or scale must change the wrapped copy too, or the pair
 * stops matching.
 */
const mirrored = (shape: string) => `<g transform="scale(-1 1)">${shape}</g>`;

/** The frames of themes 1, 2, 3 … */
export const frames: Frame[] = [
  // A lucky clover
  {
    ground: ink.greenPale,
    shape: [
      hoop(ink.greenMid),
      stitches(ink.greenPale),
      put(clover(ink.greenMid), [68, 40], { turn: 12, scale: 1.1 }),
      put(clover(ink.green), [46, 66], { turn: -10, scale: 1.55 }),
      put(clover(ink.greenLight), [-60, -48], { turn: 20, scale: 1.05 }),
      put(
        `<ellipse rx="10" ry="8.5" fill="${ink.red}" ${outline(2.8)}/><path d="M0-8V8" ${outline(2.2)}/><path d="M9-5Q15-3 15 0T9 5Z" fill="${ink.line}"/><circle cx="-4" cy="-3" r="1.8" fill="${ink.line}"/><circle cx="4" cy="3" r="1.8" fill="${ink.line}"/><circle cx="-4" cy="4" r="1.4" fill="${ink.line}"/>`,
        [-71, 20],
        { turn: -70 },
      ),
    ].join(''),
  },
  // Lace and a bow
  {
    ground: ink.pinkPale,
    shape: [
      around(26, 74, () => `<circle r="8.5" fill="${ink.paper}" ${outline(2.6)}/>`),
      around(26, 75, () => `<circle r="2.2" fill="${ink.pink}"/>`),
      hoop(ink.pink),
      stitches(ink.paper, 9, 64, 3.4),
      put(bow(ink.rose, ink.red), [0, 70], { scale: 1.15 }),
    ].join(''),
  },
  // The concert
  {
    ground: ink.lilacPale,
    shape: [
      around(5, 86, (index) => heart(index % 2 ? ink.lilac : ink.rose), { from: -76, to: 76, scale: 0.9 }),
      around(4, 84, () => sparkle(ink.gold), { from: -57, to: 57, scale: 0.7 }),
      hoop(ink.violet),
      stitches(ink.yellowSoft, 10.4, 64, 4),
      put(lightStick(ink.lilac, ink.lilac), [-34, 73], { turn: -34, scale: 1.12 }),
      put(lightStick(ink.rose, ink.pink), [34, 73], { turn: 34, scale: 1.12 }),
      put(star(ink.yellow, { outer: 13, inner: 6.8 }), [0, 77], { turn: 0 }),
    ].join(''),
  },
  // The moon and the stars
  {
    ground: '#dfe4fa',
    shape: [
      hoop(ink.night, { width: 11, radius: 65 }),
      around(14, 65, (index) => `<circle r="${index % 3 === 0 ? 2.4 : 1.4}" fill="${ink.yellowSoft}"/>`),
      put(
        `<path d="M10-30A30 30 0 1 0 28 14A25 25 0 0 1 10-30Z" fill="${ink.yellow}" ${outline(3.2)}/><path d="M-10 2q4 5 8 0" fill="none" ${outline(2.4)}/><circle cx="-13" cy="9" r="3" fill="${ink.orange}" opacity=".5"/>`,
        [-58, -48],
        { turn: 18, scale: 0.95 },
      ),
      put(star(ink.yellow, { outer: 17, inner: 8.6 }), [58, 56], { turn: 14 }),
      put(star(ink.yellowSoft, { outer: 11, inner: 5.6 }), [82, 30], { turn: -12 }),
      put(star(ink.paper, { outer: 9, inner: 4.6 }), [30, 83], { turn: 8 }),
      put(sparkle(ink.gold), [60, -62], { scale: 1.1 }),
      put(sparkle(ink.gold), [78, -38], { scale: 0.6 }),
      put(sparkle(ink.gold), [-80, 40], { scale: 0.8 }),
    ].join(''),
  },
  // Cherry blossom
  {
    ground: ink.pinkPale,
    shape: [
      `<circle r="65" fill="none" ${outline(11)}/><circle r="65" fill="none" stroke="${ink.brown}" stroke-width="6"/>`,
      `<path d="M58-34Q78-48 78-70M-58 34Q-80 44-84 62" fill="none" ${outline(9)}/><path d="M58-34Q78-48 78-70M-58 34Q-80 44-84 62" fill="none" stroke="${ink.brown}" stroke-width="4.6" stroke-linecap="round"/>`,
      put(blossom(ink.pink, ink.gold), [50, -54], { scale: 1.5 }),
      put(blossom(ink.pinkPale, ink.rose), [75, -34], { turn: 20, scale: 1.15 }),
      put(blossom(ink.pinkPale, ink.rose), [80, -72], { turn: 40, scale: 0.85 }),
      put(blossom(ink.pink, ink.gold), [-56, 50], { turn: 30, scale: 1.4 }),
      put(blossom(ink.pinkPale, ink.rose), [-80, 28], { scale: 1 }),
      put(blossom(ink.pinkPale, ink.rose), [-28, 74], { turn: 12, scale: 0.9 }),
      ...[
        [-70, -58, 20],
        [-46, -82, 70],
        [72, 48, 120],
        [46, 78, 200],
      ].map(([x = 0, y = 0, turn = 0]) =>
        put(`<path d="M0-8Q9 0 0 8Q-9 0 0-8Z" fill="${ink.pink}" ${outline(2.2)}/>`, [x, y], { turn }),
      ),
    ].join(''),
  },
  // The photo in a sunflower
  {
    ground: '#fff4c9',
    shape: [
      put(leaf(ink.green), [-52, 66], { turn: 222, scale: 1.5 }),
      put(leaf(ink.greenMid), [52, 66], { turn: 138, scale: 1.5 }),
      around(
        18,
        68,
        () => `<path d="M-11 4Q-13-16 0-29Q13-16 11 4Z" fill="${ink.goldDeep}" ${outline(2.8)}/>`,
        {
          from: 10,
        },
      ),
      around(18, 66, () => `<path d="M-10 4Q-12-13 0-24Q12-13 10 4Z" fill="${ink.yellow}" ${outline(2.8)}/>`),
      hoop(ink.brown),
      stitches(ink.yellowSoft, 7, 64, 3.6),
      put(
        `<ellipse cx="-5" cy="-10" rx="6" ry="8" fill="${ink.skyPale}" ${outline(2.4)}/><ellipse cx="5" cy="-10" rx="6" ry="8" fill="${ink.skyPale}" ${outline(2.4)}/><ellipse rx="13" ry="9" fill="${ink.yellow}" ${outline(2.8)}/><path d="M-4-8V8M3-8V8" ${outline(3.2)}/><circle cx="8.5" cy="-2" r="1.5" fill="${ink.line}"/>`,
        [66, -54],
        { turn: -18, scale: 1.1 },
      ),
    ].join(''),
  },
  // The first snow
  {
    ground: ink.skyPale,
    shape: [
      hoop(ink.sky),
      stitches(ink.paper, 10.4, 64, 4),
      around(6, 88, () => snowflake(ink.blue), { from: -100, to: 70, scale: 0.85 }),
      `<path d="M-68 38Q-54 34-46 48Q-36 46-30 56Q-16 52-8 62Q4 56 14 62Q24 52 36 54Q50 40 64 42Q80 44 76 60Q70 86 0 86Q-70 86-78 58Q-82 42-68 38Z" fill="${ink.paper}" ${outline(3)}/>`,
      put(
        `<circle cy="16" r="17" fill="${ink.paper}" ${outline()}/><circle cy="-9" r="13" fill="${ink.paper}" ${outline()}/><path d="M-12-1Q0 7 12-1L11 5Q0 11-11 5Z" fill="${ink.red}" ${outline(2.4)}/><path d="M-11-16Q0-34 11-16Q0-21-11-16Z" fill="${ink.red}" ${outline(2.6)}/><circle cy="-27" r="4" fill="${ink.paper}" ${outline(2.4)}/><circle cx="-4.5" cy="-11" r="1.8" fill="${ink.line}"/><circle cx="4.5" cy="-11" r="1.8" fill="${ink.line}"/><path d="M0-8L7-6L0-5Z" fill="${ink.orange}"/>`,
        [52, 58],
      ),
    ].join(''),
  },
  // Autumn leaves
  {
    ground: '#fdebd9',
    shape: [
      hoop(ink.brown, { width: 6 }),
      around(
        12,
        72,
        (index) => mapleLeaf([ink.orange, ink.rust, ink.gold, ink.red][index % 4] ?? ink.orange),
        { from: 60, to: 300, scale: 1.05 },
      ),
      ...[-1, 1].map((side) =>
        put(
          `<path d="M-8-2Q-8 12 0 16Q8 12 8-2Z" fill="${ink.brown}" ${outline(2.8)}/><path d="M-10-2Q-9-11 0-11T10-2Q0 2-10-2Z" fill="${ink.rust}" ${outline(2.8)}/><path d="M0-11V-16" ${outline(3)}/>`,
          [side * 10, 73],
          { turn: side * -24, scale: 1.15 },
        ),
      ),
    ].join(''),
  },
  // Laurels and a crown
  {
    ground: '#fff1cc',
    shape: [
      around(9, 72, () => put(leaf(ink.gold), [0, 0], { turn: -50 }), { from: 44, to: 164 }),
      around(9, 72, () => put(leaf(ink.gold), [0, 0], { turn: 50 }), { from: -44, to: -164 }),
      hoop(ink.gold),
      `<circle r="64" fill="none" stroke="${ink.yellowSoft}" stroke-width="2.6"/>`,
      put(crown(ink.yellow, ink.red), [0, -74], { scale: 1.12 }),
      put(star(ink.yellow, { outer: 13, inner: 6.6 }), [0, 74]),
    ].join(''),
  },
  // A birthday
  {
    ground: '#fff2d9',
    shape: [
      ...[
        [-84, -30, ink.red],
        [-70, -62, ink.blue],
        [-92, 2, ink.yellow],
      ].map(
        ([x, y, color]) =>
          `<path d="M${x} ${y}Q-74 30-60 52" fill="none" ${outline(2)}/>${put(`<path d="M0 17L-4 21H4Z" fill="${color}" ${outline(2.4)}/><ellipse rx="14" ry="17" fill="${color}" ${outline()}/><path d="M-7-6Q-6-10-3-11" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round"/>`, [Number(x), Number(y)])}`,
      ),
      hoop(ink.rose),
      around(
        20,
        64,
        (index) =>
          `<circle r="2.6" fill="${[ink.yellow, ink.paper, ink.sky, ink.greenLight][index % 4] ?? ink.paper}"/>`,
      ),
      put(
        `<path d="M-21 14L0-32L21 14Q0 22-21 14Z" fill="${ink.greenMid}" ${outline(3.2)}/><path d="M-12-4L4 18M-5-19L16 6" stroke="${ink.yellow}" stroke-width="5"/><path d="M-21 14L0-32L21 14Q0 22-21 14Z" fill="none" ${outline(3.2)}/><circle cy="-33" r="7" fill="${ink.yellow}" ${outline()}/>`,
        [32, -66],
        { turn: 24 },
      ),
      put(
        `<path d="M-24 0H24V20H-24Z" fill="${ink.cream}" ${outline()}/><path d="M-24 0H24V7Q18 14 12 7Q6 14 0 7Q-6 14-12 7Q-18 14-24 7Z" fill="${ink.pink}" ${outline(2.6)}/><path d="M-11-1V-11M0-1V-11M11-1V-11" stroke="${ink.blue}" stroke-width="4"/>${[-11, 0, 11].map((x) => `<path d="M${x}-20Q${x + 5}-13 ${x}-11Q${x - 5}-13 ${x}-20Z" fill="${ink.orange}"/>`).join('')}`,
        [40, 66],
        { scale: 1.05 },
      ),
      ...[
        [80, -28, ink.blue, 20],
        [88, 6, ink.gold, 60],
        [-16, -88, ink.red, 40],
        [-10, 88, ink.green, 100],
      ].map(([x, y, color, turn]) =>
        put(`<rect x="-5" y="-2.5" width="10" height="5" rx="2" fill="${color}"/>`, [Number(x), Number(y)], {
          turn: Number(turn),
        }),
      ),
    ].join(''),
  },
  // A cat
  {
    ground: '#fdebd0',
    shape: [
      `<path d="M60 46Q98 54 92 16Q90 4 82 8" fill="none" ${outline(17)}/><path d="M60 46Q98 54 92 16Q90 4 82 8" fill="none" stroke="${ink.orange}" stroke-width="11" stroke-linecap="round"/>`,
      ...[1, -1].map(
        (side) =>
          `<g transform="scale(${side} 1)"><path d="M18-62Q38-92 62-94Q72-66 60-30Z" fill="${ink.orange}" ${outline(3.4)}/><path d="M36-62Q46-76 56-79Q60-62 54-46Z" fill="${ink.pink}"/></g>`,
      ),
      hoop(ink.orange, { width: 11, radius: 65 }),
      around(3, 65, () => `<path d="M0-5V5" stroke="${ink.rust}" stroke-width="6" stroke-linecap="round"/>`, {
        from: -14,
        to: 14,
      }),
      `<path d="M-72 18L-96 12M-72 28L-96 30" fill="none" ${outline(2.8)}/>`,
      ...[-34, 34].map((x) =>
        put(
          `<ellipse rx="17" ry="13" fill="${ink.cream}" ${outline(3.2)}/><path d="M-5 3V11M5 3V11" ${outline(2.6)}/>`,
          [x, 58],
          { turn: x > 0 ? -22 : 22 },
        ),
      ),
      put(
        `<circle r="11" fill="${ink.yellow}" ${outline()}/><path d="M-10-2H10M0 3V9" ${outline(2.6)}/><circle cy="3" r="2.4" fill="${ink.line}"/>`,
        [0, 76],
      ),
    ].join(''),
  },
  // A rabbit
  {
    ground: ink.pinkPale,
    shape: [
      `<path d="M14-58Q8-104 26-107Q46-104 42-50Z" fill="${ink.paper}" ${outline(3.4)}/><path d="M23-66Q19-94 27-96Q36-92 34-62Z" fill="${ink.pink}"/>`,
      `<path d="M-14-58Q-12-92-30-105Q-52-96-42-50Z" fill="${ink.paper}" ${outline(3.4)}/><path d="M-23-66Q-24-86-32-93Q-41-84-34-60Z" fill="${ink.pink}"/>`,
      hoop(ink.paper, { width: 11, radius: 65 }),
      stitches(ink.pink, 10.2, 65, 4),
      put(blossom(ink.rose, ink.yellow), [48, -50], { scale: 1.15 }),
      ...[-30, 30].map((x) =>
        put(`<ellipse rx="15" ry="11.5" fill="${ink.paper}" ${outline(3.2)}/>`, [x, 60], {
          turn: x > 0 ? -20 : 20,
        }),
      ),
      put(
        `<path d="M-3-14Q-12-24-9-28Q-3-27 0-18Q2-29 8-29Q11-24 4-14Z" fill="${ink.green}" ${outline(2.6)}/><path d="M-10-12Q0-20 10-12Q10 6 0 22Q-10 6-10-12Z" fill="${ink.orange}" ${outline()}/><path d="M-9-5H-3M4 2H8M-6 8H-1" ${outline(2)}/>`,
        [0, 72],
        { turn: 32, scale: 0.95 },
      ),
    ].join(''),
  },
  // An angel
  {
    ground: ink.skyPale,
    shape: [
      put(wing(ink.paper, ink.sky), [-60, 4], { turn: 6, scale: 1.12 }),
      mirrored(put(wing(ink.paper, ink.sky), [-60, 4], { turn: 6, scale: 1.12 })),
      hoop(ink.sky),
      `<circle r="64" fill="none" stroke="${ink.paper}" stroke-width="2.6"/>`,
      `<ellipse cy="-84" rx="33" ry="10" fill="none" ${outline(11)}/><ellipse cy="-84" rx="33" ry="10" fill="none" stroke="${ink.yellow}" stroke-width="5.6"/>`,
      put(heart(ink.rose), [0, 70], { scale: 1.35 }),
      put(sparkle(ink.gold), [-36, 80], { scale: 0.8 }),
      put(sparkle(ink.gold), [36, 80], { scale: 0.8 }),
    ].join(''),
  },
  // The photo in a strawberry
  {
    ground: '#ffe2e0',
    shape: [
      hoop(ink.red, { width: 15, radius: 67 }),
      around(
        24,
        67,
        (index) =>
          `<path d="M0-2V2" stroke="${ink.yellowSoft}" stroke-width="3.6" stroke-linecap="round" transform="translate(0 ${index % 2 ? -3 : 3})"/>`,
      ),
      `<path d="M0-62L-44-60L-30-72L-40-92L-14-84L0-100L14-84L40-92L30-72L44-60Z" fill="${ink.green}" ${outline(3.4)}/><path d="M0-70V-84M-8-70L-22-78M8-70L22-78" fill="none" stroke="${ink.greenDeep}" stroke-width="2.8" stroke-linecap="round"/>`,
      put(strawberry(), [-54, 58], { turn: 22, scale: 1.3 }),
      put(blossom(ink.paper, ink.gold), [-28, 76], { scale: 1.05 }),
      put(blossom(ink.paper, ink.gold), [70, 36], { turn: 20, scale: 0.95 }),
    ].join(''),
  },
  // The seaside
  {
    ground: '#def3f6',
    shape: [
      hoop('#6cc6d8'),
      stitches(ink.paper, 10.4, 64, 4),
      ...[
        [-72, -44, 7],
        [-86, -22, 4.5],
        [-56, -68, 4.5],
      ].map(([x = 0, y = 0, size]) =>
        put(`<circle r="${size}" fill="${ink.skyPale}" ${outline(2.4)}/>`, [x, y]),
      ),
      put(
        `<path d="M12 0L24-9V9Z" fill="${ink.orange}" ${outline(2.8)}/><ellipse rx="16" ry="11" fill="${ink.orange}" ${outline()}/><path d="M-4-10Q2 0-4 10M4-9Q9 0 4 9" fill="none" stroke="#fff" stroke-width="3"/><circle cx="-9" cy="-2" r="2" fill="${ink.line}"/>`,
        [66, -52],
        { turn: 14 },
      ),
      `<path d="M-84 44Q-70 26-56 42Q-42 58-28 56Q-12 56 0 64Q14 54 28 56Q44 58 56 42Q70 26 84 44Q76 90 0 96Q-76 90-84 44Z" fill="#6cc6d8" ${outline(3.2)}/><path d="M-72 58Q-56 48-44 64Q-24 78 0 76Q24 78 44 64Q56 48 72 58" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`,
      put(star(ink.yellow, { outer: 16, inner: 8.5 }), [52, 66], { turn: 16 }),
      put(
        `<path d="M0 13L-16-2Q-14-14 0-15Q14-14 16-2Z" fill="${ink.pink}" ${outline()}/><path d="M0 10V-12M0 10L-9-9M0 10L9-9" fill="none" ${outline(2)}/>`,
        [-46, 70],
        { turn: -12, scale: 1.15 },
      ),
    ].join(''),
  },
  // A rainbow
  {
    ground: ink.skyPale,
    shape: [
      `<path d="M-89 26A92 92 0 1 1 89 26" fill="none" ${outline(5)}/>`,
      ...[ink.red, ink.orange, ink.yellow, ink.greenMid, ink.blue].map(
        (color, index) =>
          `<circle r="${89 - index * 5}" fill="none" stroke="${color}" stroke-width="5.6" stroke-dasharray="${round((89 - index * 5) * Math.PI * 1.2)} 999" transform="rotate(162)"/>`,
      ),
      `<circle r="64" fill="none" ${outline(8)}/><circle r="64" fill="none" stroke="${ink.paper}" stroke-width="4"/>`,
      put(cloud(ink.paper), [-68, 44], { scale: 1.45 }),
      put(cloud(ink.paper), [66, 46], { scale: 1.5 }),
      put(cloud(ink.skyPale), [-30, 70], { scale: 1.1 }),
      put(cloud(ink.skyPale), [26, 74], { scale: 1.2 }),
    ].join(''),
  },
  // The bear of the app
  {
    ground: ink.greenPale,
    shape: [
      ...[-50, 50].map(
        (x) =>
          `<circle cx="${x}" cy="-54" r="22" fill="${ink.fur}" ${outline(3.6)}/><circle cx="${x}" cy="-54" r="10" fill="${ink.pink}"/>`,
      ),
      hoop(ink.fur, { width: 12, radius: 66 }),
      put(
        `<path d="M-31-25C-38-46-16-60 8-57C31-54 45-39 38-25C35-19 29-20 25-24Q-4-39-31-25Z" fill="${ink.green}" ${outline(3)}/><path d="M-33-28Q-4-42 28-27L27-18Q-4-33-34-19Z" fill="${ink.greenDeep}" ${outline(3)}/>${put(star(ink.yellow, { outer: 7, inner: 3.6, width: 1.6 }), [-12, -43])}`,
        [4, -36],
        { turn: 4, scale: 1.22 },
      ),
      ...[-40, 40].map((x) =>
        put(
          `<ellipse rx="18" ry="15" fill="${ink.fur}" ${outline(3.4)}/><ellipse cy="3" rx="7" ry="5.5" fill="${ink.furLight}"/>`,
          [x, 58],
          { turn: x > 0 ? -28 : 28 },
        ),
      ),
      put(bow(ink.green, ink.greenDeep), [0, 74], { scale: 0.85 }),
    ].join(''),
  },
  // Dog tags on their chain
  {
    ground: '#e9efe3',
    shape: [
      hoop('#7d9a6d', { width: 10 }),
      around(
        13,
        64,
        (index) =>
          `<ellipse rx="${index % 2 ? 7 : 9}" ry="${index % 3 ? 3 : 4.2}" fill="${index % 2 ? '#57734c' : '#b9c9a4'}"/>`,
      ),
      around(34, 76, () => `<circle r="3.3" fill="#dfe5ea" ${outline(1.8)}/>`, { from: -156, to: 156 }),
      ...[
        [-13, 80, 14],
        [12, 82, -10],
      ].map(([x = 0, y = 0, turn = 0]) =>
        put(
          `<rect x="-12" y="-18" width="24" height="38" rx="11" fill="#eef1f4" ${outline()}/><circle cy="-11" r="2.6" fill="${ink.line}"/>${put(heart(ink.red), [0, 2], { scale: 0.55 })}<path d="M-5 12H5" stroke="#9aa7b0" stroke-width="2.4" stroke-linecap="round"/>`,
          [x, y],
          { turn },
        ),
      ),
      put(star(ink.yellow, { outer: 14, inner: 7 }), [52, -56], { turn: 16 }),
      put(star(ink.yellow, { outer: 9, inner: 4.6 }), [72, -34], { turn: -8 }),
    ].join(''),
  },
  // Headphones
  {
    ground: ink.lilacPale,
    shape: [
      hoop(ink.paper, { width: 6 }),
      `<path d="M-76 4A76 76 0 0 1 76 4" fill="none" ${outline(18)}/><path d="M-76 4A76 76 0 0 1 76 4" fill="none" stroke="${ink.violet}" stroke-width="12" stroke-linecap="round"/><path d="M-36-68A77 77 0 0 1 36-68" fill="none" stroke="${ink.lilac}" stroke-width="4" stroke-linecap="round"/>`,
      ...[-1, 1].map(
        (side) =>
          `<g transform="scale(${side} 1)"><rect x="58" y="-12" width="18" height="46" rx="9" fill="${ink.lilacPale}" ${outline(3.2)}/><path d="M74-9Q96-6 96 11T74 31Z" fill="${ink.violet}" ${outline(3.2)}/>${put(heart(ink.yellow), [84, 11], { scale: 0.5 })}</g>`,
      ),
      put(note(ink.rose), [-50, 72], { turn: -12, scale: 1.15 }),
      put(note(ink.gold), [46, 76], { turn: 14 }),
      put(heart(ink.rose), [2, 80], { scale: 0.75 }),
    ].join(''),
  },
  // Butterflies on a vine
  {
    ground: '#f1ecfd',
    shape: [
      around(
        16,
        68,
        (index) =>
          put(leaf(index % 2 ? ink.greenMid : ink.greenLight), [0, 0], {
            turn: index % 2 ? 38 : -38,
            scale: 1.05,
          }),
        { from: 11 },
      ),
      hoop(ink.greenMid, { width: 5 }),
      put(butterfly(ink.lilac, ink.violet), [-52, -58], { turn: -24, scale: 1.6 }),
      put(butterfly(ink.pink, ink.rose), [66, 44], { turn: 30, scale: 1.3 }),
      put(butterfly(ink.yellowSoft, ink.gold), [70, -54], { turn: 20, scale: 0.9 }),
      put(blossom(ink.lilac, ink.yellow, 6), [-56, 46], { scale: 1.2 }),
      put(blossom(ink.lilacPale, ink.violet, 6), [-32, 70], { scale: 0.9 }),
    ].join(''),
  },
  // Star candy
  {
    ground: '#fff0f4',
    shape: [
      hoop(ink.cream, { width: 7 }),
      around(
        14,
        78,
        (index) =>
          `${star([ink.pink, ink.yellowSoft, ink.greenLight, ink.lilac, ink.sky][index % 5] ?? ink.pink, { points: 8, outer: 14, inner: 10.6 })}<path d="M-5-4Q-4-7-1-7" fill="none" stroke="#fff" stroke-width="2.8" stroke-linecap="round"/>`,
        { scale: 1.02 },
      ),
    ].join(''),
  },
  // The stage
  {
    ground: '#fff0c2',
    shape: [
      around(
        16,
        68,
        (index) =>
          `<path d="M-7 0L${index % 2 ? '-4-22H4' : '-8-33H8'}L7 0Z" fill="${index % 2 ? ink.rose : ink.yellow}" ${outline(2.6)}/>`,
      ),
      hoop(ink.red, { width: 13, radius: 67 }),
      around(
        22,
        67,
        (index) => `<circle r="4" fill="${index % 2 ? ink.yellow : ink.paper}" ${outline(1.8)}/>`,
      ),
      put(star(ink.yellow, { outer: 27, inner: 13.5, width: 3.4 }), [0, -76]),
      `<path d="M-78 66L-64 78L-80 92L-46 90V72ZM78 66L64 78L80 92L46 90V72Z" fill="${ink.violet}" ${outline(3.2)}/><path d="M-54 60Q0 88 54 60V82Q0 108-54 82Z" fill="${ink.lilac}" ${outline(3.2)}/>`,
      ...[-30, 0, 30].map((x) =>
        put(heart(ink.paper), [x, x === 0 ? 86 : 81], { turn: -x / 2, scale: 0.62 }),
      ),
    ].join(''),
  },
  // The photo as a planet
  {
    ground: '#e0e3fb',
    shape: [
      hoop(ink.violet),
      stitches(ink.lilacPale, 13, 64, 3),
      turned(
        `<path d="M-65 24C-112 40-112 64-50 68C10 72 92 48 106 18C110 4 94-4 68 0" fill="none" ${outline(16)}/><path d="M-65 24C-112 40-112 64-50 68C10 72 92 48 106 18C110 4 94-4 68 0" fill="none" stroke="${ink.yellow}" stroke-width="10" stroke-linecap="round"/><path d="M-94 54C-70 70 20 69 90 31" fill="none" stroke="${ink.orange}" stroke-width="2.8" stroke-linecap="round"/>`,
        4,
        0.92,
      ),
      put(
        `<path d="M-9 14L-17 24L-8 22ZM9 14L17 24L8 22Z" fill="${ink.red}" ${outline(2.8)}/><path d="M-5 22Q0 38 5 22Z" fill="${ink.orange}" ${outline(2.4)}/><path d="M0-26Q14-12 10 22H-10Q-14-12 0-26Z" fill="${ink.paper}" ${outline()}/><path d="M0-26Q8-18 10-9H-10Q-8-18 0-26Z" fill="${ink.red}" ${outline(2.6)}/><circle cy="3" r="5.5" fill="${ink.sky}" ${outline(2.6)}/>`,
        [-62, -60],
        { turn: -38, scale: 1.1 },
      ),
      put(star(ink.yellow, { outer: 12, inner: 6 }), [56, -66], { turn: 14 }),
      put(sparkle(ink.violet), [80, -46], { scale: 0.8 }),
      put(sparkle(ink.violet), [40, 84], { scale: 0.9 }),
      put(sparkle(ink.violet), [-6, -88], { scale: 0.7 }),
    ].join(''),
  },
  // Jewels
  {
    ground: ink.lilacPale,
    shape: [
      put(wing(ink.yellowSoft, ink.gold), [-62, 0], { turn: 14 }),
      mirrored(put(wing(ink.yellowSoft, ink.gold), [-62, 0], { turn: 14 })),
      hoop(ink.gold, { width: 12, radius: 66 }),
      around(
        16,
        66,
        (index) =>
          index % 2
            ? `<circle r="3.4" fill="${ink.paper}"/>`
            : `<path d="M0-6L5 0L0 6L-5 0Z" fill="${index % 4 ? ink.rose : ink.violet}" ${outline(2)}/>`,
        { from: 11 },
      ),
      put(crown(ink.gold, ink.violet), [0, -76], { scale: 1.05 }),
      put(
        `<path d="M-20-12H20L28 0L0 26L-28 0Z" fill="${ink.lilac}" ${outline(3.2)}/><path d="M-28 0H28M-10 0L0 26L10 0L0-12Z" fill="${ink.lilacPale}" ${outline(2.2)}/>`,
        [0, 70],
        { scale: 0.95 },
      ),
      put(leaf(ink.gold), [-28, 72], { turn: -104, scale: 1.1 }),
      put(leaf(ink.gold), [28, 72], { turn: 104, scale: 1.1 }),
    ].join(''),
  },
];

/** The colours of the app's own drawings, with a few more for goods that should catch the eye. */
export const ink = {
  line: '#4d4141',
  fur: '#cbb0a0',
  furLight: '#f9f3ef',
  paper: '#ffffff',
  cream: '#fff6e6',
  green: '#3fb382',
  greenDeep: '#276f51',
  greenMid: '#65c99f',
  greenLight: '#97dbbf',
  greenPale: '#e3f5ee',
  yellow: '#ffe347',
  gold: '#f7c531',
  goldDeep: '#dd9d22',
  yellowSoft: '#fdef9b',
  orange: '#ff9f45',
  rust: '#d9703b',
  red: '#ff6363',
  rose: '#ff8fa9',
  pink: '#ffb9cb',
  pinkPale: '#ffe3ea',
  violet: '#8d7be0',
  lilac: '#c3b5f3',
  lilacPale: '#ebe5fd',
  night: '#39447e',
  blue: '#69a5ff',
  sky: '#a9d5fa',
  skyPale: '#e2f2fe',
  brown: '#a97c5f',
} as const;

/**
 * As in SVG, y grows downwards, so what lies above the middle is negative.
 */
type Point = readonly [x: number, y: number];

/**
 * Attributes for use inside a tag, not an element. Small parts pass a thinner width.
 */
export const outline = (width = 3) =>
  `stroke="${ink.line}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;

/**
 * One decimal keeps the markup short and removes floating-point remains such as the tiny cosine of
 * 90°.
 */
export const round = (value: number) => Math.round(value * 10) / 10;

/** A place on a circle around the middle; 0° is the top, and angles grow clockwise. */
export function at(angle: number, radius: number): Point {
  const turn = (angle * Math.PI) / 180;
  // The minus turns 0° upwards: at(0, 64) is 0, -64 and at(90, 64) is 64, 0.
  return [round(Math.sin(turn) * radius), round(-Math.cos(turn) * radius)];
}

/**
 * SVG applies these from right to left: the shape is scaled, turned around its own origin and then
 * moved. Shapes must therefore be drawn around 0, 0.
 */
export const put = (shape: string, [x, y]: Point, { turn = 0, scale = 1 } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shape}</g>`;

/** Copies side by side on a circle, all with their foot to the middle. */
export const around = (
  count: number,
  radius: number,
  shapeOf: (index: number) => string,
  { from = 0, to = from + 360 - 360 / count, scale = 1 }: { from?: number; to?: number; scale?: number } = {},
) =>
  Array.from({ length: count }, (_, index) => {
    // Both ends are included. The default end stops one step short of the full circle, or the last
    // copy would cover the first: four copies stand at 0, 90, 180 and 270. The Math.max avoids
    // dividing by zero for a single copy, which stands at `from`.
    const angle = round(from + ((to - from) * index) / Math.max(1, count - 1));
    // Turning by the same angle makes each copy's top point outwards.
    return put(shapeOf(index), at(angle, radius), { turn: angle, scale });
  }).join('');

/** The hoop that hides the photo's edge. */
export const hoop = (color: string, { radius = 64, width = 9 } = {}) =>
  `<circle r="${radius}" fill="none" stroke="${ink.line}" stroke-width="${width + 5}"/><circle r="${radius}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

/**
 * The default width gives dashes 3 long. Any other width gives dashes of 0.1, which the round caps
 * turn into dots. The caps also reach into the gap: 8 with a width of 2.6 leaves 5.4 visible.
 */
export const stitches = (color: string, gap = 8, radius = 64, width = 2.6) =>
  `<circle r="${radius}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="${width === 2.6 ? 3 : 0.1} ${gap}" stroke-linecap="round"/>`;

/**
 * The second path is a highlight, white whatever the colour.
 */
export const heart = (color: string) =>
  `<path d="M0 10C-18-2-12-13-5.5-12Q-1.5-11.5 0-7Q1.5-11.5 5.5-12C12-13 18-2 0 10Z" fill="${color}" ${outline()}/><path d="M-6.5-7.5Q-9-6-8-3" fill="none" stroke="#fff" stroke-width="2.2" stroke-linecap="round"/>`;

/** Rounded points, as many as asked for. */
export function star(color: string, { points = 5, outer = 12, inner = 6, width = 3 } = {}) {
  // Corners alternate between the outer and the inner radius, starting with a point at the top.
  // Five points make ten corners, 36° apart.
  const corners = Array.from({ length: points * 2 }, (_, index) =>
    at((index * 180) / points, index % 2 === 0 ? outer : inner).join(' '),
  );
  return `<path d="M${corners.join('L')}Z" fill="${color}" ${outline(width)}/>`;
}

/**
 * Has no outline, unlike most shapes here, so the colour alone must stand out from what is behind
 * it.
 */
export const sparkle = (color: string) =>
  `<path d="M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10Z" fill="${color}"/>`;

/**
 * The circle in the petals' colour hides the outlines where they meet, so it has to come after the
 * petals and before the middle.
 */
export const blossom = (petal: string, middle: string, petals = 5) =>
  `${around(petals, 8, () => `<ellipse rx="6" ry="6.5" fill="${petal}" ${outline(2.6)}/>`)}<circle r="6.5" fill="${petal}"/><circle r="3.6" fill="${middle}"/>`;

/**
 * The foot is near the origin and the tip at -22, so turning swings the leaf around its foot.
 */
export const leaf = (color: string) =>
  `<path d="M0 2Q-11-8 0-22Q11-8 0 2Z" fill="${color}" ${outline(2.6)}/><path d="M0-3V-12" ${outline(2)}/>`;

/**
 * One heart-shaped leaflet with its foot near the origin, turned four times onto the diagonals.
 */
export const clover = (color: string) =>
  `${[45, 135, 225, 315].map((turn) => put(`<path d="M0 1C-14-6-9-16-3.5-15Q-.8-14.5 0-12Q.8-14.5 3.5-15C9-16 14-6 0 1Z" fill="${color}" ${outline(2.6)}/>`, [0, 0], { turn })).join('')}`;

/**
 * The tails come first, so that the loops and then the knot cover their upper ends.
 */
export const bow = (color: string, knot = color) =>
  `<path d="M-3 4L-14 24L-5 21L-1 28L3 6ZM3 4L14 24L5 21L1 28L-3 6Z" fill="${knot}" ${outline()}/><path d="M0 0Q-14-17-27-13Q-33 0-27 13Q-14 14 0 0ZM0 0Q14-17 27-13Q33 0 27 13Q14 14 0 0Z" fill="${color}" ${outline()}/><path d="M-22-4Q-15-2-11 0M22-4Q15-2 11 0" fill="none" ${outline(2.2)}/><rect x="-6" y="-7" width="12" height="14" rx="5" fill="${knot}" ${outline()}/>`;

export const cloud = (color: string) =>
  `<path d="M-18 9A9 9 0 0 1-17-8A12 12 0 0 1 4-13A10 10 0 0 1 18-6A8 8 0 0 1 18 9Z" fill="${color}" ${outline()}/>`;

/**
 * The heads are drawn last and cover the lower ends of the stems. Only they take the colour; the
 * beam has that of the lines.
 */
export const note = (color: string) =>
  `<path d="M-5 9V-10L10-13V6" fill="none" ${outline(3.4)}/><path d="M-5-10L10-13V-8L-5-5Z" fill="${ink.line}"/><ellipse cx="-8.5" cy="9" rx="5.5" ry="4.5" fill="${color}" ${outline(2.8)}/><ellipse cx="6.5" cy="6" rx="5.5" ry="4.5" fill="${color}" ${outline(2.8)}/>`;

/**
 * Three lines run right through the middle, so turns of 0, 60 and 120 are enough for six arms.
 */
export const snowflake = (color: string) =>
  `<g fill="none" stroke="${color}" stroke-width="3" stroke-linecap="round">${[0, 60, 120].map((turn) => `<path transform="rotate(${turn})" d="M0-11V11M-3.5-9L0-6L3.5-9M-3.5 9L0 6L3.5 9"/>`).join('')}</g>`;

/**
 * The jewels sit on the three tips and come last to cover them.
 */
export const crown = (color: string, jewel: string) =>
  `<path d="M-24 10L-29-15L-13-5L0-24L13-5L29-15L24 10Q0 16-24 10Z" fill="${color}" ${outline(3.2)}/><path d="M-23 4Q0 10 23 4" fill="none" ${outline(2.2)}/><circle cx="-29" cy="-16" r="4" fill="${jewel}" ${outline(2.6)}/><circle cy="-25" r="4.5" fill="${jewel}" ${outline(2.6)}/><circle cx="29" cy="-16" r="4" fill="${jewel}" ${outline(2.6)}/>`;

/**
 * `spot` fills the lower pair of wings. The body is drawn last, over the place where all four
 * meet.
 */
export const butterfly = (wing: string, spot: string) =>
  `<path d="M0 0Q-8-17-18-12Q-21-1-2 3ZM0 0Q8-17 18-12Q21-1 2 3Z" fill="${wing}" ${outline(2.6)}/><path d="M-1 2Q-16 3-11 12Q-4 15 0 4ZM1 2Q16 3 11 12Q4 15 0 4Z" fill="${spot}" ${outline(2.6)}/><path d="M0-5V9M0-5L-4-11M0-5L4-11" fill="none" ${outline(2.8)}/>`;

/**
 * A left wing only, joined at x = 0. The right one needs a mirror image, which put can't make: its
 * scale is the same in both directions, so -1 would be a half turn.
 */
export const wing = (color: string, shade: string) =>
  `<path d="M0 22C-14 26-24 20-25 11C-35 9-40 0-37-8C-46-15-46-28-38-36C-24-34-6-22 0-4Z" fill="${color}" ${outline(3.2)}/><path d="M-37-8Q-24-8-15 0M-25 11Q-17 9-11 11" fill="none" stroke="${shade}" stroke-width="3" stroke-linecap="round"/>`;

/** What fans wave at a concert. */
export const lightStick = (color: string, glow: string) =>
  `<circle cy="-16" r="17" fill="${glow}" opacity=".55"/><rect x="-4.5" y="-4" width="9" height="34" rx="4" fill="${ink.paper}" ${outline()}/><path d="M-4 7H4M-4 13H4" ${outline(2)}/><circle cy="-14" r="12" fill="${color}" ${outline()}/><path d="M-6-17Q-5-21-1-22" fill="none" stroke="#fff" stroke-width="2.6" stroke-linecap="round"/><path d="M0-9C-7-14-4.5-18-2-17.5Q-.3-17 0-15.5Q.3-17 2-17.5C4.5-18 7-14 0-9Z" fill="#fff"/>`;

/**
 * The seeds are strokes of length 1 that the round caps thicken. The leaves come last, over the
 * fruit's upper edge.
 */
export const strawberry = () =>
  `<path d="M0 15Q-15 6-13-5Q-8-12 0-8Q8-12 13-5Q15 6 0 15Z" fill="${ink.red}" ${outline()}/><path d="M-6-1v1M0 3v1M6-1v1M-3 8v1M4 8v1" stroke="${ink.yellowSoft}" stroke-width="2.4" stroke-linecap="round"/><path d="M0-7L-9-8L-5-11L-6-16L0-12L6-16L5-11L9-8Z" fill="${ink.green}" ${outline(2.4)}/>`;

/**
 * Starts at the end of the stem and is left open at the leaf's foot. Filling closes the shape by
 * itself, along the stem, so no extra edge shows.
 */
export const mapleLeaf = (color: string) =>
  `<path d="M0 14V6L-9 8L-7 3L-15-2L-11-5L-13-11L-7-9L-4-6L-5-14L0-18L5-14L4-6L7-9L13-11L11-5L15-2L7 3L9 8L0 6" fill="${color}" ${outline(2.6)}/>`;

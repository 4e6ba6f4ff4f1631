/*
 * Turns a picture name into a complete SVG document, or null when the name or its theme is
 * unknown. The name selects a theme's frame and one of four kinds of view, and the frame is laid
 * over a portrait of the mascot, over a white disc, or over nothing. Samples go a step further and
 * set the framed portrait into a mock phone screen. Everything is plain string building without
 * changing state, so the same name gives the same picture. The names have to agree with the
 * addresses that the theme resolvers hand out.
 */
import { ink, outline, put } from './drawing';
import { frames } from './frames';

/** The mascot, as the app draws it: its head spans 96 by 98 around the middle. */
const BEAR = `<g ${outline(3.5)}><path d="M-25 32C-35 44-38 62-37 76Q-36 86-24 86H24Q36 86 37 76C38 62 35 44 25 32Z" fill="${ink.green}"/><circle cx="-37" cy="-27" r="14" fill="${ink.fur}"/><circle cx="37" cy="-27" r="14" fill="${ink.fur}"/><path d="M-48 7C-48-23-27-38 0-38S48-23 48 7C48 30 27 40 0 40S-48 30-48 7Z" fill="${ink.fur}"/></g><circle cx="-37" cy="-27" r="6.5" fill="#ffb5b5"/><circle cx="37" cy="-27" r="6.5" fill="#ffb5b5"/><path d="M-48 7C-48-23-27-38 0-38S48-23 48 7C48 30 27 40 0 40S-48 30-48 7Z" fill="${ink.fur}"/><ellipse cx="-33" cy="16" rx="6.5" ry="4.2" fill="#ffb5b5"/><ellipse cx="33" cy="16" rx="6.5" ry="4.2" fill="#ffb5b5"/><ellipse cy="17.5" rx="16" ry="12" fill="${ink.furLight}"/><ellipse cx="-19.5" cy="5" rx="4" ry="4.8" fill="${ink.line}"/><ellipse cx="19.5" cy="5" rx="4" ry="4.8" fill="${ink.line}"/><path d="M-6.5 18.5Q-3.2 23.5 0 19Q3.2 23.5 6.5 18.5" fill="none" ${outline(2.8)}/><path d="M-5.5 10.5Q0 7.5 5.5 10.5Q5 15.5 0 16T-5.5 10.5Z" fill="${ink.line}"/>`;

/**
 * Wraps content in a root that defines the round clip the portrait refers to by the id photo, so
 * the two must keep the same id. The circle has no centre of its own and therefore lies around 0,0
 * of the element that uses it, which lets the clip move and shrink along with a placed portrait.
 * Its radius is 2 more than the 60 the frames are drawn for, so the photo reaches slightly under
 * the ring and no gap shows.
 */
const svg = (viewBox: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}"><defs><clipPath id="photo"><circle r="62"/></clipPath></defs>${content}</svg>`;

/**
 * Scaled to 0.9 and moved down by 4, the bear's body ends at about y = 81, well outside the circle
 * of 62. The clip cuts it there, which gives a bust that fills the lower edge. The green disc
 * behind it has the same radius as the clip, so no empty corner remains around the head.
 */
const portrait = `<g clip-path="url(#photo)"><circle r="62" fill="#bfe9d7"/>${put(BEAR, [0, 4], { scale: 0.9 })}</g>`;

/** A phone that wears the frame: on the home screen, in the calculator, and large. */
function sample(number: number, ground: string, frame: string) {
  // Joins portrait and frame before placing them, so both keep their fit at any scale; x and y
  // give the middle, not a corner. At scale 1 the 220 wide frame around x = 125 covers 15 to 235
  // of the 250 wide picture.
  const worn = (x: number, y: number, scale: number) => put(portrait + frame, [x, y], { scale });
  // Stands in for a line of text or, when high, for a button. Here x and y are the top left
  // corner, and the radius of half the height rounds the ends fully. To centre one on the phone, x
  // must be 125 less half the width: 86 wide starts at 82.
  const line = (x: number, y: number, width: number, color = '#ebebeb', height = 10) =>
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>`;
  // The card runs from x = 24 to 226, centred on 125. Lines that start at x = 40 therefore have a
  // margin of 16 inside it.
  const card = (y: number, height: number) =>
    `<rect x="24" y="${y}" width="202" height="${height}" rx="16" fill="#fff"/>`;
  // The pale track comes first, as the green part would otherwise vanish beneath it. Filling 98 of
  // 170 shows a progress of about 58 percent.
  const bar = (y: number) => line(40, y, 170, ink.greenPale, 12) + line(40, y, 98, ink.green, 12);
  // Within a screen the order is the paint order, so a card must come before the lines, bar or
  // portrait that lie on it. On the second screen the portrait at 0.64 reaches from about y = 76
  // to 216, inside the card that spans 70 to 258.
  const screens = [
    worn(125, 150, 0.86) +
      line(82, 262, 86, ink.line, 14) +
      line(96, 286, 58, '#b0b0b0') +
      card(316, 74) +
      bar(336) +
      line(40, 362, 60) +
      line(166, 362, 44) +
      card(402, 54) +
      line(40, 418, 96) +
      line(40, 436, 62),
    card(70, 188) +
      worn(125, 146, 0.64) +
      line(88, 228, 74, ink.line, 12) +
      card(272, 84) +
      bar(292) +
      line(40, 322, 110) +
      card(370, 84) +
      line(40, 390, 130) +
      line(40, 414, 90),
    line(84, 76, 82, ink.line, 14) +
      worn(125, 232, 1) +
      line(64, 366, 122, ink.green, 40) +
      line(92, 424, 66),
  ];
  // Sample numbers count from 1 and start over after the last screen: 3 gives index 2, and 4 gives
  // index 0 again. A theme may therefore list more samples than there are screens, with layouts
  // repeating.
  return svg(
    '0 0 250 500',
    `<rect width="250" height="500" fill="${ground}"/><rect x="12" y="12" width="226" height="476" rx="30" fill="#fff" opacity=".45"/><path d="M92 28H158" stroke="${ink.line}" stroke-width="8" stroke-linecap="round" opacity=".8"/>${screens[(number - 1) % screens.length]}`,
  );
}

/** Draws `frame-3`, `worn-3`, `empty-3` or `sample-1-3`: the frame alone, on a portrait, on nothing, and in use. */
export function drawThemePicture(name: string): string | null {
  // For sample-1-3 this yields the kind sample-1, the number 1 and the id 3; for worn-3 the number
  // stays undefined. The pattern covers the whole name, so a file extension has to be removed
  // before the call. A sample number is a single digit, while an id may have several. A name that
  // doesn't match falls back to an empty array, which leaves all three undefined.
  const [, kind, number, id] = /^(frame|worn|empty|sample-(\d))-(\d+)$/.exec(name) ?? [];
  // Ids start at 1 and the array at 0. A missing id becomes NaN, and neither that, an id of 0 nor
  // one past the end finds an entry, so all of them lead to the null below.
  const frame = frames[Number(id) - 1];
  if (!kind || !frame) return null;
  const box = '-110 -110 220 220';
  const { ground, shape } = frame;
  if (kind === 'frame') return svg(box, shape);
  // The white disc lies under the shape and marks the place of the photo, with the same radius as
  // the portrait's clip.
  if (kind === 'empty') return svg(box, `<circle r="62" fill="#fff"/>${shape}`);
  // This view box is 240 wide rather than 220, which leaves a margin of 10 around the frame. The
  // ground must be painted first, since it fills the whole box.
  if (kind === 'worn') {
    const back = `<rect x="-120" y="-120" width="240" height="240" fill="${ground}"/>`;
    return svg('-120 -120 240 240', back + portrait + shape);
  }
  // Only the sample kinds are left here, so the number was matched and is a digit.
  return sample(Number(number), ground, shape);
}

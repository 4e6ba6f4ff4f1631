/*
 * Draws the tab glyphs on a shared 24-unit grid. `Frame` sets the stroke and an empty fill for
 * everything inside it, and `Filled` adds a fill to single shapes. The outline is kept in a
 * constant where both icons of a pair use it, so a change to it moves both; holes are appended to
 * that string as further subpaths.
 */
import type { ReactNode } from 'react';
import Svg, { Path } from 'react-native-svg';

import type { GlyphProps } from '@/design/icon';

/*
 * Glyphs of the bottom tabs, in pairs. The filled one is the outlined one's silhouette with holes in it; as the
 * stroke runs inside the holes too, a hole is drawn half a stroke wider than it looks.
 */

function Frame({
  size = 24,
  color = 'currentColor',
  strokeWidth = 1.75,
  style,
  children,
}: GlyphProps & { children: ReactNode }) {
  // Shapes inherit these stroke settings unless they set their own. The glyph is hidden from
  // screen readers, so the name of the tab has to come from somewhere else.
  return (
    <Svg
      aria-hidden
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={style}
    >
      {children}
    </Svg>
  );
}

/**
 * Sets only the fill; the stroke still comes from `Frame`, which keeps the filled glyph as large
 * as the outlined one. The even-odd rule makes a subpath within another a hole, whichever way it
 * is drawn. The colour must be passed in, as the inherited fill is none.
 */
function Filled({ d, color = 'currentColor' }: { d: string; color?: string | undefined }) {
  return <Path d={d} fill={color} fillRule="evenodd" />;
}

/**
 * Has no starting move of its own: the caller puts an `M` with the left end in front. The hole is
 * 9.4 wide, so a start at x 7.3 ends at 16.7 and centres it on 12. Its band is 3.4 thick, and a
 * stroke of 1.75 leaves 1.65 to be seen, close to the line of the outlined smile.
 */
const SMILE_HOLE = 'a4.7 4.7 0 0 0 9.4 0 1.7 1.7 0 0 0-3.4 0 1.3 1.3 0 0 1-2.6 0 1.7 1.7 0 0 0-3.4 0Z';

/**
 * Begins with an absolute move and ends closed, so a hole can be joined straight onto the string.
 */
const HOUSE =
  'M4 11.6a1.75 1.75 0 0 1 .6-1.3l6.3-5.5a1.7 1.7 0 0 1 2.2 0l6.3 5.5a1.75 1.75 0 0 1 .6 1.3V18a2.25 2.25 0 0 1-2.25 2.25H6.25A2.25 2.25 0 0 1 4 18Z';

export function HomeIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Path d={HOUSE} />
      <Path d="M9 13.5a3 3 0 0 0 6 0" />
    </Frame>
  );
}

/**
 * The hole starts at the same height, 13.5, as the outlined smile, but further left, at 7.3
 * instead of 9, because it is wider than the line it stands for.
 */
export function HomeFillIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Filled d={`${HOUSE}M7.3 13.5${SMILE_HOLE}`} color={props.color} />
    </Frame>
  );
}

const CALENDAR = 'M7 5h10a3 3 0 0 1 3 3v9.25a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3Z';
/**
 * Open lines with nothing to fill, so both calendar icons stroke them. In the filled one they
 * merge with the body, and only the part above its top edge stands out.
 */
const CALENDAR_RINGS = 'M8.25 3.25v3.5M15.75 3.25v3.5';

export function CalendarCheckIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Path d={CALENDAR} />
      <Path d={CALENDAR_RINGS} />
      <Path d="M8.9 13.4l2.2 2.2 4-4" />
    </Frame>
  );
}

/**
 * The tick is a closed shape about 3.7 thick here, not a line, so that some 1.9 stays open once
 * the stroke has run round its inside.
 */
export function CalendarCheckFillIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Filled
        d={`${CALENDAR}M10.2 12.1l.9.9 2.7-2.7a1.8 1.8 0 0 1 2.6 2.6l-4 4a1.8 1.8 0 0 1-2.6 0l-2.2-2.2a1.8 1.8 0 0 1 2.6-2.6Z`}
        color={props.color}
      />
      <Path d={CALENDAR_RINGS} />
    </Frame>
  );
}

const BUBBLE =
  'M12 4c4.95 0 8.75 3.3 8.75 7.6s-3.8 7.6-8.75 7.6c-.95 0-1.85-.1-2.7-.35L5.5 20.5l.4-3.4c-1.65-1.4-2.65-3.3-2.65-5.5C3.25 7.3 7.05 4 12 4Z';

/**
 * Each dot is a line of almost no length: the round caps turn it into a disc as wide as its
 * stroke, 2.2.
 */
export function ChatIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Path d={BUBBLE} />
      <Path d="M8.4 11.6h.01M12 11.6h.01M15.6 11.6h.01" strokeWidth={2.2} />
    </Frame>
  );
}

export function ChatFillIcon(props: GlyphProps) {
  // A circle of two half arcs that starts at its left edge, so its centre lies 1.95 to the right
  // of the move: 10.05 gives 12. The diameter of 3.9 less the 1.75 stroke leaves 2.15, near the
  // 2.2 of the outlined dots.
  const dot = 'a1.95 1.95 0 1 0 3.9 0 1.95 1.95 0 1 0-3.9 0Z';
  return (
    <Frame {...props}>
      <Filled d={`${BUBBLE}M6.25 11.6${dot}M10.05 11.6${dot}M13.85 11.6${dot}`} color={props.color} />
    </Frame>
  );
}

const HORN =
  'M3.5 10.5v2.75A1.75 1.75 0 0 0 5.25 15H8l7.7 3.7a1.25 1.25 0 0 0 1.8-1.1V6.15a1.25 1.25 0 0 0-1.8-1.1L8 8.75H5.25A1.75 1.75 0 0 0 3.5 10.5Z';
const HORN_GRIP = 'M7 15l.9 4a1.6 1.6 0 0 0 3.1-.7l-.5-2.1';
const HORN_SOUND = 'M20.75 9.9v4';

export function CheerIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Path d={HORN} />
      <Path d={HORN_GRIP} />
      <Path d={HORN_SOUND} />
    </Frame>
  );
}

/**
 * The grip is an open line in the outlined icon. The added `Z` makes the stroke run along the side
 * that meets the horn as well, so the two shapes join up.
 */
export function CheerFillIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Filled d={HORN} color={props.color} />
      <Filled d={`${HORN_GRIP}Z`} color={props.color} />
      <Path d={HORN_SOUND} />
    </Frame>
  );
}

const BOWL = 'M3.5 12.5h17a7.9 7.9 0 0 1-4.75 7.25v.75h-7.5v-.75A7.9 7.9 0 0 1 3.5 12.5Z';
const STEAM = 'M8.5 9.25c-1-1.2 1-2.2 0-3.5M12 8.75c-1.25-1.7 1.25-3.1 0-5M15.5 9.25c-1-1.2 1-2.2 0-3.5';

export function FoodIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Path d={BOWL} />
      <Path d={STEAM} />
    </Frame>
  );
}

/**
 * Only the bowl is filled; the steam consists of open lines and is stroked in both icons.
 */
export function FoodFillIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Filled d={BOWL} color={props.color} />
      <Path d={STEAM} />
    </Frame>
  );
}

const BAG =
  'M6.6 8h10.8a1.75 1.75 0 0 1 1.75 1.6l.7 8.5a2 2 0 0 1-2 2.15H6.15a2 2 0 0 1-2-2.15l.7-8.5A1.75 1.75 0 0 1 6.6 8Z';
const BAG_HANDLE = 'M8.75 8V7a3.25 3.25 0 0 1 6.5 0v1';

export function StoreIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Path d={BAG} />
      <Path d={BAG_HANDLE} />
      <Path d="M9 12.5a3 3 0 0 0 6 0" />
    </Frame>
  );
}

/**
 * The handle is an open line above the bag and stays a stroke, while the smile is cut out of the
 * body.
 */
export function StoreFillIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Filled d={`${BAG}M7.3 12.5${SMILE_HOLE}`} color={props.color} />
      <Path d={BAG_HANDLE} />
    </Frame>
  );
}

const BOW =
  'M12 7.75C10.9 4.9 9.5 3.6 8 3.6a2.05 2.05 0 0 0-.6 4Q9 7.75 12 7.75ZM12 7.75c1.1-2.85 2.5-4.15 4-4.15a2.05 2.05 0 0 1 .6 4Q15 7.75 12 7.75Z';

export function BenefitIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Path d={BOW} />
      <Path d="M5 7.75h14A1.5 1.5 0 0 1 20.5 9.25v1.25A1.5 1.5 0 0 1 19 12H5a1.5 1.5 0 0 1-1.5-1.5V9.25A1.5 1.5 0 0 1 5 7.75Z" />
      <Path d="M5 12v6a2.25 2.25 0 0 0 2.25 2.25h9.5A2.25 2.25 0 0 0 19 18v-6M12 7.75v12.5" />
    </Frame>
  );
}

/**
 * The ribbon is not a hole but the space between four separate pieces. The upright gap from x 10.2
 * to 13.8 is 3.6 wide and shows as 1.85 after the stroke; the level gap from y 11 to 14.4 shows as
 * 1.65. The bow keeps its outline, with no fill.
 */
export function BenefitFillIcon(props: GlyphProps) {
  return (
    <Frame {...props}>
      <Path d={BOW} />
      <Filled
        d="M5 7.75h5.2V11H5a1.5 1.5 0 0 1-1.5-1.5v-.25A1.5 1.5 0 0 1 5 7.75ZM13.8 7.75H19a1.5 1.5 0 0 1 1.5 1.5v.25A1.5 1.5 0 0 1 19 11h-5.2ZM5 14.4h5.2v5.85H7.25A2.25 2.25 0 0 1 5 18ZM13.8 14.4H19V18a2.25 2.25 0 0 1-2.25 2.25H13.8Z"
        color={props.color}
      />
    </Frame>
  );
}

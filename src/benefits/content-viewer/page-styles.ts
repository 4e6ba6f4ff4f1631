/*
 * Holds the look of a content page: colours, fonts, and the styles that the HTML renderer applies
 * by tag and by class. The tag styles set the text metrics, and the marker heights repeat the sums
 * of those metrics, so the two must change together. The class styles are partly written out and
 * partly generated from the list of colour names.
 */
import { defaultSystemFonts, type MixedStyleDeclaration } from '@native-html/render';

import { fontFamilies } from '@/design/tokens/typography';

import { CLASS } from './page-classes';

/**
 * Each name must be a key of both TEXT_COLOR and BACKGROUND_COLOR, as the class styles look it up
 * in the two. A name added here yields three classes: coloured text, text on a coloured
 * background, and a coloured callout.
 */
const COLORS = ['gray', 'brown', 'orange', 'yellow', 'green', 'blue', 'purple', 'pink', 'red'] as const;

export const TEXT_COLOR = {
  white: '#FFFFFF',
  gray: '#8A8A8A',
  brown: '#857070',
  orange: '#D47800',
  yellow: '#CCAD00',
  green: '#328D67',
  blue: '#0054D1',
  purple: '#4F29E5',
  pink: '#D331B8',
  red: '#E52222',
  black: { neutral: '#474747', normal: '#171717' },
  link: '#3385FF',
  caption: '#8A8A8A',
} as const;

export const BACKGROUND_COLOR = {
  white: '#FFFFFF',
  gray: '#F2F2F2',
  brown: '#E3DDDD',
  orange: '#FEF4E6',
  yellow: '#FEF9DD',
  green: '#E3F5EE',
  blue: '#EAF2FE',
  purple: '#F0ECFE',
  pink: '#FEECFB',
  red: '#FEECEC',
} as const;

export const BORDER_COLOR = { callout: '#EBEBEB' } as const;

/**
 * Takes the handwriting family out and keeps the rest, so it is neither offered to the styles
 * below nor listed in systemFonts.
 */
const { handwriting: _, ...pretendard } = fontFamilies;
export const FONT_FAMILY = pretendard;

/** The page takes no font that isn't listed. */
export const systemFonts = [...Object.values(FONT_FAMILY), ...defaultSystemFonts];

/**
 * Shared by paragraphs and by the textual list markers. A marker line of 28 centred in a box of 36
 * leaves 4 above it, just the top margin of a paragraph, so number and text sit on one level.
 */
export const DEFAULT_TEXT_STYLE = {
  fontSize: 17,
  lineHeight: 28,
  color: TEXT_COLOR.black.neutral,
  fontFamily: FONT_FAMILY.regular,
};

/** As high as the first line of such a block with its margins, so that what stands beside it is level with it. */
export const LIST_MARKER_WRAPPER_HEIGHT = { paragraph: 36, h1: 56, h2: 52, h3: 48 } as const;

/**
 * These margins count towards LIST_MARKER_WRAPPER_HEIGHT: p is 28 + 2 × 4 = 36, h1 is 40 + 2 × 8 =
 * 56, h2 is 36 + 2 × 8 = 52 and h3 is 32 + 2 × 8 = 48. Changing a line height or margin without
 * its sum there puts markers and callout emojis out of line.
 */
const marginsOf = (size: number) => ({ marginTop: size, marginBottom: size });

export const tagsStyles: Record<string, MixedStyleDeclaration> = {
  p: { ...DEFAULT_TEXT_STYLE, ...marginsOf(4) },
  h1: {
    fontSize: 24,
    lineHeight: 40,
    color: TEXT_COLOR.black.normal,
    fontFamily: FONT_FAMILY.bold,
    ...marginsOf(8),
  },
  h2: {
    fontSize: 22,
    lineHeight: 36,
    color: TEXT_COLOR.black.normal,
    fontFamily: FONT_FAMILY.bold,
    ...marginsOf(8),
  },
  h3: {
    fontSize: 20,
    lineHeight: 32,
    color: TEXT_COLOR.black.normal,
    fontFamily: FONT_FAMILY.semibold,
    ...marginsOf(8),
  },
  figcaption: {
    fontSize: 14,
    lineHeight: 18,
    fontFamily: FONT_FAMILY.regular,
    color: TEXT_COLOR.caption,
    marginBottom: 8,
  },
  table: {
    fontSize: 14,
    lineHeight: 18,
    color: TEXT_COLOR.black.neutral,
    fontFamily: FONT_FAMILY.regular,
  },
  a: { color: TEXT_COLOR.link, textDecorationLine: 'underline' },
  strong: { fontFamily: FONT_FAMILY.bold },
  u: { textDecorationLine: 'underline' },
  del: { textDecorationLine: 'line-through' },
  em: { fontStyle: 'italic' },
  span: { whiteSpace: 'pre' },
  // Room for the numbers, as wide as that for bullets.
  ol: { paddingLeft: 26 },
};

/**
 * Gives a callout's emoji the height of the first line beside it, in which the emoji is then
 * centred.
 */
const emojiBox = (height: number): MixedStyleDeclaration => ({ height });

/**
 * The generated colour classes come last. For blue they are the highlight prefix with "blue", the
 * same with "blue_background", and the callout prefix with "blue_background". The callout one
 * makes the border transparent without touching its width, so a coloured callout keeps the size of
 * a plain one.
 */
export const classesStyles: Record<string, MixedStyleDeclaration> = {
  [CLASS.INDENTED]: { paddingLeft: 26 },
  [CLASS.CALLOUT]: {
    flexDirection: 'row',
    paddingHorizontal: 15,
    paddingVertical: 19,
    borderRadius: 10,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: BORDER_COLOR.callout,
    ...marginsOf(8),
  },
  [CLASS.CALLOUT_EMOJI]: { fontSize: 24, lineHeight: 28, marginRight: 12, justifyContent: 'center' },
  [CLASS.CALLOUT_EMOJI_PARAGRAPH]: emojiBox(LIST_MARKER_WRAPPER_HEIGHT.paragraph),
  [CLASS.CALLOUT_EMOJI_HEADING1]: emojiBox(LIST_MARKER_WRAPPER_HEIGHT.h1),
  [CLASS.CALLOUT_EMOJI_HEADING2]: emojiBox(LIST_MARKER_WRAPPER_HEIGHT.h2),
  [CLASS.CALLOUT_EMOJI_HEADING3]: emojiBox(LIST_MARKER_WRAPPER_HEIGHT.h3),
  [CLASS.CALLOUT_CONTENT]: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  [CLASS.EMOJI]: { fontFamily: FONT_FAMILY.regular },
  // Without text there is no line that could have the height.
  [CLASS.PARAGRAPH_EMPTY]: { lineHeight: 8, minHeight: 8 },
  ...Object.fromEntries(
    COLORS.flatMap((color): [string, MixedStyleDeclaration][] => [
      [`${CLASS.HIGHLIGHT_PREFIX}${color}`, { color: TEXT_COLOR[color] }],
      [
        `${CLASS.HIGHLIGHT_PREFIX}${color}_background`,
        { color: TEXT_COLOR.black.normal, backgroundColor: BACKGROUND_COLOR[color] },
      ],
      [
        `${CLASS.CALLOUT_HIGHLIGHT_PREFIX}${color}_background`,
        { backgroundColor: BACKGROUND_COLOR[color], borderColor: 'transparent' },
      ],
    ]),
  ),
};

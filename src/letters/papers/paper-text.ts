import { fontFamilies } from '@/design/tokens/typography';

export const LINE_HEIGHT = 32;
/** The lines that a sheet is ruled with while its height isn't known. */
export const USUAL_LINES = 20;

/** The hand in which letters are written, so that its lines stand on the ruled ones. */
export const letterTextStyle = {
  fontFamily: fontFamilies.handwriting,
  fontSize: 18,
  lineHeight: LINE_HEIGHT,
  includeFontPadding: false,
  textAlignVertical: 'center',
} as const;

/**
 * Defines the text styles and the font family names. Each style pairs a size with its line height
 * and letter spacing, all as pixel strings, so a size class also sets the other two.
 */
type TypeStyle = [fontSize: string, rest: { lineHeight: string; letterSpacing: string }];

/**
 * Takes bare pixel numbers: `style(16, 24, 0.091)` gives `16px` with a line height of `24px` and a
 * spacing of `0.091px`.
 */
const style = (size: number, lineHeight: number, letterSpacing: number): TypeStyle => [
  `${size}px`,
  { lineHeight: `${lineHeight}px`, letterSpacing: `${letterSpacing}px` },
];

export const typeStyles = {
  display: style(36, 48, -0.972),
  headline1: style(28, 38, -0.672),
  headline2: style(24, 32, -0.552),
  headline3: style(22, 30, -0.427),
  title1: style(20, 26, -0.24),
  title2: style(18, 26, -0.004),
  title3: style(17, 24, 0),
  body1: style(16, 24, 0.091),
  'body1-reading': style(16, 26, 0.091),
  body2: style(15, 24, 0.144),
  label1: style(16, 20, 0.09),
  label2: style(14, 18, 0.203),
  caption1: style(12, 16, 0.3),
  caption2: style(11, 14, 0.341),
};

/** One family for each weight: Android picks a font file by family name alone. */
export const fontFamilies = {
  thin: 'Pretendard-Thin',
  extralight: 'Pretendard-ExtraLight',
  light: 'Pretendard-Light',
  regular: 'Pretendard-Regular',
  medium: 'Pretendard-Medium',
  semibold: 'Pretendard-SemiBold',
  bold: 'Pretendard-Bold',
  extrabold: 'Pretendard-ExtraBold',
  black: 'Pretendard-Black',
  handwriting: 'NanumPenScript_400Regular',
};

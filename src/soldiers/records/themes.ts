/*
 * Turns a stored theme into the label and colours that the soldier screens draw. A stored value is
 * first reduced to a known id, which then picks an entry from the label map or from one of three
 * style maps. The style maps hold nativewind `vars` objects, which set CSS variables on a
 * container for the classes inside it. The older map lists its colours by itself, while the
 * dashboard and calculator maps are both derived from one palette table, so an edit there reaches
 * both. The styles are built once, when the module loads.
 */
import { vars } from 'nativewind';

import { isThemeId, ThemeId } from '@/frame/soldier-record/theme-id';
import type { KoreanText } from '@/translations/korean-text';

/** The theme to draw for a stored value, which may be one that this version doesn't know. */
export const themeIdOf = (stored: unknown): ThemeId => (isThemeId(stored) ? stored : ThemeId.Main);

/**
 * The Record type makes the compiler demand a label for each id. Labels can't be derived from the
 * id names: NavyBlue is shown as '블루' (blue) and AirForceBlue as '네이비' (navy).
 */
export const ThemeIdLabelMap: Record<ThemeId, KoreanText> = {
  [ThemeId.Main]: '기본',
  [ThemeId.Black]: '블랙',
  [ThemeId.NavyBlue]: '블루',
  [ThemeId.AirForceBlue]: '네이비',
  [ThemeId.MarineRed]: '레드',
  [ThemeId.PastelPink]: '파스텔핑크',
  [ThemeId.Green]: '그린',
  [ThemeId.Gold]: '골드',
  [ThemeId.MintChoco]: '민트초코',
  [ThemeId.Violet]: '바이올렛',
  [ThemeId.Purple]: '퍼플',
};

/**
 * Plain constants that both generations of theme maps draw on. White is the second text colour of
 * each older theme and also appears in many palettes below, so changing it reaches well beyond one
 * screen. Some names share a value without being linked: White and Secondary100 are both #FFFFFF,
 * and editing one leaves the other as it is.
 */
export const LegacyColor = {
  LightGray: '#F9F9F9',
  DarkBrown: '#463d3f',
  LightBrown: '#53494b',
  Green: '#90c8b1',
  Yellow: '#faf3dd',
  Black: '#333333',
  White: '#FFFFFF',
  DarkPink: '#F0AA92',
  LightPink: '#F1B6A1',
  LightBrown2: '#806161',
  Black2: '#594444',
  Primary900: '#12593C',
  Primary800: '#146644',
  Primary700: '#2A8C63',
  Primary600: '#3EB282',
  Primary500: '#52CC99',
  Primary400: '#77D9B0',
  Primary300: '#A1E5C9',
  Primary200: '#CEF2E3',
  Primary100: '#F0FFF9',
  Secondary900: '#060303',
  Secondary800: '#3E3838',
  Secondary700: '#5A5151',
  Secondary600: '#766A6A',
  Secondary500: '#928383',
  Secondary400: '#AE9D9D',
  Secondary300: '#CABABA',
  Secondary200: '#E6DFDF',
  Secondary100: '#FFFFFF',
  Danger600: '#ED342D',
  Danger500: '#F85B55',
  Danger400: '#F97874',
  Danger300: '#FB9591',
  Danger200: '#FDB7B4',
  Danger100: '#FFD7D5',
  Danger50: '#FFF5F5',
  Grayscale900: '#222222',
  Grayscale800: '#424242',
  Grayscale700: '#616161',
  Grayscale600: '#757575',
  Grayscale500: '#9E9E9E',
  Grayscale400: '#BDBDBD',
  Grayscale300: '#E0E0E0',
  Grayscale200: '#EEEEEE',
  Grayscale100: '#F5F5F5',
  Grayscale50: '#FAFAFA',
} as const;

// Each map gives the styles for a container: the colour classes inside it take the theme's colours.

const legacyTheme = (
  main1: string,
  main2: string,
  point1: string,
  point2: string,
  text1: string = LegacyColor.Black,
) => ({
  '--color-calculator-main1': main1,
  '--color-calculator-main2': main2,
  '--color-calculator-point1': point1,
  '--color-calculator-point2': point2,
  '--color-calculator-text1': text1,
  '--color-calculator-text2': LegacyColor.White,
});

/**
 * In the map that follows, Black alone adds variables for the track and for text in the point
 * colours, since its points are translucent white. The other themes leave these three unset, so
 * there the classes depend on an inherited value or a fallback.
 */
type ThemeStyle = ReturnType<typeof vars>;

/** The earlier calculator, the full-screen percentage and the samples in the form. */
export const ThemeIdStyleMap: Record<ThemeId, ThemeStyle> = {
  [ThemeId.Main]: vars(
    legacyTheme(LegacyColor.DarkBrown, LegacyColor.LightBrown, LegacyColor.Green, LegacyColor.Yellow),
  ),
  [ThemeId.Black]: vars({
    ...legacyTheme('#141414', '#272727', 'rgba(255, 255, 255, 0.80)', 'rgba(255, 255, 255, 0.40)'),
    '--color-calculator-point1-text': LegacyColor.White,
    '--color-calculator-point2-text': 'rgba(255, 255, 255, 0.80)',
    '--color-calculator-track': 'rgba(255, 255, 255, 0.10)',
  }),
  [ThemeId.NavyBlue]: vars(legacyTheme('#2259C5', '#5096FF', '#0037A1', LegacyColor.White)),
  [ThemeId.AirForceBlue]: vars(legacyTheme('#040444', '#29295F', LegacyColor.White, '#EEDFAD')),
  [ThemeId.MarineRed]: vars(legacyTheme('#C00000', '#D5314A', '#FAEA88', '#FAEA88')),
  [ThemeId.PastelPink]: vars(
    legacyTheme('#F2A086', '#F3B29E', LegacyColor.LightBrown2, LegacyColor.White, LegacyColor.Black2),
  ),
  [ThemeId.Green]: vars(legacyTheme('#95CBA4', '#78BF8B', '#FAEB89', LegacyColor.White)),
  [ThemeId.Gold]: vars(legacyTheme('#D2AB67', '#E3C68C', LegacyColor.White, LegacyColor.White)),
  [ThemeId.MintChoco]: vars(legacyTheme('#95D0DE', '#3BB3C3', '#70624F', LegacyColor.White)),
  [ThemeId.Violet]: vars(legacyTheme('#7752FE', '#4823CF', '#D1C5FF', '#BAD0F5')),
  [ThemeId.Purple]: vars(legacyTheme('#462393', '#6B46B8', '#E46FD2', '#CB66FE')),
};

/**
 * The base colours of one theme for the dashboard and calculator maps. Main, text and the points
 * are complete CSS colours and are passed on as they are, while the track is only a part of one
 * and gets its opacity in each map.
 */
interface Palette {
  main: string;
  text: string;
  point1: string;
  /**
   * Used by the calculator map alone; the dashboard has one point colour.
   */
  point2: string;
  /** Red, green and blue of the bars' tracks, which let the main colour through. */
  track: typeof LIGHT | typeof DARK;
}
/**
 * Bare channels without `rgba()`, so that each map can add its own opacity: with 0.12 this becomes
 * `rgba(255, 255, 255, 0.12)`. White lightens the main colour beneath the track, and DARK darkens
 * it.
 */
const LIGHT = '255, 255, 255';
const DARK = '0, 0, 0';

/**
 * Independent of the older map, even where the colours look related. Green's main is #78BF8B here,
 * but there that is its second colour and #95CBA4 the first. Recolouring a theme everywhere means
 * editing both tables.
 */
const palettes: Record<ThemeId, Palette> = {
  [ThemeId.Main]: {
    main: '#443A3A',
    text: LegacyColor.White,
    point1: '#349E71',
    point2: '#6E6565',
    track: LIGHT,
  },
  [ThemeId.Black]: {
    main: '#141414',
    text: LegacyColor.White,
    point1: 'rgba(255, 255, 255, 0.50)',
    point2: 'rgba(255, 255, 255, 0.20)',
    track: LIGHT,
  },
  [ThemeId.NavyBlue]: {
    main: '#2259C5',
    text: '#091C41',
    point1: LegacyColor.White,
    point2: '#5096FF',
    track: LIGHT,
  },
  [ThemeId.AirForceBlue]: {
    main: '#040444',
    text: LegacyColor.White,
    point1: '#BF9408',
    point2: '#2A2A99',
    track: LIGHT,
  },
  [ThemeId.MarineRed]: {
    main: '#C00000',
    text: '#390909',
    point1: '#EED771',
    point2: '#6F0000',
    track: DARK,
  },
  [ThemeId.PastelPink]: {
    main: '#F2A086',
    text: LegacyColor.White,
    point1: '#806161',
    point2: '#BB674D',
    track: DARK,
  },
  [ThemeId.Green]: { main: '#78BF8B', text: '#135224', point1: '#FAEB89', point2: '#3B844E', track: DARK },
  [ThemeId.Gold]: {
    main: '#D2AB67',
    text: '#52380B',
    point1: LegacyColor.White,
    point2: '#926B27',
    track: DARK,
  },
  [ThemeId.MintChoco]: {
    main: '#3BB3C3',
    text: LegacyColor.White,
    point1: '#70624F',
    point2: '#117987',
    track: DARK,
  },
  [ThemeId.Violet]: {
    main: '#4823CF',
    text: LegacyColor.White,
    point1: '#A48CFF',
    point2: '#290C90',
    track: LIGHT,
  },
  [ThemeId.Purple]: {
    main: '#462393',
    text: LegacyColor.White,
    point1: '#E167CE',
    point2: '#33196B',
    track: LIGHT,
  },
};

/**
 * Calls styleOf once for each theme, with its palette and its id, and collects the results under
 * the ids. Object.fromEntries knows only string keys, so the cast restores the ThemeId keys; it
 * holds because the loop runs over ThemeId itself. That needs the values of ThemeId to be the ids
 * alone: a numeric enum would list its names as well, and those have no palette.
 */
const forEachTheme = (styleOf: (palette: Palette, id: ThemeId) => ThemeStyle) =>
  Object.fromEntries(Object.values(ThemeId).map((id) => [id, styleOf(palettes[id], id)])) as Record<
    ThemeId,
    ThemeStyle
  >;

/** The soldier's card on the home screen. */
export const dashboardThemeIdStyleMap = forEachTheme(({ main, point1, text, track }, id) => {
  // The usual green badge would drown in this theme's own.
  const [badge, badgeText] = id === ThemeId.MintChoco ? ['#E3F5EE', '#3FB382'] : ['#3FB382', '#F7F7F7'];
  // Both tracks share the theme's channels and differ only in opacity, the hidden one being
  // fainter. Gold has a DARK track, so it gets `rgba(0, 0, 0, 0.12)` and `rgba(0, 0, 0, 0.08)`.
  // The calculator map below uses 0.10 for its visible track, so the two screens are tuned
  // separately.
  return vars({
    '--color-dashboard-calculator-main': main,
    '--color-dashboard-calculator-point': point1,
    '--color-dashboard-calculator-text': text,
    '--color-dashboard-calculator-track': `rgba(${track}, 0.12)`,
    '--color-dashboard-calculator-hidden-track': `rgba(${track}, 0.08)`,
    '--color-dashboard-calculator-badge': badge,
    '--color-dashboard-calculator-badge-text': badgeText,
  });
});

/** The calculator's page. */
export const calculatorThemeIdStyleMap = forEachTheme(({ main, point1, point2, text, track }) =>
  vars({
    '--color-new-calculator-main': main,
    '--color-new-calculator-point1': point1,
    '--color-new-calculator-point2': point2,
    '--color-new-calculator-text': text,
    '--color-new-calculator-track': `rgba(${track}, 0.10)`,
    '--color-new-calculator-hidden-track': `rgba(${track}, 0.08)`,
  }),
);

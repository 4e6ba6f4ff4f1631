/** Ramps that hold the actual colours. */
const primitive: Record<string, Record<string, string>> = {
  base: { white: '#ffffff', black: '#000000' },
  grey: {
    10: '#171717',
    20: '#2a2a2a',
    30: '#474747',
    40: '#5c5c5c',
    50: '#737373',
    60: '#8a8a8a',
    70: '#9b9b9b',
    80: '#b0b0b0',
    90: '#c4c4c4',
    95: '#dcdcdc',
    96: '#e3e3e3',
    97: '#ebebeb',
    98: '#f2f2f2',
    99: '#f7f7f7',
  },
  blue: {
    10: '#001536',
    20: '#002966',
    30: '#003e9c',
    40: '#0054d1',
    50: '#0066ff',
    60: '#3385ff',
    70: '#69a5ff',
    80: '#9ec5ff',
    90: '#c9defe',
    95: '#eaf2fe',
    99: '#f7fbff',
  },
  red: {
    10: '#3b0101',
    20: '#750404',
    30: '#b20c0c',
    40: '#e52222',
    50: '#ff4242',
    60: '#ff6363',
    70: '#ff8c8c',
    80: '#ffb5b5',
    90: '#fed5d5',
    95: '#feecec',
    99: '#fffafa',
  },
  'hunter-green': {
    10: '#091a13',
    20: '#123325',
    30: '#1d513b',
    40: '#276f51',
    50: '#328d67',
    60: '#3fb382',
    70: '#65c99f',
    80: '#97dbbf',
    90: '#bfe9d7',
    95: '#e3f5ee',
    99: '#f5fcf9',
  },
  brown: {
    10: '#181616',
    20: '#342d2d',
    25: '#423838',
    30: '#4d4141',
    40: '#695959',
    50: '#857070',
    60: '#9c8b8b',
    70: '#b4a6a6',
    80: '#cbc2c2',
    90: '#e3dddd',
    95: '#f1eeee',
    99: '#f9f9f9',
  },
  yellow: {
    10: '#383000',
    20: '#665700',
    30: '#998200',
    40: '#ccad00',
    50: '#f5d000',
    60: '#ffe347',
    70: '#ffe96b',
    80: '#fdef9b',
    90: '#fef5c3',
    95: '#fef9dd',
    99: '#fffef5',
  },
  orange: { 50: '#ff9200', 95: '#fef4e6' },
  'red-orange': { 50: '#ff5d00', 95: '#feeee5' },
  lime: { 30: '#347d00', 95: '#e6ffd4' },
  'light-blue': { 40: '#008dcf', 95: '#e5f6fe' },
  violet: { 40: '#4f29e5', 95: '#f0ecfe' },
  pink: { 50: '#f553da', 95: '#feecfb' },
};

/** Each role takes some steps of one ramp. */
const themeRoles: Record<string, [ramp: string, steps: (number | string)[]]> = {
  'brand-primary': ['hunter-green', [40, 50, 60, 70, 90, 95]],
  'brand-secondary': ['brown', [40, 90, 99]],
  success: ['blue', [40, 50, 95]],
  warning: ['yellow', [40, 50, 95]],
  danger: ['red', [30, 40, 50, 70, 80, 95]],
  neutral: ['grey', [10, 20, 30, 40, 50, 60, 70, 90, 95, 96, 97, 98, 99]],
  base: ['base', ['white', 'black']],
};

/** What controls and screens name first. Each value is a token of a lower layer, or a colour of its own. */
const semantic: Record<string, string> = {
  'text-normal': 'theme-neutral-10',
  'text-neutral': 'theme-neutral-30',
  'text-alternative': 'theme-neutral-60',
  'text-assistive': 'theme-neutral-90',
  'text-disable': 'theme-neutral-95',
  'text-primary': 'theme-brand-primary-60',
  'text-primary-strong': 'theme-brand-primary-40',
  'text-danger': 'theme-danger-50',
  'text-danger-strong': 'theme-danger-40',
  'text-success': 'theme-success-50',
  'text-success-strong': 'theme-success-40',
  'text-warning': 'theme-warning-50',
  'text-warning-strong': 'theme-warning-40',
  'text-inverse': 'theme-neutral-99',
  'icon-normal': 'theme-neutral-10',
  'icon-neutral': 'theme-neutral-30',
  'icon-alternative': 'theme-neutral-60',
  'icon-assistive': 'theme-neutral-90',
  'icon-disable': 'theme-neutral-95',
  'icon-primary': 'theme-brand-primary-60',
  'icon-danger': 'theme-danger-50',
  'icon-inverse': 'theme-neutral-99',
  'fill-primary': 'theme-brand-primary-60',
  'fill-primary-subtle': 'theme-brand-primary-95',
  'fill-danger': 'theme-danger-50',
  'fill-danger-strong': 'theme-danger-40',
  'fill-danger-subtle': 'theme-danger-95',
  'fill-success-subtle': 'theme-success-95',
  'fill-warning': 'theme-warning-50',
  'fill-disable': 'theme-neutral-99',
  'fill-interactive-primary': 'theme-brand-primary-60',
  'fill-interactive-primary-pressed': 'theme-brand-primary-40',
  'fill-interactive-primary-disable': 'theme-brand-primary-90',
  'fill-interactive-secondary': 'theme-brand-primary-90',
  'fill-interactive-secondary-pressed': 'theme-brand-primary-70',
  'fill-interactive-secondary-disable': 'theme-brand-primary-90',
  'fill-interactive-tertiary': 'theme-neutral-97',
  'fill-interactive-tertiary-pressed': 'theme-neutral-95',
  'fill-interactive-tertiary-disable': 'theme-neutral-99',
  'fill-interactive-quaternary': 'theme-neutral-98',
  'fill-interactive-quaternary-pressed': 'theme-neutral-95',
  'fill-interactive-quaternary-disable': 'theme-neutral-99',
  'fill-interactive-danger': 'theme-danger-50',
  'fill-interactive-danger-pressed': 'theme-danger-30',
  'fill-interactive-danger-disable': 'theme-danger-80',
  'fill-interactive-selected': 'theme-brand-primary-60',
  'fill-interactive-selected-pressed': 'theme-brand-primary-50',
  'fill-interactive-selected-multi': 'theme-brand-primary-95',
  'line-normal': 'theme-neutral-97',
  'line-strong': 'theme-neutral-95',
  'line-primary': 'theme-brand-primary-60',
  'line-danger': 'theme-danger-50',
  'accent-highlight-normal': 'primitive-yellow-80',
  'accent-highlight-strong': 'primitive-yellow-60',
  'accent-highlight-subtle': 'primitive-yellow-90',
  'background-normal': 'primitive-base-white',
  'background-neutral': 'theme-neutral-99',
  'background-alternative': 'theme-neutral-97',
  'background-dimmer': '#000000bf',
  'static-white': 'primitive-base-white',
  'static-black': 'primitive-base-black',
};

/** Set by the themed container around a soldier's figures; without one the class sets nothing. */
const runtimeColors = [
  'calculator-main1',
  'calculator-main2',
  'calculator-point1',
  'calculator-point2',
  'calculator-text1',
  'calculator-text2',
  'calculator-point1Text',
  'calculator-point2Text',
  'calculator-track',
  'dashboardCalculator-main',
  'dashboardCalculator-point',
  'dashboardCalculator-text',
  'dashboardCalculator-track',
  'dashboardCalculator-hiddenTrack',
  'dashboardCalculator-badge',
  'dashboardCalculator-badgeText',
  'newCalculator-main',
  'newCalculator-point1',
  'newCalculator-point2',
  'newCalculator-text',
  'newCalculator-track',
  'newCalculator-hiddenTrack',
];

/**
 * `colorClasses` strips this same prefix and the pattern in `colorOf` matches it, so a change here
 * has to be made in those two places as well.
 */
const variable = (token: string) => `--color-${token}`;
/**
 * Only a leading `#` marks a plain colour: `#000000bf` stays as it is, while `theme-danger-50`
 * becomes `var(--color-theme-danger-50)`. A value written as `rgb(...)` would be taken for a token
 * name and wrapped too.
 */
const reference = (token: string) => (token.startsWith('#') ? token : `var(${variable(token)})`);

/** Every token's variable with its value: a colour, or a reference to a lower layer. */
export const colorVariables: Record<string, string> = {};
// The three loops run once, while the module loads, and must finish before `colorClasses` reads
// the keys below. They only write references and do not check that the target exists; a misspelt
// lower token comes to light when `colorOf` follows it and throws.
for (const [ramp, steps] of Object.entries(primitive)) {
  for (const [step, value] of Object.entries(steps))
    colorVariables[variable(`primitive-${ramp}-${step}`)] = value;
}
// A role exposes just the steps it lists. `success` with step 40 gives `--color-theme-success-40`
// the value `var(--color-primitive-blue-40)`, but there is no `theme-success-60`, although the
// blue ramp has a 60. A semantic token that needs another step needs it added to the role first.
for (const [role, [ramp, steps]] of Object.entries(themeRoles)) {
  for (const step of steps) {
    colorVariables[variable(`theme-${role}-${step}`)] = reference(`primitive-${ramp}-${step}`);
  }
}
// `fill-primary` becomes `--color-semantic-fill-primary` with the value
// `var(--color-theme-brand-primary-60)`. Keeping the reference instead of the final colour lets an
// override of a lower variable reach the tokens above it in the style sheet.
for (const [token, lower] of Object.entries(semantic)) {
  colorVariables[variable(`semantic-${token}`)] = reference(lower);
}

/** Colour names for the style sheet: `bg-semantic-fill-primary`, `text-newCalculator-text`. */
export const colorClasses: Record<string, string> = Object.fromEntries([
  ...Object.keys(colorVariables).map((name) => [name.replace('--color-', ''), `var(${name})`]),
  ...runtimeColors.map((name) => [
    name,
    reference(name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)),
  ]),
]);

/** The colour that a list of text classes sets, for settings that take no class. */
export function colorOfClasses(classes = ''): string | undefined {
  // Without classes the split gives one empty name, which matches neither form below, so the
  // result is undefined.
  const colors = classes.split(' ').map((name) => {
    // Only the `text-` prefix is removed. A name such as `bg-semantic-fill-danger` keeps its
    // prefix, is not found among the variables and so does not count.
    const token = name.replace(/^text-/, '');
    // The check comes first because `colorOf` throws on an unknown token, and a list may well hold
    // classes like `text-body1` that set no colour. The runtime colours are not in
    // `colorVariables` either, so `text-calculator-text1` is passed over.
    if (variable(token) in colorVariables) return colorOf(token);
    // Takes a colour written out in brackets: `text-[#6e88e2]` yields `#6e88e2`. The content must
    // begin with `#`, `rgb(` or `rgba(`, so a size such as `text-[18px]` gives undefined.
    return /^\[((?:#|rgba?\().+)\]$/.exec(token)?.[1];
  });
  // The last colour in the list wins, so `text-semantic-text-danger text-[#6e88e2]` gives
  // `#6e88e2`. This differs from the style sheet, where the order of the names has no say.
  return colors.findLast((color) => color !== undefined);
}

/** The plain colour behind a token, for the few places that take no class. */
export function colorOf(token: string): string {
  // Expects the token without a prefix such as `bg-` or `text-`, for example
  // `semantic-fill-danger`.
  const value = colorVariables[variable(token)];
  // Also reached from the recursion below, in which case the message names the missing lower token
  // and not the one first asked for.
  if (value === undefined) throw new Error(`Unknown colour token: ${token}`);
  // Unwraps a reference: `var(--color-theme-danger-50)` gives `theme-danger-50`. A plain colour
  // does not match and leaves `lower` undefined.
  const lower = /^var\(--color-(.+)\)$/.exec(value)?.[1];
  // Follows the layers down to a colour: `semantic-fill-danger`, `theme-danger-50`,
  // `primitive-red-50`, then `#ff4242`. This ends because references only point to a lower layer;
  // two tokens naming each other would recurse until the stack overflows.
  return lower === undefined ? value : colorOf(lower);
}

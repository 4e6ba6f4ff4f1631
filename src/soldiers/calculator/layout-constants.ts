export const INITIAL_PAGE = 0;
export const HEADER_HEIGHT = 50;

export const MAX_HEIGHTS = { part1: 202, part2: 202, part3: 162 };
export const MIN_HEIGHTS = { part1: 148, part2: 166, part3: 138 };
/** From this height of the screen on, the parts of a page share its height freely. */
export const TALL_DEVICE_MIN_HEIGHT = 900;
export const PROFILE_IMAGE_SIZE_BREAKPOINTS = { SMALL: 780, MIDDLE: 840, LARGE: 900 };

export const MORE_BUTTON_HEIGHT = 34;
export const PERCENT_VIEW_BUTTON_HEIGHT = 48;
export const PERCENT_VIEW_BUTTON_PADDING_BOTTOM = 8;
export const SLIDING_DOT_HEIGHT = 26;
export const WITHOUT_SLIDING_DOT_SPACING = 8;
export const SLIDING_DOT_TOP = 8;

import { windowSize } from '@/design/window-size';

export const CARD_HEIGHT = 200;
/** Room for the dots under the carousel. */
export const DOTS_HEIGHT = 28;

/** Between two pages; half of it on each side of a page. */
export const CAROUSEL_MARGIN = 8;
export const CAROUSEL_WIDTH = windowSize.width - 32;
/** From one page to the next. */
export const CAROUSEL_OFFSET = CAROUSEL_WIDTH + CAROUSEL_MARGIN;
export const PADDING_HORIZONTAL = 12;

import { useWindowSize } from '@/design/window-size';

/** Between two pages of a card's carousel; half of it on each side of a page. */
export const CAROUSEL_MARGIN = 8;
export const useCarouselWidth = () => useWindowSize().width - 32;
/** From one page to the next. */
export const useCarouselOffset = () => useCarouselWidth() + CAROUSEL_MARGIN;
export const PADDING_HORIZONTAL = 12;

/** The soldiers' carousel, and the room for the dots under it. */
export const CARD_HEIGHT = 200;
export const DOTS_HEIGHT = 28;

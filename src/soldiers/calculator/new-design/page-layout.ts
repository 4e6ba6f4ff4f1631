import { SUB_APP_BAR_HEIGHT } from '@/design/app-bar/sub-app-bar';
import { UNIFIED_BANNER_AD_HEIGHT } from '@/frame/ads/unified-banner-ad';

import {
  MAX_HEIGHTS,
  MIN_HEIGHTS,
  MORE_BUTTON_HEIGHT,
  PERCENT_VIEW_BUTTON_HEIGHT,
  PERCENT_VIEW_BUTTON_PADDING_BOTTOM,
  SLIDING_DOT_HEIGHT,
  TALL_DEVICE_MIN_HEIGHT,
  WITHOUT_SLIDING_DOT_SPACING,
} from '../layout-constants';

export const getIsTallDeviceHeight = (height: number) => height >= TALL_DEVICE_MIN_HEIGHT;

export const getPercentViewButtonPaddingBottom = ({ safeAreaBottom }: { safeAreaBottom: number }) =>
  safeAreaBottom === 0 ? PERCENT_VIEW_BUTTON_PADDING_BOTTOM : 0;

interface PartHeights {
  /** Of a whole page. */
  calculatorHeight: number;
  part1Height: number;
  part2Height: number;
  part3Height: number;
}

interface AvailableSpace {
  availableScreenHeight: number;
  isSlidingDot: boolean;
  safeAreaBottom: number;
}

/** Splits a page between header, body and footer, on screens too short to let them share it freely. */
export function getCalculatorPartHeights({
  availableScreenHeight,
  isSlidingDot,
  safeAreaBottom,
}: AvailableSpace): PartHeights {
  const calculatorHeight =
    availableScreenHeight -
    SUB_APP_BAR_HEIGHT -
    UNIFIED_BANNER_AD_HEIGHT -
    (isSlidingDot ? SLIDING_DOT_HEIGHT : WITHOUT_SLIDING_DOT_SPACING) -
    PERCENT_VIEW_BUTTON_HEIGHT -
    getPercentViewButtonPaddingBottom({ safeAreaBottom });

  const { part1: min1, part2: min2, part3: min3 } = MIN_HEIGHTS;
  const footerMin = min3 + MORE_BUTTON_HEIGHT;

  // The header grows first, until it is as high as the smallest body.
  let part1 = Math.min(min2, Math.max(min1, calculatorHeight - min2 - footerMin));
  // Then header and body grow together, until they are as high as the smallest footer.
  const free = calculatorHeight - part1 - min2 - footerMin;
  const growth = Math.max(0, Math.min(footerMin - part1, free / 2));
  part1 += growth;

  const [part1Height, part2Height, part3Height] = shareOut(
    [part1, min2 + growth, min3],
    [MAX_HEIGHTS.part1, MAX_HEIGHTS.part2, MAX_HEIGHTS.part3],
    calculatorHeight - MORE_BUTTON_HEIGHT,
  );
  return { calculatorHeight, part1Height, part2Height, part3Height };
}

type Three = [number, number, number];

/** Lets all parts grow by the same, each up to its maximum, until they fill the height. */
function shareOut(heights: Three, maximums: Three, total: number): Three {
  const grown: Three = [...heights];
  let rest = total - grown[0] - grown[1] - grown[2];
  while (rest > 0.0001) {
    const open = ([0, 1, 2] as const).filter((part) => grown[part] < maximums[part]);
    if (open.length === 0) break;
    const step = Math.min(rest / open.length, ...open.map((part) => maximums[part] - grown[part]));
    for (const part of open) grown[part] += step;
    rest -= step * open.length;
  }
  return grown;
}

/** Without room for two rows of figures, the page scrolls instead of its footer. */
export const getIsLowPage = ({ calculatorHeight, part1Height, part2Height }: PartHeights) =>
  calculatorHeight - part1Height - part2Height < MIN_FOOTER_HEIGHT;

const MIN_FOOTER_HEIGHT = 80;

/** The footer with its link. It alone gives way on a screen that is too short for all three. */
export function getPart3DisplayHeight({
  calculatorHeight,
  part1Height,
  part2Height,
  part3Height,
}: PartHeights) {
  return Math.min(part3Height + MORE_BUTTON_HEIGHT, calculatorHeight - part1Height - part2Height);
}

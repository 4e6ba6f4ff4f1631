/*
 * Works out how high the three parts of a page are and shares the result through context. The
 * provider measures the frame without its safe areas, lets the page-layout functions split it, and
 * publishes either the heights or just the fact that the device is tall. It reads
 * IsSlidingDotContext, so that context has to be provided further up.
 */
import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFrameHeight, useScreenSize } from '@/design/window-size';
import { createProvidedContext } from '@/frame/storage/provided';

import { MORE_BUTTON_HEIGHT } from '../layout-constants';

import {
  getCalculatorPartHeights,
  getIsLowPage,
  getIsTallDeviceHeight,
  getPart3DisplayHeight,
} from './page-layout';

/** Whether there are page dots under the pager. */
export const [IsSlidingDotContext, useIsSlidingDotContext] = createProvidedContext<boolean>(
  'Missing IsSlidingDotContextProvider',
);

/**
 * A tall device carries no heights at all, so readers must check isTallDeviceHeight before
 * TypeScript lets them use the others.
 */
type CalculatorLayout =
  | { isTallDeviceHeight: true }
  | {
      isTallDeviceHeight: false;
      part1Height: number;
      part2Height: number;
      part3Height: number;
      /** Whether the page is too low for its parts, and scrolls. */
      isLow: boolean;
    };

const [CalculatorLayoutContext, useCalculatorLayoutContext] = createProvidedContext<CalculatorLayout>(
  'Missing CalculatorLayoutContextProvider',
);
export { useCalculatorLayoutContext };

function useGetAvailableScreenHeight() {
  const { top, bottom } = useSafeAreaInsets();
  return useFrameHeight() - top - bottom;
}

export function CalculatorLayoutContextProvider({ children }: PropsWithChildren) {
  // Tallness is judged by the whole screen, while the split uses the frame. The heights are
  // computed on tall devices too and then dropped, because the hooks inside the call may not be
  // skipped.
  const isTallDeviceHeight = getIsTallDeviceHeight(useScreenSize().height);
  const heights = getCalculatorPartHeights({
    availableScreenHeight: useGetAvailableScreenHeight(),
    isSlidingDot: useIsSlidingDotContext(),
    safeAreaBottom: useSafeAreaInsets().bottom,
  });
  const { part1Height, part2Height } = heights;
  const isLow = getIsLowPage(heights);
  // A low page scrolls, so its footer gets its full height plus the link. Otherwise the footer is
  // cut to the room left. With the test's minimums of 148 and 166, a page 400 high leaves 86 and
  // is not low; one 390 high leaves 76, under the limit of 80, so it scrolls.
  const part3Height = isLow ? heights.part3Height + MORE_BUTTON_HEIGHT : getPart3DisplayHeight(heights);

  return (
    <CalculatorLayoutContext
      value={
        isTallDeviceHeight
          ? { isTallDeviceHeight }
          : { isTallDeviceHeight, part1Height, part2Height, part3Height, isLow }
      }
    >
      {children}
    </CalculatorLayoutContext>
  );
}

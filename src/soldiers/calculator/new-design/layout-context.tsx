import { createContext, type PropsWithChildren, use } from 'react';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { screenSize } from '@/design/window-size';

import { getCalculatorPartHeights, getIsTallDeviceHeight, getPart3DisplayHeight } from './page-layout';

/** Whether there are page dots under the pager. */
export const IsSlidingDotContext = createContext<boolean | null>(null);

export function useIsSlidingDotContext() {
  const isSlidingDot = use(IsSlidingDotContext);
  if (isSlidingDot === null) throw new Error('Missing IsSlidingDotContextProvider');
  return isSlidingDot;
}

type CalculatorLayout =
  | { isTallDeviceHeight: true }
  | {
      isTallDeviceHeight: false;
      part1Height: number;
      part2Height: number;
      part3Height: number;
    };

const CalculatorLayoutContext = createContext<CalculatorLayout | null>(null);

function useGetAvailableScreenHeight() {
  const { top, bottom } = useSafeAreaInsets();
  return useSafeAreaFrame().height - top - bottom;
}

const isTallDeviceHeight = getIsTallDeviceHeight(screenSize.height);

export function CalculatorLayoutContextProvider({ children }: PropsWithChildren) {
  const heights = getCalculatorPartHeights({
    availableScreenHeight: useGetAvailableScreenHeight(),
    isSlidingDot: useIsSlidingDotContext(),
    safeAreaBottom: useSafeAreaInsets().bottom,
  });
  const { part1Height, part2Height } = heights;
  const part3Height = Math.max(0, getPart3DisplayHeight(heights));

  return (
    <CalculatorLayoutContext
      value={
        isTallDeviceHeight
          ? { isTallDeviceHeight }
          : { isTallDeviceHeight, part1Height, part2Height, part3Height }
      }
    >
      {children}
    </CalculatorLayoutContext>
  );
}

export function useCalculatorLayoutContext() {
  const layout = use(CalculatorLayoutContext);
  if (!layout) throw new Error('Missing CalculatorLayoutContextProvider');
  return layout;
}

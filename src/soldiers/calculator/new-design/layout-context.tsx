import type { PropsWithChildren } from 'react';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { screenSize } from '@/design/window-size';
import { createProvidedContext } from '@/frame/storage/provided';

import { getCalculatorPartHeights, getIsTallDeviceHeight, getPart3DisplayHeight } from './page-layout';

/** Whether there are page dots under the pager. */
export const [IsSlidingDotContext, useIsSlidingDotContext] = createProvidedContext<boolean>(
  'Missing IsSlidingDotContextProvider',
);

type CalculatorLayout =
  | { isTallDeviceHeight: true }
  | {
      isTallDeviceHeight: false;
      part1Height: number;
      part2Height: number;
      part3Height: number;
    };

const [CalculatorLayoutContext, useCalculatorLayoutContext] = createProvidedContext<CalculatorLayout>(
  'Missing CalculatorLayoutContextProvider',
);
export { useCalculatorLayoutContext };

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

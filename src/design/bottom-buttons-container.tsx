/*
 * Lays out a row of buttons at the bottom of the screen, clear of the safe area, and works out
 * from the same height how far a toast must rise to clear it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BOTTOM_OFFSET } from './toast/toast-host';

/**
 * Includes the row's own padding but not the safe area, which is added separately: an inset of 34
 * makes the whole container 118 high.
 */
export const BOTTOM_BUTTONS_CONTAINER_HEIGHT = 84;

interface BottomButtonsContainerProps {
  isShadow?: boolean;
  children?: ReactNode;
}

export function BottomButtonsContainer({ isShadow = true, children }: BottomButtonsContainerProps) {
  // The inset pads the outer view, so it adds to the fixed height of the row and does not squeeze
  // the buttons.
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={{
        paddingBottom: bottom,
        ...(isShadow && { boxShadow: '0px -0.5px 4px 0px rgba(0, 0, 0, 0.08)' }),
      }}
    >
      <View
        className="flex-row gap-3 bg-semantic-static-white px-4 pb-4 pt-3"
        style={{ height: BOTTOM_BUTTONS_CONTAINER_HEIGHT }}
      >
        {children}
      </View>
    </View>
  );
}

/** Lifts a toast above the container. */
export const useBottomOffsetWithButtons = () =>
  BOTTOM_BUTTONS_CONTAINER_HEIGHT + useSafeAreaInsets().bottom + BOTTOM_OFFSET;

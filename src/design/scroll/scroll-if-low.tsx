import type { PropsWithChildren } from 'react';

import { CustomScrollView } from './custom-scroll-view';

export interface ScrollIfLowProps extends PropsWithChildren {
  /** Whether the window is too low for the parts, as on a phone on its side. */
  isLow: boolean;
  /** What the parts share where they scroll; without it they have heights of their own. */
  height?: number;
}

/** Parts that fill a screen, and scroll together where it can't hold them. */
export function ScrollIfLow({ isLow, height, children }: ScrollIfLowProps) {
  if (!isLow) return children;
  return (
    <CustomScrollView className="flex-1" contentContainerStyle={height !== undefined && { height }}>
      {children}
    </CustomScrollView>
  );
}

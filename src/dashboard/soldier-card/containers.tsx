/*
 * Two frames that share `CARD_HEIGHT`, so that the card keeps its height when the carousel takes
 * the place of the placeholder. A caller's `className` and `style` come after the defaults and its
 * other props are spread last, so it can override what is set here.
 */
import { View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';

import { CARD_HEIGHT, CAROUSEL_MARGIN, useCarouselWidth } from '../carousel-sizes';

/** In place of the carousel, and of its height. */
export function SoldierDashboardContainer({ className, style, ...props }: ViewProps) {
  return (
    <View
      className={cn('mx-4 overflow-hidden rounded-[10px]', className)}
      style={[{ height: CARD_HEIGHT }, style]}
      {...props}
    />
  );
}

/** One page of the carousel. */
export function SoldierListItemItemContainer({ className, style, ...props }: ViewProps) {
  // With a margin of 8 each page gets 4 on either side, and two neighbours stand 8 apart.
  return (
    <View
      className={cn('gap-5 overflow-hidden rounded-[10px]', className)}
      style={[
        { height: CARD_HEIGHT, width: useCarouselWidth(), marginHorizontal: CAROUSEL_MARGIN / 2 },
        style,
      ]}
      {...props}
    />
  );
}

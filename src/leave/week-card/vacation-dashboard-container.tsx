/*
 * Lays a card of fixed height with side margins; the caller's class names, styles and other view
 * props are passed on to it.
 */
import type { ViewProps } from 'react-native';

import { CardFrame } from '@/design/card-frame';
import { cn } from '@/design/cn';

export const VACATION_DASHBOARD_HEIGHT = 116;

/** The card's frame. */
export function VacationDashboardContainer({ className, style, ...props }: ViewProps) {
  return (
    <CardFrame
      className={cn('mx-4', className)}
      style={[{ height: VACATION_DASHBOARD_HEIGHT }, style]}
      {...props}
    />
  );
}

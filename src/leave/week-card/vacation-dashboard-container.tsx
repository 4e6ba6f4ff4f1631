import { View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';

export const VACATION_DASHBOARD_HEIGHT = 116;

/** The card's frame. */
export function VacationDashboardContainer({ className, style, ...props }: ViewProps) {
  return (
    <View
      className={cn('mx-4 rounded-[10px] border border-semantic-line-strong', className)}
      style={[{ height: VACATION_DASHBOARD_HEIGHT }, style]}
      {...props}
    />
  );
}

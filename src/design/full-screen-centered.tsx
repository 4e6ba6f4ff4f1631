import { View, type ViewProps } from 'react-native';

import { cn } from './cn';

/** Takes no touches itself: it may lie above a top bar. */
export function FullScreenCentered({ className, ...props }: ViewProps) {
  return (
    <View
      pointerEvents="box-none"
      className={cn('absolute inset-0 -z-10 items-center justify-center', className)}
      {...props}
    />
  );
}

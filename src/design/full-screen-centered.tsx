import { View, type ViewProps } from 'react-native';

import { cn } from './cn';

export function FullScreenCentered({ className, ...props }: ViewProps) {
  return <View className={cn('absolute inset-0 -z-10 items-center justify-center', className)} {...props} />;
}

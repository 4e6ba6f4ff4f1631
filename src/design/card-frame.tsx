import { View, type ViewProps } from 'react-native';

import { cn } from './cn';

/** The box around the content of a home card. */
export function CardFrame({ className, ...props }: ViewProps) {
  return <View className={cn('rounded-[10px] border border-semantic-line-strong', className)} {...props} />;
}

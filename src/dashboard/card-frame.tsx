import { View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';

/** The box around a card's content. */
export function CardFrame({ className, ...props }: ViewProps) {
  return <View className={cn('rounded-[10px] border border-semantic-line-strong', className)} {...props} />;
}

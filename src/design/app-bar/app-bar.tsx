import { View, type ViewProps } from 'react-native';

import { cn } from '../cn';
import { ModalBackground } from '../modal/modal-scope';

export function AppBar({ className, ...props }: ViewProps) {
  return (
    <ModalBackground
      className={cn('flex-row items-center bg-semantic-static-white px-4', className)}
      {...props}
    />
  );
}

// The slots float over the row, so that a centred title stays in the middle whatever they hold. They are no
// higher than their content: the title beneath stays free to the touch.
export function AppBarLeft({ className, ...props }: ViewProps) {
  return <View className={cn('absolute left-4 z-10', className)} {...props} />;
}

export function AppBarRight({ className, ...props }: ViewProps) {
  return <View className={cn('absolute right-4 z-10 flex-row items-center gap-3', className)} {...props} />;
}

export function AppBarDivider({ className }: { className?: string }) {
  return <View className={cn('absolute bottom-0 left-0 right-0 h-px bg-semantic-line-normal', className)} />;
}

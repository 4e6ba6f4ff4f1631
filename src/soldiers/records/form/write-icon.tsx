/*
 * Draws a white pencil on a small round badge; the caller's `className` is handed to `cn` after
 * the default classes, to place or restyle it.
 */
import PencilIcon from 'lucide-react-native/icons/pencil';
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';

/** Marks what a press changes. */
export function WriteIcon({ className }: { className?: string }) {
  return (
    <View
      className={cn(
        'size-5 items-center justify-center rounded-full bg-semantic-icon-alternative',
        className,
      )}
    >
      <Icon as={PencilIcon} strokeWidth={3} className="size-3 text-semantic-static-white" />
    </View>
  );
}

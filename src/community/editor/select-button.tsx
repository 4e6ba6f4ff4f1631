/*
 * Draws a row with a chevron whose press area is a sibling laid under the content, not a parent
 * around it. Touches on the content's empty parts, its plain text or the chevron fall through to
 * that area, while buttons among the children keep their own presses.
 */
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import type { PropsWithChildren } from 'react';
import { Pressable, View } from 'react-native';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';

interface SelectButtonProps extends PropsWithChildren {
  /** What is chosen here. */
  label: string;
  /**
   * Left out, no press area is rendered and the row can't be pressed.
   */
  onPress?: () => void;
}

/** A row that opens a choice. It lies behind its content, which may hold buttons of its own. */
export function SelectButton({ label, onPress, children }: SelectButtonProps) {
  return (
    <View className="h-12 flex-row items-center gap-2 border-b border-semantic-line-normal px-4">
      {onPress && (
        <Pressable role="button" aria-label={label} onPress={onPress} className="absolute inset-0" />
      )}
      <View pointerEvents="box-none" className="flex-1 flex-row">
        {children}
      </View>
      <View pointerEvents="none">
        <Icon as={ChevronDownIcon} className="size-5 text-semantic-icon-alternative" />
      </View>
    </View>
  );
}

export function SelectButtonText({
  children,
  placeholder,
}: {
  /**
   * Null and undefined both bring up the placeholder in its own colour; any other text, even an
   * empty one, is shown as it is.
   */
  children?: string | null | undefined;
  placeholder: string;
}) {
  return (
    <View pointerEvents="none" className="flex-1">
      <Text numberOfLines={1} className={cn(children == null && 'text-semantic-text-alternative')}>
        {children ?? placeholder}
      </Text>
    </View>
  );
}

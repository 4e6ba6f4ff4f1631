import { Pressable, View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';
import { SlopPressable } from '@/design/slop-pressable';
import { Text, type TextProps } from '@/design/text/text';

export const BOTTOM_BANNER_CONTAINER_HEIGHT = 40;

/** A line of news above the bar at the bottom. */
export function BottomBannerContainer({ style, ...props }: ViewProps) {
  return (
    <View
      className="flex-row items-center gap-3 bg-semantic-fill-primary-subtle px-4"
      style={[{ height: BOTTOM_BANNER_CONTAINER_HEIGHT }, style]}
      {...props}
    />
  );
}

export function BottomBannerContentText(props: TextProps) {
  return (
    <Text
      numberOfLines={1}
      className="flex-1 font-medium text-label2 text-semantic-text-neutral"
      {...props}
    />
  );
}

export function BottomBannerButton(props: React.ComponentProps<typeof Pressable>) {
  return (
    <SlopPressable
      role="button"
      hitSlop={{ top: 11, bottom: 11, left: 16, right: 16 }}
      {...(props as object)}
    />
  );
}

export function BottomBannerButtonText({
  isDisabled = false,
  ...props
}: TextProps & { isDisabled?: boolean }) {
  return (
    <Text
      className={cn('font-semibold text-label2 text-semantic-text-primary', isDisabled && 'opacity-50')}
      {...props}
    />
  );
}

/*
 * Pairs a bar's pressable with the icon inside it. They are joined by TextClassContext: a disabled
 * button puts a colour class there, and the icon adds it to its own.
 */
import { use } from 'react';

import { usePressForGesture } from '../button/press';
import { cn } from '../cn';
import { GesturePressable, type GesturePressableProps } from '../gesture-pressable';
import { Icon, type IconProps } from '../icon';
import { TextClassContext } from '../text/text';

export interface AppBarIconButtonProps extends GesturePressableProps {
  isDisabled?: boolean;
}

export function AppBarIconButton({
  isDisabled,
  onPress,
  onPressIn,
  onPressOut,
  ...props
}: AppBarIconButtonProps) {
  // The resulting pressProps are spread last, so other props cannot replace them, whereas a caller
  // may replace the hitSlop.
  const { pressProps } = usePressForGesture({ isDisabled, onPress, onPressIn, onPressOut });
  return (
    <TextClassContext value={isDisabled ? 'text-semantic-icon-disable' : undefined}>
      <GesturePressable hitSlop={6} {...props} {...pressProps} />
    </TextClassContext>
  );
}

export function AppBarIcon({ className, ...props }: IconProps) {
  return (
    <Icon className={cn('size-6 text-semantic-icon-normal', use(TextClassContext), className)} {...props} />
  );
}

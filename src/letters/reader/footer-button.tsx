/*
 * Shows an icon above a small label as one button of full height. The remaining press props are
 * spread last, so a caller can replace the role, the hitSlop or the classes set here.
 */
import type { PressableProps } from 'react-native';

import { type Glyph, Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';

interface FooterButtonProps extends Omit<PressableProps, 'children'> {
  icon: Glyph;
  label: string;
}

const slop = { left: 24, right: 24 };

export function FooterButton({ icon, label, ...props }: FooterButtonProps) {
  return (
    <SlopPressable role="button" hitSlop={slop} className="h-full items-center justify-center" {...props}>
      <Icon as={icon} />
      <Text className="font-medium text-caption2">{label}</Text>
    </SlopPressable>
  );
}

/*
 * Draws a round icon button with a label below, in a selected or an unselected look. Root picks
 * the look, and both looks pass their colours and accessibility state to Common, which does the
 * drawing. Only the unselected look changes colour while pressed.
 */
import { Pressable, type PressableProps, View } from 'react-native';

import { usePress } from '@/design/button/press';
import { cn } from '@/design/cn';
import { type Glyph, Icon } from '@/design/icon';
import { Text } from '@/design/text/text';

/**
 * Children are left out because Common supplies its own, the icon and the label.
 */
interface LookProps extends Omit<PressableProps, 'children'> {
  icon: Glyph;
  label: string;
  iconClassName?: string;
}

interface CommonProps extends LookProps {
  labelClassName: string;
  containerClassName: string;
  className?: string;
}

/**
 * The remaining props, handlers and hitSlop among them, go to the Pressable.
 */
function Common({
  icon,
  label,
  labelClassName,
  containerClassName,
  iconClassName,
  className,
  ...props
}: CommonProps) {
  return (
    <Pressable role="button" className={cn('items-center gap-2', className)} {...props}>
      <View className={cn('size-14 items-center justify-center rounded-full', containerClassName)}>
        <Icon as={icon} className={iconClassName} />
      </View>
      <Text className={cn('font-medium text-label2', labelClassName)}>{label}</Text>
    </Pressable>
  );
}

/**
 * The icon class is taken out of the props and merged with the colour; left in, the spread at the
 * end would replace the merged class and lose the colour.
 */
function Selected({ iconClassName, ...props }: LookProps) {
  return (
    <Common
      {...{ 'aria-selected': true, 'aria-pressed': true }}
      containerClassName="bg-semantic-fill-interactive-secondary"
      iconClassName={cn('text-semantic-icon-primary', iconClassName)}
      labelClassName="text-semantic-text-primary"
      {...props}
    />
  );
}

/**
 * The three press handlers go through usePress, which also tells whether the button is held down.
 * What it returns is spread last, so its handlers are the ones that reach the Pressable.
 */
function Unselected({ iconClassName, onPress, onPressIn, onPressOut, ...props }: LookProps) {
  const { isPressed, pressProps } = usePress({ onPress, onPressIn, onPressOut });
  return (
    <Common
      {...{ 'aria-selected': false, 'aria-pressed': false }}
      containerClassName={
        isPressed ? 'bg-semantic-fill-interactive-tertiary-pressed' : 'bg-semantic-fill-interactive-tertiary'
      }
      iconClassName={cn('text-semantic-icon-assistive', iconClassName)}
      labelClassName="text-semantic-text-assistive"
      {...props}
      {...pressProps}
    />
  );
}

/**
 * The two looks are different components, so a change of selection mounts the button anew and any
 * pressed state is dropped.
 */
function Root({ isSelected = false, ...props }: LookProps & { isSelected?: boolean }) {
  return isSelected ? <Selected {...props} /> : <Unselected {...props} />;
}

export const BenefitReactionButton = { Root };

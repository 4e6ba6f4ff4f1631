/*
 * Draws a pill-shaped button with its icon and loading placeholder. Chip merges the size, variant
 * and state into class lists, one for the frame and one for the label. The label list travels
 * through TextClassContext, so ChipIcon can pick up the same colour inside a chip.
 */
import { type Ref, use } from 'react';
import { type PressableProps, View } from 'react-native';

import { usePress } from './button/press';
import { cn } from './cn';
import { Icon, type IconProps } from './icon';
import { SlopPressable } from './slop-pressable';
import { TextClassContext } from './text/text';

export { Text as ChipText } from './text/text';

type ChipSize = 'lg' | 'md' | 'sm';

/**
 * Outline padding is 1px less than solid because the border adds it back: 11 + 1 = 12, the same as
 * px-3. Both variants therefore keep the same width.
 */
const SIZES = {
  lg: {
    frame: 'h-8 gap-1.5',
    outline: 'px-[11px]',
    solid: 'px-3',
    label: 'text-label2',
    loading: 'w-[50px]',
  },
  md: { frame: 'h-7 gap-0.5', outline: 'px-[7px]', solid: 'px-2', label: 'text-label2', loading: 'w-[42px]' },
  sm: {
    frame: 'h-6 gap-0.5',
    outline: 'px-[7px]',
    solid: 'px-2',
    label: 'text-caption1',
    loading: 'w-[34px]',
  },
};

/**
 * The keys must match the padding keys in SIZES, which Chip looks up by variant.
 */
const VARIANTS = {
  outline: {
    frame: 'border border-semantic-line-strong',
    pressed: 'bg-semantic-fill-interactive-quaternary',
    disabled: 'border-semantic-line-normal',
    active: 'border-semantic-line-primary',
    pressedActive: 'bg-semantic-fill-interactive-quaternary',
    disabledLabel: 'text-semantic-text-disable',
    activeLabel: 'text-semantic-text-primary',
  },
  solid: {
    frame: 'bg-semantic-fill-interactive-quaternary',
    pressed: 'bg-semantic-fill-interactive-quaternary-pressed',
    disabled: 'bg-semantic-fill-interactive-quaternary-disable',
    active: 'bg-semantic-fill-interactive-selected',
    pressedActive: 'bg-semantic-fill-interactive-selected-pressed',
    disabledLabel: 'text-semantic-text-assistive',
    activeLabel: 'text-semantic-text-inverse',
  },
};

export interface ChipProps extends PressableProps {
  variant?: keyof typeof VARIANTS;
  size?: ChipSize;
  isDisabled?: boolean;
  isPressed?: boolean;
  isActive?: boolean;
  ref?: Ref<View>;
}

/**
 * In both lists later classes win, so the order ranks the states: active beats disabled, and
 * pressedActive must follow active to show at all.
 */
export function Chip({
  variant = 'outline',
  size = 'md',
  isDisabled = false,
  isPressed: isPressedProp,
  isActive,
  onPress,
  onPressIn,
  onPressOut,
  className,
  ...props
}: ChipProps) {
  // The press handlers are taken out of props and handed to usePress; its pressProps are spread
  // after props so that they take precedence.
  const { isPressed, pressProps } = usePress({
    isDisabled,
    isPressed: isPressedProp,
    onPress,
    onPressIn,
    onPressOut,
  });
  const look = VARIANTS[variant];
  return (
    <TextClassContext
      value={cn(
        'font-medium text-semantic-text-alternative',
        SIZES[size].label,
        isActive && 'font-semibold',
        isDisabled && look.disabledLabel,
        isActive && look.activeLabel,
      )}
    >
      <SlopPressable
        role="button"
        // Said in the phone's way and in the browser's, where a button is never "selected".
        {...{ 'aria-selected': isActive, 'aria-pressed': isActive }}
        {...props}
        {...pressProps}
        className={cn(
          'flex-row items-center justify-center rounded-full',
          look.frame,
          SIZES[size].frame,
          SIZES[size][variant],
          isPressed && look.pressed,
          isDisabled && look.disabled,
          isActive && look.active,
          isPressed && isActive && look.pressedActive,
          className,
        )}
      />
    </TextClassContext>
  );
}

/**
 * The context classes come first, so size-4 and the caller's className can override them.
 */
export function ChipIcon({ className, ...props }: IconProps) {
  return <Icon className={cn(use(TextClassContext), 'size-4', className)} {...props} />;
}

/**
 * Shares the height of a chip of the same size, but needs a set width because it has no content.
 */
export function ChipLoading({ size = 'md', className }: { size?: ChipSize; className?: string }) {
  return (
    <View
      className={cn(
        'rounded-full bg-semantic-fill-interactive-quaternary',
        SIZES[size].frame,
        SIZES[size].loading,
        className,
      )}
    />
  );
}

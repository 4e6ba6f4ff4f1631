/*
 * Builds a bordered button from a size table and a variant table. OutlineButton hands useButton a
 * function that turns the disabled and pressed state into classes for the frame, the label and the
 * icon, then spreads the result on SlopPressable. The variant's fill is added only while the
 * button looks pressed; at rest the border and the label carry the colour.
 */
import { cn } from '../cn';
import { SlopPressable } from '../slop-pressable';
import { type ButtonProps, useButton } from './button-parts';

export { Text as OutlineButtonText } from '../text/text';
export { ButtonIcon as OutlineButtonIcon } from './button-parts';

// One less padding than the solid button: with the border both are equally wide.
const SIZES = {
  xl: { frame: 'h-14 gap-1.5 rounded-xl px-[27px]', label: 'text-title3', icon: 'size-5' },
  lg: { frame: 'h-12 gap-1.5 rounded-xl px-[19px]', label: 'text-body1', icon: 'size-5' },
  md: { frame: 'h-10 gap-1 rounded-lg px-[11px]', label: 'text-body2', icon: 'size-5' },
  sm: { frame: 'h-8 gap-1 rounded px-[7px]', label: 'text-caption1', icon: 'size-4' },
};

const VARIANTS = {
  primary: {
    border: 'border-semantic-line-primary',
    pressedFill: 'bg-theme-brand-primary-95',
    label: 'text-semantic-text-primary',
  },
  tertiary: {
    border: 'border-semantic-line-strong',
    pressedFill: 'bg-theme-neutral-99',
    label: 'text-semantic-text-neutral',
  },
};

export type OutlineButtonProps = ButtonProps<keyof typeof VARIANTS, keyof typeof SIZES>;

export function OutlineButton({ variant = 'primary', size = 'md', ...props }: OutlineButtonProps) {
  const { border, pressedFill, label } = VARIANTS[variant];
  // Disabled swaps the border and label colours instead of laying a class over them, so the
  // variant's own are absent then. At md, 11px of padding and 1px of border make 12, the same as
  // the solid button's px-3.
  const button = useButton(props, size, ({ isDisabled, looksPressed }) => ({
    frame: cn(
      'flex-row items-center justify-center border',
      SIZES[size].frame,
      isDisabled ? 'border-semantic-line-normal' : border,
      looksPressed && pressedFill,
    ),
    label: cn('font-semibold', SIZES[size].label, isDisabled ? 'text-semantic-text-disable' : label),
    icon: SIZES[size].icon,
  }));
  return <SlopPressable {...button} />;
}

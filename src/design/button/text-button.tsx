/*
 * Builds a button that is only a label at rest, with neither fill nor border. TextButton gives
 * useButton a function from state to classes, as the other families do, but adds a spinner class
 * to the result. The icon is size-5 at both sizes, while the spinner is scaled with the size.
 */
import { cn } from '../cn';
import { SlopPressable } from '../slop-pressable';
import { type ButtonProps, useButton } from './button-parts';

export { Text as TextButtonText } from '../text/text';
export { ButtonIcon as TextButtonIcon } from './button-parts';

const SIZES = {
  sm: { frame: 'h-8', label: 'text-title3', spinner: 'scale-[0.85]' },
  xs: { frame: 'h-7', label: 'text-body1', spinner: 'scale-[0.8]' },
};

const VARIANTS = {
  primary: { pressedFill: 'bg-semantic-fill-primary-subtle', label: 'text-semantic-text-primary' },
  tertiary: { pressedFill: 'bg-theme-neutral-99', label: 'text-semantic-text-alternative' },
  danger: { pressedFill: 'bg-semantic-fill-danger-subtle', label: 'text-semantic-text-danger' },
};

export type TextButtonProps = ButtonProps<keyof typeof VARIANTS, keyof typeof SIZES>;

export function TextButton({ variant = 'primary', size = 'sm', ...props }: TextButtonProps) {
  const { pressedFill, label } = VARIANTS[variant];
  // The frame has no class for disabled: that state shows in the label colour, which replaces the
  // variant's own.
  const button = useButton(props, size, ({ isDisabled, looksPressed }) => ({
    frame: cn(
      'flex-row items-center justify-center gap-1.5 rounded px-1',
      SIZES[size].frame,
      looksPressed && pressedFill,
    ),
    label: cn('font-semibold', SIZES[size].label, isDisabled ? 'text-semantic-text-disable' : label),
    icon: 'size-5',
    spinner: SIZES[size].spinner,
  }));
  return <SlopPressable {...button} />;
}

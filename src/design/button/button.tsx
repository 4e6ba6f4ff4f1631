/*
 * Draws a pressable box whose look comes from two tables, one keyed by variant and one by size.
 * Each entry is split into frame classes, which go on the box, and text classes, which travel down
 * through TextClassContext, because a native view does not pass text styles on to its children.
 * The disabled prop is read here for the dimming but stays in props, so it reaches SlopPressable
 * as well.
 */
import type { PressableProps, View } from 'react-native';

import { cn } from '../cn';
import { SlopPressable } from '../slop-pressable';
import { TextClassContext } from '../text/text';

const VARIANTS = {
  default: { frame: 'bg-semantic-fill-primary', text: 'text-semantic-text-inverse' },
  destructive: { frame: 'bg-semantic-fill-danger', text: 'text-semantic-text-inverse' },
  outline: { frame: 'border border-semantic-line-strong', text: 'text-semantic-text-normal' },
  secondary: { frame: 'bg-semantic-fill-interactive-tertiary', text: 'text-semantic-text-normal' },
  ghost: { frame: '', text: 'text-semantic-text-normal' },
  link: { frame: '', text: 'text-semantic-text-primary underline' },
};

const SIZES = {
  default: { frame: 'h-12 px-5', text: 'text-body1' },
  sm: { frame: 'h-9 px-3', text: 'text-label2' },
  lg: { frame: 'h-14 px-8', text: 'text-title2' },
  icon: { frame: 'size-10', text: 'text-body1' },
};

interface ButtonProps extends PressableProps {
  variant?: keyof typeof VARIANTS;
  size?: keyof typeof SIZES;
  ref?: React.Ref<View>;
}

/** A plain button for places that none of the button families suits. */
export function Button({ variant = 'default', size = 'default', className, ...props }: ButtonProps) {
  const text = cn(VARIANTS[variant].text, SIZES[size].text);
  // The caller's className comes last in the list, after the table classes. The props are spread
  // after role, so a role given by the caller replaces this one.
  return (
    <TextClassContext value={text}>
      <SlopPressable
        role="button"
        className={cn(
          'items-center justify-center rounded-md',
          VARIANTS[variant].frame,
          SIZES[size].frame,
          props.disabled && 'opacity-50',
          className,
        )}
        {...props}
      />
    </TextClassContext>
  );
}
Button.displayName = 'Button';

/*
 * Builds the filled button in two forms that differ only in the pressable beneath: SlopPressable
 * for ordinary places and GesturePressable for gesture events. Both pass their props through
 * useSolidButton, which picks the size and variant entries and lets useButton turn them into
 * finished props. A change to the look therefore belongs in the tables or in that hook, and
 * reaches both forms at once.
 */
import { cn } from '../cn';
import { GesturePressable, type GesturePressEvent, type GesturePressableProps } from '../gesture-pressable';
import { SlopPressable } from '../slop-pressable';
import { type ButtonOwnProps, type ButtonProps, useButton } from './button-parts';

export { Text as SolidButtonText } from '../text/text';
export { ButtonIcon as SolidButtonIcon } from './button-parts';

/**
 * The number form of h-14 in the xl entry below: 14 steps of 4 make 56. Nothing links the two, so
 * they must be changed together.
 */
export const BUTTON_XL_HEIGHT = 56;
/**
 * Likewise h-8 of the sm entry: 8 steps of 4 make 32.
 */
export const BUTTON_SM_HEIGHT = 32;

const SIZES = {
  xl: { frame: 'h-14 gap-1.5 rounded-xl px-7', label: 'text-title3', icon: 'size-5' },
  lg: { frame: 'h-12 gap-1.5 rounded-xl px-5', label: 'text-body1', icon: 'size-5' },
  md: { frame: 'h-10 gap-1 rounded-lg px-3', label: 'text-body2', icon: 'size-5' },
  sm: { frame: 'h-8 gap-1 rounded px-2', label: 'text-caption1', icon: 'size-4' },
};

/**
 * For variants whose label keeps one colour in every state. The three keys are still spelled out
 * because the hook reads each of them from every variant.
 */
const INVERSE = {
  label: 'text-semantic-text-inverse',
  pressedLabel: 'text-semantic-text-inverse',
  disabledLabel: 'text-semantic-text-inverse',
};

/**
 * Every entry needs the same six keys, one fill and one label for each of rest, pressed and
 * disabled, since the hook reads them without a fallback.
 */
const VARIANTS = {
  primary: {
    fill: 'bg-semantic-fill-interactive-primary',
    pressedFill: 'bg-semantic-fill-interactive-primary-pressed',
    disabledFill: 'bg-semantic-fill-interactive-primary-disable',
    ...INVERSE,
  },
  secondary: {
    fill: 'bg-semantic-fill-interactive-secondary',
    pressedFill: 'bg-semantic-fill-interactive-secondary-pressed',
    disabledFill: 'bg-semantic-fill-interactive-secondary-disable',
    label: 'text-semantic-text-primary',
    pressedLabel: 'text-semantic-text-primary-strong',
    disabledLabel: 'text-semantic-text-inverse',
  },
  tertiary: {
    fill: 'bg-semantic-fill-interactive-tertiary',
    pressedFill: 'bg-semantic-fill-interactive-tertiary-pressed',
    disabledFill: 'bg-semantic-fill-interactive-tertiary-disable',
    label: 'text-semantic-text-neutral',
    pressedLabel: 'text-semantic-text-neutral',
    disabledLabel: 'text-semantic-text-assistive',
  },
  danger: {
    fill: 'bg-semantic-fill-interactive-danger',
    pressedFill: 'bg-semantic-fill-interactive-danger-pressed',
    disabledFill: 'bg-semantic-fill-interactive-danger-disable',
    ...INVERSE,
  },
};

type Variant = keyof typeof VARIANTS;
type Size = keyof typeof SIZES;

export type SolidButtonProps = ButtonProps<Variant, Size>;

/**
 * Omit takes out the pressable's own version of the shared props, so that handlers such as onPress
 * have the one type built on GesturePressEvent and not an intersection of two.
 */
type SolidButtonGestureProps = ButtonOwnProps<GesturePressEvent> &
  Omit<GesturePressableProps, keyof ButtonOwnProps<GesturePressEvent>> & { variant?: Variant; size?: Size };

/**
 * Generic over the event so that one hook serves both pressables. Variant and size are taken out
 * here and do not travel on with the rest of the props.
 */
function useSolidButton<Event, Rest extends object>({
  variant = 'primary',
  size = 'md',
  ...props
}: ButtonOwnProps<Event> & Rest & { variant?: Variant; size?: Size }) {
  // Passed as a function because the state it depends on is worked out inside useButton. The order
  // of the classes is their precedence: rest, then pressed, then disabled. A secondary button that
  // is both pressed and disabled thus ends with the disabled fill and the inverse label.
  return useButton(props, size, ({ isDisabled, looksPressed }) => {
    const colors = VARIANTS[variant];
    const { frame, label, icon } = SIZES[size];
    return {
      frame: cn(
        'flex-row items-center justify-center',
        frame,
        colors.fill,
        looksPressed && colors.pressedFill,
        isDisabled && colors.disabledFill,
      ),
      label: cn(
        'font-semibold',
        label,
        colors.label,
        looksPressed && colors.pressedLabel,
        isDisabled && colors.disabledLabel,
      ),
      icon,
    };
  });
}

export function SolidButton(props: SolidButtonProps) {
  return <SlopPressable {...useSolidButton(props)} />;
}

/** For places inside the native sheet. */
export function SolidButtonGesture(props: SolidButtonGestureProps) {
  return <GesturePressable {...useSolidButton(props)} />;
}

/*
 * Holds what the button families share. A family passes its props, a size and a `lookOf` function
 * to `useButton`, and spreads the result onto its pressable. `usePress` settles the press state,
 * `lookOf` turns that into classes, and the content is wrapped in contexts for size, label and
 * icon classes. `ButtonLoading` and `ButtonIcon` read from those contexts, so they take no size or
 * colour of their own.
 */
import { createContext, type ReactNode, use } from 'react';
import {
  type ActivityIndicatorProps,
  type GestureResponderEvent,
  type PressableProps,
  View,
} from 'react-native';

import { cn } from '../cn';
import { Icon, IconClassContext, type IconProps } from '../icon';
import { Spinner } from '../spinner';
import { TextClassContext } from '../text/text';
import { usePress } from './press';

export type ButtonSize = 'xl' | 'lg' | 'md' | 'sm' | 'xs';

/**
 * Null by default, so that `useButtonContext` can tell a missing provider from a real value and
 * throw.
 */
export const ButtonContext = createContext<{ size: ButtonSize } | null>(null);

export function useButtonContext() {
  const context = use(ButtonContext);
  if (!context) throw new Error('Missing ButtonContextProvider');
  return context;
}

export interface ButtonOwnProps<Event> {
  isDisabled?: boolean;
  isLoading?: boolean | undefined;
  isPressed?: boolean | undefined;
  className?: string | undefined;
  pressedClassName?: string | undefined;
  onPress?: ((event: Event) => void) | null | undefined;
  onPressIn?: ((event: Event) => void) | null | undefined;
  onPressOut?: ((event: Event) => void) | null | undefined;
  children?: ReactNode;
}

/**
 * The shared names are taken out of `PressableProps` first, so the types above replace React
 * Native's instead of being combined with them. Children, for one, can then be nodes but not a
 * function of the press state.
 */
export type ButtonProps<Variant, Size> = ButtonOwnProps<GestureResponderEvent> &
  Omit<PressableProps, keyof ButtonOwnProps<GestureResponderEvent>> & {
    variant?: Variant;
    size?: Size;
    ref?: React.Ref<View>;
  };

/**
 * `xs` adds no scale class, so the spinner keeps its own size there.
 */
const SPINNER_SCALES: Record<ButtonSize, string | undefined> = {
  xl: 'scale-[0.85]',
  lg: 'scale-[0.8]',
  md: 'scale-[0.75]',
  sm: 'scale-[0.6]',
  xs: undefined,
};

/**
 * Works only inside a button, as it needs the size from the context. It takes on the label's
 * classes, then the scale for the size, then `className`, through which a family's own `spinner`
 * scale arrives.
 */
export function ButtonLoading({ className, ...props }: ActivityIndicatorProps) {
  const { size } = useButtonContext();
  return <Spinner className={cn(use(TextClassContext), SPINNER_SCALES[size], className)} {...props} />;
}

export function ButtonIcon({ className, ...props }: IconProps) {
  return <Icon className={cn(use(TextClassContext), className)} {...props} />;
}

interface ButtonState {
  isDisabled: boolean;
  /** Held down, or busy with what the press began. */
  looksPressed: boolean;
}

interface ButtonLook {
  frame: string;
  label: string;
  icon: string;
  /** Where the family scales its spinner otherwise than by `SPINNER_SCALES`. */
  spinner?: string;
}

/** What every button hands to its pressable: press rules, classes, and the content with its contexts. */
export function useButton<Event, Rest extends object>(
  {
    isDisabled = false,
    isLoading = false,
    isPressed,
    className,
    pressedClassName,
    onPress,
    onPressIn,
    onPressOut,
    children,
    ...rest
  }: ButtonOwnProps<Event> & Rest,
  size: ButtonSize,
  lookOf: (state: ButtonState) => ButtonLook,
) {
  // Loading counts as pressed for the look, so the button keeps its pressed classes from the tap
  // until the work ends. That also applies `pressedClassName`, which comes last in the frame.
  const press = usePress({ isPressed, isDisabled, isLoading, onPress, onPressIn, onPressOut });
  const looksPressed = press.isPressed || isLoading;
  const look = lookOf({ isDisabled, looksPressed });
  const frame = cn(look.frame, className, looksPressed && pressedClassName);

  // The order matters: `rest` may replace the role, but not the press props, classes or content,
  // which follow it. While loading, the children stay in place unseen with the spinner laid over
  // them. They then sit one view deeper, where the frame's gap no longer reaches them, so its
  // first gap class is copied: "h-10 gap-2 px-4" yields "gap-2", and a frame without one adds
  // nothing.
  return {
    role: 'button' as const,
    ...rest,
    ...press.pressProps,
    className: frame,
    children: (
      <ButtonContext value={{ size }}>
        <TextClassContext value={look.label}>
          <IconClassContext value={look.icon}>
            {isLoading ? (
              <>
                {/* Still gives the button its width, and its name for screen readers. */}
                <View className={cn('shrink flex-row items-center opacity-0', /\bgap-\S+/.exec(frame)?.[0])}>
                  {children}
                </View>
                <View className="absolute inset-0 items-center justify-center">
                  <ButtonLoading className={look.spinner} />
                </View>
              </>
            ) : (
              children
            )}
          </IconClassContext>
        </TextClassContext>
      </ButtonContext>
    ),
  };
}

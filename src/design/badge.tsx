/*
 * Builds three kinds of round badge from tables of class names. The exported variant functions
 * turn a variant and state into classes, and the components use the same functions, so other
 * elements can take on the same look. `Badge` and `PushBadge` pass their text classes down through
 * `TextClassContext`, while `NewBadge` puts them on its own text.
 */
import { View, type ViewProps } from 'react-native';

import { cn } from './cn';
import { Text, TextClassContext, type TextProps } from './text/text';

type BadgeVariant = 'outline' | 'solid';
type BadgeState = 'default' | 'accent' | 'important';

/**
 * Looked up as variant, then state, with no fallback, so a new variant needs an entry for each
 * state. The outline kind colours its border, the solid kind its background.
 */
const BADGES = {
  outline: {
    default: { frame: 'border-semantic-line-strong', text: 'text-semantic-text-alternative' },
    accent: { frame: 'border-semantic-line-primary', text: 'text-semantic-text-primary' },
    important: { frame: 'border-semantic-line-danger', text: 'text-semantic-text-danger' },
  },
  solid: {
    default: { frame: 'bg-semantic-fill-interactive-quaternary', text: 'text-semantic-text-alternative' },
    accent: { frame: 'bg-semantic-fill-primary-subtle', text: 'text-semantic-text-primary' },
    important: { frame: 'bg-semantic-fill-danger', text: 'text-semantic-text-inverse' },
  },
};

interface BadgeLook {
  variant?: BadgeVariant | undefined;
  state?: BadgeState | undefined;
}

/**
 * The outline kind has less padding to make up for its border: 5px and a 1px border equal the 6px
 * of `px-1.5` at a 16px rem, so both kinds take the same width.
 */
export const badgeVariants = ({ variant = 'outline', state = 'default' }: BadgeLook = {}) =>
  cn(
    'h-[18px] flex-row items-center justify-center rounded-full',
    variant === 'outline' ? 'border px-[5px]' : 'px-1.5',
    BADGES[variant][state].frame,
  );

export const badgeTextVariants = ({ variant = 'outline', state = 'default' }: BadgeLook = {}) =>
  cn('font-semibold', BADGES[variant][state].text);

/**
 * `variant` and `state` may stay undefined here, since the two class functions fill in the same
 * defaults. The caller's classes are passed last.
 */
export function Badge({ variant, state, className, ...props }: ViewProps & BadgeLook) {
  return (
    <TextClassContext value={badgeTextVariants({ variant, state })}>
      <View className={cn(badgeVariants({ variant, state }), className)} {...props} />
    </TextClassContext>
  );
}

export function BadgeText({ className, ...props }: TextProps) {
  return <Text className={cn('font-semibold text-caption1', className)} {...props} />;
}

type PushBadgeVariant = 'number' | 'new' | 'dot';
type PushBadgeState = 'important' | 'brand';

/**
 * The number shape has a minimum width and side padding, so it starts round and stretches with
 * longer text; the other two are fixed circles.
 */
const PUSH_SHAPES = { number: 'h-5 min-w-5 px-1.5', new: 'size-5', dot: 'size-1' };
const PUSH_FILLS = { important: 'bg-semantic-fill-danger', brand: 'bg-semantic-fill-primary' };

interface PushBadgeLook {
  variant?: PushBadgeVariant | undefined;
  state?: PushBadgeState | undefined;
}

export const pushBadgeVariants = ({ variant = 'number', state = 'important' }: PushBadgeLook = {}) =>
  cn('items-center justify-center rounded-full', PUSH_SHAPES[variant], PUSH_FILLS[state]);

/**
 * Children appear only in the number variant; `new` draws its own letter and `dot` stays empty,
 * whatever is passed. A number has to come inside a text element such as `PushBadgeText`, as React
 * Native takes no bare string in a `View`. `variant` gets its default here too because the markup
 * tests it.
 */
export function PushBadge({
  variant = 'number',
  state,
  className,
  children,
  ...props
}: ViewProps & PushBadgeLook) {
  return (
    <TextClassContext value="text-semantic-text-inverse">
      <View className={cn(pushBadgeVariants({ variant, state }), className)} {...props}>
        {variant === 'number' && children}
        {variant === 'new' && <PushBadgeText>N</PushBadgeText>}
      </View>
    </TextClassContext>
  );
}

export function PushBadgeText({ className, ...props }: TextProps) {
  return <Text className={cn('font-semibold text-caption2', className)} {...props} />;
}

/**
 * Sets no size, unlike `pushBadgeVariants`, so whoever uses these classes has to give the circle
 * its width and height.
 */
export const newBadgeVariants = ({ state = 'important' }: { state?: PushBadgeState | undefined } = {}) =>
  cn('items-center justify-center rounded-full', PUSH_FILLS[state]);

interface NewBadgeProps {
  /** Width and height of the circle. */
  size: number;
  state?: PushBadgeState;
  containerClassName?: string;
  textClassName?: string;
}

/**
 * The size is a number known only at run time, so it goes into an inline style instead of a class.
 * The letter does not scale with it: a matching text size has to come through `textClassName`.
 */
export function NewBadge({ state, size, containerClassName, textClassName }: NewBadgeProps) {
  return (
    <View
      className={cn(newBadgeVariants({ state }), containerClassName)}
      style={{ width: size, height: size }}
    >
      <Text className={cn('text-semantic-text-inverse', textClassName)}>N</Text>
    </View>
  );
}

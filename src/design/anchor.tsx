import { cloneElement, isValidElement, type ReactElement, type Ref, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type PressableProps,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';

import { SlopPressable } from './slop-pressable';

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Placement {
  side?: 'top' | 'bottom' | 'right' | undefined;
  align?: 'start' | 'center' | 'end' | undefined;
  sideOffset?: number | undefined;
  /** Moves the content along the anchor's side. */
  alignOffset?: number | undefined;
  /** Distance that the content keeps from the edges of the window. */
  insets?: { top?: number; right?: number; bottom?: number; left?: number } | undefined;
}

/** Where content of this size stands beside its anchor, pushed inwards where the window would cut it. */
export function placeBeside(
  anchor: Rectangle,
  content: { width: number; height: number },
  window: { width: number; height: number },
  { side = 'bottom', align = 'start', sideOffset = 0, alignOffset = 0, insets = {} }: Placement,
) {
  const { top = 0, right = 0, bottom = 0, left = 0 } = insets;
  const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

  const along = (slack: number) => ({ start: 0, center: slack / 2, end: slack })[align] + alignOffset;
  const besideX = anchor.x + along(anchor.width - content.width);
  const besideY = anchor.y + along(anchor.height - content.height);
  const { x, y } = {
    top: { x: besideX, y: anchor.y - sideOffset - content.height },
    bottom: { x: besideX, y: anchor.y + anchor.height + sideOffset },
    right: { x: anchor.x + anchor.width + sideOffset, y: besideY },
  }[side];
  return {
    left: clamp(x, left, window.width - right - content.width),
    top: clamp(y, top, window.height - bottom - content.height),
  };
}

export type AnchorTriggerProps = PressableProps & {
  /** The only child is the pressable itself. */
  asChild?: boolean;
  className?: string;
};

/** A pressable that tells where it stands when it is pressed. */
export function AnchorTrigger({
  asChild = false,
  onMeasure,
  onPress,
  children,
  ...props
}: AnchorTriggerProps & { onMeasure: (anchor: Rectangle) => void }) {
  const ref = useRef<View>(null);
  const child = asChild && isValidElement(children) ? (children as ReactElement<PressableProps>) : null;

  const press = (event: GestureResponderEvent) => {
    ref.current?.measure((_x, _y, width, height, x, y) => onMeasure({ x, y, width, height }));
    child?.props.onPress?.(event);
    onPress?.(event);
  };
  const triggerProps: PressableProps & { ref: Ref<View> } = { role: 'button', ...props, ref, onPress: press };
  return child ? (
    // eslint-disable-next-line react-hooks/refs -- handed on, not read
    cloneElement(child, triggerProps)
  ) : (
    <SlopPressable {...triggerProps}>{children}</SlopPressable>
  );
}

/** Stands beside its anchor as soon as its own size is known. */
export function AnchoredView({
  anchor,
  side,
  align,
  sideOffset,
  alignOffset,
  insets,
  style,
  onLayout,
  ...props
}: ViewProps & Placement & { anchor: Rectangle | null; className?: string }) {
  const window = useWindowDimensions();
  const [size, setSize] = useState<{ width: number; height: number } | null>(null);
  const place =
    anchor && size
      ? placeBeside(anchor, size, window, { side, align, sideOffset, alignOffset, insets })
      : { left: 0, top: 0, opacity: 0 };
  // To the right there is only what is left of the window: the content wraps instead of covering its anchor.
  const maxWidth =
    anchor && side === 'right'
      ? window.width - anchor.x - anchor.width - (sideOffset ?? 0) - (insets?.right ?? 0)
      : undefined;
  const measure = (event: LayoutChangeEvent) => {
    setSize(event.nativeEvent.layout);
    onLayout?.(event);
  };
  return <View onLayout={measure} style={[{ position: 'absolute', maxWidth }, place, style]} {...props} />;
}

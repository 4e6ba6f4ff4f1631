/*
 * Shares the state of one tooltip between the parts that a screen puts together. Root holds
 * whether it is open and where its trigger stands, and hands both down by context, without which
 * the other parts throw. Trigger measures itself and toggles; Portal draws what it holds through a
 * host; Overlay closes; Content sets a caret and a bubble against the same rectangle.
 */
import { Portal as HostPortal } from '@rn-primitives/portal';
import { createContext, type ReactNode, use, useId, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  View,
  type ViewProps,
} from 'react-native';

import {
  AnchoredView,
  AnchorTrigger,
  type AnchorTriggerProps,
  type Placement,
  type Rectangle,
} from './anchor';
import { Caret } from './caret';
import { ModalScope } from './modal/modal-scope';

interface Tooltip {
  side: 'top' | 'bottom' | 'right';
  arrow: { width: number; height: number; color: string };
  isOpen: boolean;
  onOpenChange: (open: boolean) => void;
  /**
   * Null until the trigger has been measured; closing doesn't set it back.
   */
  triggerPosition: Rectangle | null;
  setTriggerPosition: (position: Rectangle) => void;
}

const CARET_DIRECTIONS = { top: 'down', bottom: 'up', right: 'left' } as const;

const TooltipContext = createContext<Tooltip | null>(null);

function useTooltip() {
  const tooltip = use(TooltipContext);
  if (!tooltip)
    throw new Error('Tooltip compound components cannot be rendered outside the Tooltip component');
  return tooltip;
}

interface RootProps extends ViewProps, Pick<Tooltip, 'side' | 'arrow'> {
  open?: boolean;
  onOpenChange?: (open: boolean) => void;
}

export function Root({ side, arrow, open, onOpenChange, ...props }: RootProps) {
  const [ownOpen, setOwnOpen] = useState(false);
  const [triggerPosition, setTriggerPosition] = useState<Rectangle | null>(null);
  // Keeps its own state even where `open` is given, which wins by `??`: with `open={false}` a
  // press reports true, yet the tooltip stays closed until the caller changes the prop.
  const change = (next: boolean) => {
    setOwnOpen(next);
    onOpenChange?.(next);
  };
  const tooltip: Tooltip = {
    side,
    arrow,
    isOpen: open ?? ownOpen,
    onOpenChange: change,
    triggerPosition,
    setTriggerPosition,
  };
  return (
    <TooltipContext value={tooltip}>
      <View {...props} />
    </TooltipContext>
  );
}

export function Trigger({ disabled = false, onPress, ...props }: AnchorTriggerProps) {
  const { isOpen, onOpenChange, setTriggerPosition } = useTooltip();
  const press = (event: GestureResponderEvent) => {
    onOpenChange(!isOpen);
    onPress?.(event);
  };
  return (
    <AnchorTrigger
      aria-expanded={isOpen}
      disabled={disabled}
      onMeasure={setTriggerPosition}
      onPress={press}
      {...props}
    />
  );
}

export function Portal({ hostName, children }: { hostName?: string; children: ReactNode }) {
  const tooltip = useTooltip();
  const name = useId();
  // A tooltip that is open from the start shows nothing until its trigger is measured.
  if (!tooltip.isOpen || !tooltip.triggerPosition) return null;
  // The host draws the children elsewhere in the tree, out of reach of Root's provider, so the
  // same value is provided again inside.
  return (
    <HostPortal name={name} {...(hostName !== undefined && { hostName })}>
      <TooltipContext key={name} value={tooltip}>
        <ModalScope onClose={() => tooltip.onOpenChange(false)} className="absolute inset-0">
          {children}
        </ModalScope>
      </TooltipContext>
    </HostPortal>
  );
}

/** Covers the screen; a press anywhere closes the tooltip. */
export function Overlay({ onPress, ...props }: PressableProps) {
  const { onOpenChange } = useTooltip();
  const press = (event: GestureResponderEvent) => {
    onOpenChange(false);
    onPress?.(event);
  };
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={press} className="absolute inset-0" {...props} />
  );
}

export function Content(
  props: ViewProps & Pick<Placement, 'align' | 'alignOffset' | 'insets'> & { className?: string },
) {
  const { side, arrow, triggerPosition } = useTooltip();
  // The bubble leaves room for the caret: with an arrow of 12 by 6 it stands 6 off at `top` and 12
  // off at `right`. A caller's `align` moves the bubble alone, as the caret keeps its own.
  return (
    <>
      <AnchoredView anchor={triggerPosition} side={side} align="center">
        <Caret {...arrow} direction={CARET_DIRECTIONS[side]} />
      </AnchoredView>
      <AnchoredView
        role="tooltip"
        anchor={triggerPosition}
        side={side}
        align="center"
        sideOffset={side === 'right' ? arrow.width : arrow.height}
        onStartShouldSetResponder={() => false}
        {...props}
      />
    </>
  );
}

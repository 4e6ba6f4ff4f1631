/*
 * Opens a menu beside its trigger. The trigger reports its measured rectangle and its press to
 * `DropdownMenu`, which keeps both in a context; the content reads them, draws itself in a portal
 * and is placed by that rectangle. A chosen item, a press on the overlay and a request from
 * `ModalScope` all close it through the same `onOpenChange`.
 */
import { Portal } from '@rn-primitives/portal';
import { createContext, type ReactNode, use, useId, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  AnchoredView,
  AnchorTrigger,
  type AnchorTriggerProps,
  type Placement,
  type Rectangle,
} from './anchor';
import { Animated } from './animated';
import { cn } from './cn';
import { ModalScope } from './modal/modal-scope';
import { Text, TextClassContext, type TextProps } from './text/text';

interface Menu {
  isOpen: boolean;
  onOpenChange: (open: boolean) => void;
  /**
   * Null until the trigger has been measured.
   */
  anchor: Rectangle | null;
  setAnchor: (anchor: Rectangle) => void;
}

const MenuContext = createContext<Menu | null>(null);

function useMenu() {
  const menu = use(MenuContext);
  if (!menu) throw new Error('Menu parts stand inside a DropdownMenu');
  return menu;
}

interface DropdownMenuProps {
  /**
   * Only told of changes: the menu keeps its own state and the caller can't refuse them.
   */
  onOpenChange?: (open: boolean) => void;
  children: ReactNode;
}

export function DropdownMenu({ onOpenChange, children }: DropdownMenuProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Kept here rather than in the content, because the trigger writes it and the content is
  // unmounted while closed.
  const [anchor, setAnchor] = useState<Rectangle | null>(null);
  const change = (open: boolean) => {
    setIsOpen(open);
    onOpenChange?.(open);
  };
  return <MenuContext value={{ isOpen, onOpenChange: change, anchor, setAnchor }}>{children}</MenuContext>;
}

export function DropdownMenuTrigger({ onPress, ...props }: AnchorTriggerProps) {
  const { isOpen, onOpenChange, setAnchor } = useMenu();
  const press = (event: GestureResponderEvent) => {
    // Opens and never toggles: closing is left to the overlay, the items and `ModalScope`.
    onOpenChange(true);
    onPress?.(event);
  };
  return <AnchorTrigger aria-expanded={isOpen} onMeasure={setAnchor} onPress={press} {...props} />;
}

interface DropdownMenuContentProps extends ViewProps, Placement {
  className?: string;
  /**
   * For the full-size layer behind the menu, which is transparent unless it is styled here.
   */
  overlayClassName?: string;
  overlayStyle?: StyleProp<ViewStyle>;
  portalHost?: string;
}

export function DropdownMenuContent({
  className,
  style,
  overlayClassName,
  overlayStyle,
  portalHost,
  ...props
}: DropdownMenuContentProps) {
  // Read before the portal and provided again inside it, so that the items can reach
  // `onOpenChange` from there.
  const menu = useMenu();
  const name = useId();
  const insets = useSafeAreaInsets();
  // Stands after all the hooks, whose number and order must be the same whether the menu is open
  // or not.
  if (!menu.isOpen) return null;

  // The overlay comes before the menu, which therefore lies over it. The animated wrapper takes no
  // touches itself, so a press beside the menu still falls through to the overlay and closes it.
  const close = () => menu.onOpenChange(false);
  return (
    <Portal name={name} {...(portalHost !== undefined && { hostName: portalHost })}>
      <MenuContext key={name} value={menu}>
        <ModalScope role="menu" onClose={close} className="absolute inset-0">
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={close}
            className={cn('absolute inset-0', overlayClassName)}
            style={overlayStyle}
          />
          <Animated.View entering={FadeIn} exiting={FadeOut} pointerEvents="box-none">
            <AnchoredView
              anchor={menu.anchor}
              insets={insets}
              className={cn('rounded-md bg-semantic-static-white px-2 py-1', className)}
              style={[
                { boxShadow: '0px 2px 6px 0px rgba(0, 0, 0, 0.04), 0px 0px 24px 0px rgba(0, 0, 0, 0.06)' },
                style,
              ]}
              {...props}
            />
          </Animated.View>
        </ModalScope>
      </MenuContext>
    </Portal>
  );
}

/**
 * Children can't be a function here, as `Pressable` would allow: the item uses that form itself to
 * learn of the press and make its text semibold.
 */
type DropdownMenuItemProps = Omit<PressableProps, 'children'> & {
  className?: string;
  selected?: boolean;
  children?: ReactNode;
};

export function DropdownMenuItem({
  className,
  selected = false,
  onPress,
  children,
  ...props
}: DropdownMenuItemProps) {
  const { onOpenChange } = useMenu();
  const press = (event: GestureResponderEvent) => {
    // The menu is told to close before the caller's handler runs, so a handler that opens
    // something else comes after it.
    onOpenChange(false);
    onPress?.(event);
  };
  return (
    <Pressable
      role="menuitem"
      // Said in the phone's way and in the browser's, where a menu item is never "selected".
      {...{ 'aria-selected': selected, 'aria-current': selected }}
      onPress={press}
      className={cn('rounded px-2 py-[11px] active:bg-semantic-fill-interactive-quaternary', className)}
      {...props}
    >
      {({ pressed }) => (
        <TextClassContext value={pressed || selected ? 'font-semibold' : ''}>{children}</TextClassContext>
      )}
    </Pressable>
  );
}

/**
 * A long label is cut to one line. The weight isn't set here but comes from the item through
 * `TextClassContext`.
 */
export function DropdownMenuItemText({ className, ...props }: TextProps) {
  return (
    <Text numberOfLines={1} className={cn('text-label2 text-semantic-text-neutral', className)} {...props} />
  );
}

/*
 * Shares an open state between a trigger, the content and the close button through a context.
 * `Dialog` takes the state from its owner or keeps it itself, and every part asks for a change
 * through the same `onOpenChange`. The content is drawn in a portal, where the context has to be
 * provided a second time, and its card closes on a press beside it or when `ModalScope` asks for
 * it.
 */
import { Portal } from '@rn-primitives/portal';
import { type ComponentProps, createContext, type ReactNode, type Ref, use, useId, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  ScrollView,
  View,
  type ViewProps,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { cn } from './cn';
import { FadeIn } from './fade-in';
import { ModalScope } from './modal/modal-scope';
import { BottomSheetAndDialogBody, BottomSheetAndDialogHeaderCloseButton } from './sheet/parts';

export {
  BOTTOM_SHEET_AND_DIALOG_CENTER_HEADER_HEIGHT as DIALOG_CENTER_HEADER_HEIGHT,
  BOTTOM_SHEET_AND_DIALOG_FOOTER_VERTICAL_PADDING as DIALOG_FOOTER_VERTICAL_PADDING,
  BOTTOM_SHEET_AND_DIALOG_LEFT_HEADER_HEIGHT as DIALOG_LEFT_HEADER_HEIGHT,
  BottomSheetAndDialogBodyText as DialogBodyText,
  BottomSheetAndDialogFooter as DialogFooter,
  BottomSheetAndDialogHeader as DialogHeader,
  BottomSheetAndDialogHeaderText as DialogHeaderText,
} from './sheet/parts';

/**
 * Null by default, so that a part outside a `Dialog` fails with a clear error instead of doing
 * nothing.
 */
const DialogContext = createContext<{ isOpen: boolean; onOpenChange: (open: boolean) => void } | null>(null);

function useDialog() {
  const context = use(DialogContext);
  if (!context) throw new Error('Dialog parts stand inside a Dialog');
  return context;
}

export interface DialogProps {
  /** With it the owner decides; without `onOpenChange` beside it the user cannot close the dialog. */
  open?: boolean;
  onOpenChange?: (open: boolean) => void;
  children: ReactNode;
}

export function Dialog({ open, onOpenChange, children }: DialogProps) {
  const [ownOpen, setOwnOpen] = useState(false);
  const change = (next: boolean) => {
    // With an owner the own state is left alone: the dialog changes only once the owner passes a
    // new `open`. Given `open` as true and no handler, a request to close therefore has no effect.
    if (open === undefined) setOwnOpen(next);
    onOpenChange?.(next);
  };
  // An `open` of false counts as given; only a missing one falls back to the own state.
  return <DialogContext value={{ isOpen: open ?? ownOpen, onOpenChange: change }}>{children}</DialogContext>;
}

type DialogTriggerProps = PressableProps & { className?: string; ref?: Ref<View> };

export function DialogTrigger({ onPress, ...props }: DialogTriggerProps) {
  const { isOpen, onOpenChange } = useDialog();
  const press = (event: GestureResponderEvent) => {
    // The state is asked to change before the caller's handler runs, and the handler can't prevent
    // it.
    onOpenChange(true);
    onPress?.(event);
  };
  return <Pressable role="button" aria-expanded={isOpen} onPress={press} {...props} />;
}

interface DialogContentProps extends ViewProps {
  className?: string;
  /** The portal host to draw into; none means the topmost layer of the app. */
  portalHost?: string;
  ref?: Ref<View>;
}

/** Its children stand in the portal: they don't see the contexts of the screen that opens them. */
export function DialogContent({ portalHost, ...props }: DialogContentProps) {
  // Read on this side of the portal, where the context of the surrounding `Dialog` can still be
  // reached.
  const dialog = useDialog();
  // Names the portal, so that several open dialogs in one host don't replace one another.
  const name = useId();
  // Closing unmounts the content, so state inside it is lost and starts fresh at the next opening.
  if (!dialog.isOpen) return null;
  return (
    <Portal name={name} {...(portalHost !== undefined && { hostName: portalHost })}>
      <DialogContext key={name} value={dialog}>
        <DialogCard {...props} />
      </DialogContext>
    </Portal>
  );
}

/**
 * The pressable backdrop is a sibling before the card, not its parent: the card lies over it, and
 * a press on the card doesn't bubble into `close`. It is kept out of the tab order and isn't
 * offered to screen readers as an element.
 */
function DialogCard({ className, ...props }: Omit<DialogContentProps, 'portalHost'>) {
  const { onOpenChange } = useDialog();
  const close = () => onOpenChange(false);
  // The larger inset is used above and below, with at least 16, so the card stays centred: insets
  // of 47 and 34 give 47 on both sides.
  const insets = useSafeAreaInsets();

  return (
    <ModalScope onClose={close} className="absolute inset-0">
      <FadeIn duration={150} style={{ flex: 1 }}>
        <View
          className="flex-1 items-center justify-center px-4"
          style={{ paddingVertical: Math.max(16, insets.top, insets.bottom) }}
        >
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={close}
            className="absolute inset-0 bg-semantic-background-dimmer"
          />
          <View
            className={cn(
              'max-h-full w-full overflow-hidden rounded-2xl bg-semantic-background-normal',
              className,
            )}
            {...props}
          />
        </View>
      </FadeIn>
    </ModalScope>
  );
}

/** Scrolls where the dialog would be taller than the screen: title and buttons stay in view. */
export function DialogBody(props: ComponentProps<typeof BottomSheetAndDialogBody>) {
  // Without growing, the scroll view is only as tall as a short body. A tap that a child handles
  // works at once while the keyboard is open, instead of only closing it.
  return (
    <ScrollView className="grow-0" keyboardShouldPersistTaps="handled">
      <BottomSheetAndDialogBody {...props} />
    </ScrollView>
  );
}

export function DialogHeaderCloseButton({
  onPress,
  ...props
}: ComponentProps<typeof BottomSheetAndDialogHeaderCloseButton>) {
  const { onOpenChange } = useDialog();
  const press = (event: GestureResponderEvent) => {
    // Closes first and then tells the caller, whose handler runs even when the owner keeps the
    // dialog open.
    onOpenChange(false);
    onPress?.(event);
  };
  return <BottomSheetAndDialogHeaderCloseButton onPress={press} {...props} />;
}

import {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetModal,
  type BottomSheetModalProps,
  useBottomSheetModal,
} from '@gorhom/bottom-sheet';
import {
  type ComponentProps,
  createRef,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useRef,
} from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  BOTTOM_SHEET_AND_DIALOG_FOOTER_VERTICAL_PADDING,
  BottomSheetAndDialogFooter,
  type BottomSheetAndDialogFooterProps,
  BottomSheetAndDialogHeaderCloseButton,
} from './parts';
import { SheetModal } from './sheet-modal';
import { notAnElement, SheetBackdrop, SheetScope } from './sheet-scope';

export { useBottomSheetRef } from './sheet-ref';
export {
  BOTTOM_SHEET_AND_DIALOG_CENTER_HEADER_HEIGHT as BOTTOM_SHEET_CENTER_HEADER_HEIGHT,
  BOTTOM_SHEET_AND_DIALOG_FOOTER_VERTICAL_PADDING as BOTTOM_SHEET_FOOTER_VERTICAL_PADDING,
  BOTTOM_SHEET_AND_DIALOG_LEFT_HEADER_HEIGHT as BOTTOM_SHEET_LEFT_HEADER_HEIGHT,
  BottomSheetAndDialogBody as BottomSheetBody,
  BottomSheetAndDialogBodyText as BottomSheetBodyText,
  BottomSheetAndDialogHeader as BottomSheetHeader,
  BottomSheetAndDialogHeaderText as BottomSheetHeaderText,
} from './parts';

/** The height of the sheet library's own drag handle, for screens that draw it. */
export const HANDLE_INDICATOR_HEIGHT = 24;

export const createBottomSheetRef = () => createRef<BottomSheetModal>();

export interface BottomSheetProps extends Omit<BottomSheetModalProps, 'ref'> {
  ref?: Ref<BottomSheetModal>;
  enableBackdropPress?: boolean;
  /** Ignores the back button while something is under way that can't be left. */
  isLocked?: boolean;
  /** How dark the backdrop is. */
  opacity?: number;
}

function Background({ style, pointerEvents }: BottomSheetBackgroundProps) {
  return (
    <View pointerEvents={pointerEvents} className="rounded-2xl bg-semantic-background-normal" style={style} />
  );
}

/**
 * Stands anywhere and needs nothing around it. Its content sees the contexts of the app, not those of the
 * screen: where it must, put a `SheetHost` inside them, around the screen.
 */
export function BottomSheet({
  enableBackdropPress = true,
  isLocked = false,
  opacity = 0.75,
  ...props
}: BottomSheetProps) {
  const insets = useSafeAreaInsets();
  const lock = useRef(isLocked);
  useEffect(() => {
    lock.current = isLocked;
  }, [isLocked]);

  // A new component type would take the old backdrop away and fade in another.
  const Backdrop = useCallback(
    (backdrop: BottomSheetBackdropProps) => (
      <SheetBackdrop
        {...backdrop}
        appearsOnIndex={0}
        opacity={opacity}
        pressBehavior={enableBackdropPress ? 'close' : 'none'}
      />
    ),
    [enableBackdropPress, opacity],
  );

  // Another component type would build the whole content anew.
  const Scope = useCallback(
    ({ children }: { children?: ReactNode }) => (
      <SheetScope canClose={() => !lock.current}>{children}</SheetScope>
    ),
    [],
  );

  return (
    <SheetModal
      index={0}
      // Else a sheet opened over this one would close it.
      stackBehavior="push"
      backdropComponent={Backdrop}
      handleComponent={null}
      topInset={insets.top}
      backgroundComponent={Background}
      containerComponent={Scope}
      {...notAnElement}
      {...props}
    />
  );
}

export function BottomSheetHeaderCloseButton({
  onPress,
  ...props
}: ComponentProps<typeof BottomSheetAndDialogHeaderCloseButton>) {
  const { dismiss } = useBottomSheetModal();
  const press = (event: GestureResponderEvent) => {
    dismiss();
    onPress?.(event);
  };
  return <BottomSheetAndDialogHeaderCloseButton onPress={press} {...props} />;
}

export function BottomSheetFooter(props: BottomSheetAndDialogFooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetAndDialogFooter
      style={{ paddingBottom: bottom + BOTTOM_SHEET_AND_DIALOG_FOOTER_VERTICAL_PADDING }}
      {...props}
    />
  );
}

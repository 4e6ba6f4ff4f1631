import type { DidDismissEvent, TrueSheet, TrueSheetProps } from '@lodev09/react-native-true-sheet';
import { Portal } from '@rn-primitives/portal';
import {
  type ComponentProps,
  createContext,
  type Ref,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { IsLateContext } from '../form/typed-text';
import { NativeSheet } from './native-sheet';
import { BottomSheetAndDialogHeaderCloseButtonGesture } from './parts';

export {
  BOTTOM_SHEET_AND_DIALOG_CENTER_HEADER_HEIGHT as TRUE_BOTTOM_SHEET_CENTER_HEADER_HEIGHT,
  BOTTOM_SHEET_AND_DIALOG_FOOTER_VERTICAL_PADDING as TRUE_BOTTOM_SHEET_FOOTER_VERTICAL_PADDING,
  BOTTOM_SHEET_AND_DIALOG_LEFT_HEADER_HEIGHT as TRUE_BOTTOM_SHEET_LEFT_HEADER_HEIGHT,
  BottomSheetAndDialogBody as TrueBottomSheetBody,
  BottomSheetAndDialogBodyText as TrueBottomSheetBodyText,
  BottomSheetAndDialogHeader as TrueBottomSheetHeader,
  BottomSheetAndDialogHeaderText as TrueBottomSheetHeaderText,
} from './parts';

export interface TrueBottomSheetHandle {
  present: () => void;
  dismiss: () => void;
  /** Moves the sheet to one of its sizes; 0 is the first. */
  resize: (index: number) => void;
}

export interface TrueBottomSheetProps extends Omit<TrueSheetProps, 'detents'> {
  /** The sheet's sizes as parts of the screen's height, the smallest first. */
  detents?: number[];
}

export const useTrueBottomSheetRef = () => useRef<TrueBottomSheetHandle>(null);

export const TrueBottomSheetContext = createContext<TrueBottomSheetHandle | null>(null);

export function useTrueBottomSheetContext() {
  const handle = use(TrueBottomSheetContext);
  if (!handle) throw new Error('TrueBottomSheetContext not found');
  return handle;
}

/** The system's own sheet. Its content stands in the portal: it doesn't see the contexts of its screen. */
export function TrueBottomSheet({
  ref,
  portalName = 'true-bottom-sheet',
  onDidDismiss,
  children,
  ...props
}: TrueBottomSheetProps & { ref?: Ref<TrueBottomSheetHandle>; portalName?: string }) {
  const [isPresented, setIsPresented] = useState(false);
  const sheet = useRef<TrueSheet>(null);
  const [handle] = useState<TrueBottomSheetHandle>(() => ({
    present: () => setIsPresented(true),
    dismiss: () => void sheet.current?.dismiss(),
    resize: (index) => void sheet.current?.resize(index),
  }));
  useImperativeHandle(ref, () => handle, [handle]);

  if (!isPresented) return null;

  const dismissed = (event: DidDismissEvent) => {
    setIsPresented(false);
    onDidDismiss?.(event);
  };
  return (
    <Portal name={portalName}>
      <TrueBottomSheetContext key={portalName} value={handle}>
        <NativeSheet
          ref={sheet}
          cornerRadius={16}
          initialDetentIndex={0}
          grabber={false}
          onDidDismiss={dismissed}
          {...props}
        >
          <GestureHandlerRootView style={{ flexGrow: 1, flexShrink: 1 }}>
            <IsLateContext value>{children}</IsLateContext>
          </GestureHandlerRootView>
        </NativeSheet>
      </TrueBottomSheetContext>
    </Portal>
  );
}

type CloseButtonProps = ComponentProps<typeof BottomSheetAndDialogHeaderCloseButtonGesture>;

export function TrueBottomSheetHeaderCloseButtonGesture({ onPress, ...props }: CloseButtonProps) {
  const { dismiss } = useTrueBottomSheetContext();
  const press: CloseButtonProps['onPress'] = (event) => {
    dismiss();
    onPress?.(event);
  };
  return <BottomSheetAndDialogHeaderCloseButtonGesture onPress={press} {...props} />;
}

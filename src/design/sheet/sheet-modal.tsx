/*
 * Draws a modal sheet with the provider above it or, where there is none, with its own in the
 * SHEET_LAYER portal. In the second case nothing is mounted until present is called: that call
 * stores its data, the portal mounts the sheet, and an effect then presents it. Dismissal clears
 * the data and unmounts it all again.
 */
import {
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetModalProvider,
  useBottomSheetModalInternal,
} from '@gorhom/bottom-sheet';
import { Portal } from '@rn-primitives/portal';
import { type Ref, type RefObject, useEffect, useId, useImperativeHandle, useRef, useState } from 'react';

import { SHEET_LAYER } from './sheet-layer';

type SheetModalProps = Omit<BottomSheetModalProps, 'ref'> & { ref?: Ref<BottomSheetModal> | undefined };

/** The library's modal sheet, wherever it stands: with no provider above it, it brings its own. */
export function SheetModal(props: SheetModalProps) {
  // With true the hook answers null where a provider is lacking, instead of throwing.
  const hasProvider = useBottomSheetModalInternal(true) !== null;
  return hasProvider ? <BottomSheetModal {...props} /> : <SheetWithProvider {...props} />;
}

function SheetWithProvider({ ref, onDismiss, ...props }: SheetModalProps) {
  // Unique to each sheet, so that several can share the one portal host without replacing each
  // other.
  const name = useId();
  const modal = useRef<BottomSheetModal>(null);
  // The object around the data tells a sheet presented without data from one not presented.
  const [presented, setPresented] = useState<{ data: unknown }>();

  useImperativeHandle(
    ref,
    () => ({
      // The first call finds no modal and only mounts it; a later one reaches the mounted modal
      // directly. The other methods do nothing until then.
      present: (data) => (modal.current ? modal.current.present(data) : setPresented({ data })),
      dismiss: (config) => modal.current?.dismiss(config),
      close: (config) => modal.current?.close(config),
      forceClose: (config) => modal.current?.forceClose(config),
      expand: (config) => modal.current?.expand(config),
      collapse: (config) => modal.current?.collapse(config),
      snapToIndex: (index, config) => modal.current?.snapToIndex(index, config),
      snapToPosition: (position, config) => modal.current?.snapToPosition(position, config),
    }),
    [],
  );

  if (!presented) return null;
  const dismissed = () => {
    // Unmounts the sheet, so the next present builds its content anew.
    setPresented(undefined);
    onDismiss?.();
  };
  return (
    <Portal name={name} hostName={SHEET_LAYER}>
      <BottomSheetModalProvider key={name}>
        <PresentedSheet {...props} modal={modal} data={presented.data} onDismiss={dismissed} />
      </BottomSheetModalProvider>
    </Portal>
  );
}

interface PresentedSheetProps extends Omit<BottomSheetModalProps, 'ref'> {
  modal: RefObject<BottomSheetModal | null>;
  data: unknown;
}

function PresentedSheet({ modal, data, ...props }: PresentedSheetProps) {
  // React attaches refs before it runs effects, so the modal is there by now.
  useEffect(() => modal.current?.present(data as undefined), [modal, data]);
  return <BottomSheetModal {...props} ref={modal} />;
}

import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';

import { SheetModal } from './sheet-modal';
import { notAnElement, SheetBackdrop, SheetScope } from './sheet-scope';

export { createBottomSheetRef as createSheetRef, useBottomSheetRef as useSheetRef } from './bottom-sheet';

interface SheetProps extends Omit<BottomSheetModalProps, 'ref'> {
  ref?: Ref<BottomSheetModal>;
}

/** A plain modal sheet with the sheet library's own handle and background. */
export function Sheet({
  index: _index,
  backgroundStyle: _backgroundStyle,
  style: _style,
  handleIndicatorStyle: _handleIndicatorStyle,
  ...props
}: SheetProps) {
  return (
    <SheetModal
      index={0}
      stackBehavior="push"
      backdropComponent={SheetBackdrop}
      containerComponent={SheetScope}
      {...notAnElement}
      {...props}
    />
  );
}

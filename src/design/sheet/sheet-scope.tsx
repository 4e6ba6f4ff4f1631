import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  useBottomSheetModal,
} from '@gorhom/bottom-sheet';
import type { ComponentProps, ReactNode } from 'react';

import { ModalScope } from '../modal/modal-scope';

/** Wraps a modal sheet with its backdrop, so that the focus stays in it. */
export function SheetScope({ children }: { children?: ReactNode }) {
  const { dismiss } = useBottomSheetModal();
  return (
    <ModalScope onClose={() => dismiss()} pointerEvents="box-none" className="absolute inset-0">
      {children}
    </ModalScope>
  );
}

type SheetBackdropProps = BottomSheetBackdropProps & ComponentProps<typeof BottomSheetBackdrop>;

/** Something for fingers only: keyboards and screen readers have their own ways to close a sheet. */
export function SheetBackdrop(props: SheetBackdropProps) {
  return (
    <BottomSheetBackdrop
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      disappearsOnIndex={-1}
      {...props}
    />
  );
}

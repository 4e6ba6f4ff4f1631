import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  useBottomSheetModal,
} from '@gorhom/bottom-sheet';
import type { ComponentProps, ReactNode } from 'react';

import { ModalScope } from '../modal/modal-scope';

/** The library makes each of its views one accessible element, which hides what is inside it. */
export const notAnElement = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

interface SheetScopeProps {
  /** Asked at each way back out of the sheet. */
  canClose?: () => boolean;
  children?: ReactNode;
}

/** Wraps a modal sheet with its backdrop, so that the focus stays in it. */
export function SheetScope({ canClose = () => true, children }: SheetScopeProps) {
  const { dismiss } = useBottomSheetModal();
  return (
    <ModalScope onClose={() => canClose() && dismiss()} pointerEvents="box-none" className="absolute inset-0">
      {children}
    </ModalScope>
  );
}

type SheetBackdropProps = BottomSheetBackdropProps & ComponentProps<typeof BottomSheetBackdrop>;

/** Something for fingers only: keyboards and screen readers have their own ways to close a sheet. */
export function SheetBackdrop(props: SheetBackdropProps) {
  return <BottomSheetBackdrop {...notAnElement} disappearsOnIndex={-1} {...props} />;
}

import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  useBottomSheetModal,
} from '@gorhom/bottom-sheet';
import {
  type ComponentProps,
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { ModalScope } from '../modal/modal-scope';

/** The library makes each of its views one accessible element, which hides what is inside it. */
export const notAnElement = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

/** Where the sheet stands, as its backdrop knows it: at -1 it is below the screen. */
const SheetIndexContext = createContext<RefObject<SharedValue<number> | null> | null>(null);

interface ClosingScopeProps {
  onClose: () => void;
  children?: ReactNode;
}

/** Keeps the focus in a sheet, and closes it as soon as that can be done. */
export function ClosingScope({ onClose, children }: ClosingScopeProps) {
  const index = useRef<SharedValue<number>>(null);
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  const close = () => {
    cancelAnimationFrame(frame.current);
    // The library forgets a close that comes before the sheet has begun to rise.
    if (index.current?.get() === -1) frame.current = requestAnimationFrame(close);
    else onClose();
  };
  return (
    <ModalScope onClose={close} pointerEvents="box-none" className="absolute inset-0">
      <SheetIndexContext value={index}>{children}</SheetIndexContext>
    </ModalScope>
  );
}

interface SheetScopeProps {
  /** Asked at each way back out of the sheet. */
  canClose?: () => boolean;
  children?: ReactNode;
}

/** Wraps a modal sheet with its backdrop. */
export function SheetScope({ canClose = () => true, children }: SheetScopeProps) {
  const { dismiss } = useBottomSheetModal();
  return <ClosingScope onClose={() => canClose() && dismiss()}>{children}</ClosingScope>;
}

type SheetBackdropProps = BottomSheetBackdropProps & ComponentProps<typeof BottomSheetBackdrop>;

/** Something for fingers only: keyboards and screen readers have their own ways to close a sheet. */
export function SheetBackdrop(props: SheetBackdropProps) {
  const { animatedIndex } = props;
  useImperativeHandle(use(SheetIndexContext), () => animatedIndex, [animatedIndex]);
  return <BottomSheetBackdrop {...notAnElement} disappearsOnIndex={-1} {...props} />;
}

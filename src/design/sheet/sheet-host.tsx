import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';

import { ModalBackground } from '../modal/modal-scope';

/** Stands around a screen whose sheets need its contexts: they are drawn here, over the screen. */
export function SheetHost({ children }: { children: ReactNode }) {
  return (
    <BottomSheetModalProvider>
      <ModalBackground className="flex-1">{children}</ModalBackground>
    </BottomSheetModalProvider>
  );
}

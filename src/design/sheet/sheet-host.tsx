import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';

import { ModalBackground } from '../modal/modal-scope';
import { IsShownContext } from '../modal/shown-context';

/** Stands around a screen whose sheets need its contexts: they are drawn here, over the screen. */
export function SheetHost({ children }: { children: ReactNode }) {
  return (
    <IsShownContext value={useIsFocused()}>
      <BottomSheetModalProvider>
        <ModalBackground className="flex-1">{children}</ModalBackground>
      </BottomSheetModalProvider>
    </IsShownContext>
  );
}

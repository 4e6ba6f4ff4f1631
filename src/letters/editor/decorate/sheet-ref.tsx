import type BottomSheet from '@gorhom/bottom-sheet';
import { type ReactNode, type RefObject, useRef } from 'react';

import { createProvidedContext } from '@/frame/storage/provided';

const [DecorateLetterBottomSheetRefContext, useDecorateLetterBottomSheetRefContext] = createProvidedContext<
  RefObject<BottomSheet | null>
>('Missing DecorateLetterBottomSheetRefContextProvider');
export { useDecorateLetterBottomSheetRefContext };

/** The handle of the sheet with the papers. It is empty while the person writes. */
export function DecorateLetterBottomSheetRefProvider({ children }: { children: ReactNode }) {
  const ref = useRef<BottomSheet>(null);
  return <DecorateLetterBottomSheetRefContext value={ref}>{children}</DecorateLetterBottomSheetRefContext>;
}

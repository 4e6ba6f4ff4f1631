import type { PropsWithChildren } from 'react';

import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { createProvidedContext } from '@/frame/storage/provided';

const [MoreBottomSheetRefContext, useMoreBottomSheetRefContext] = createProvidedContext<{
  moreBottomSheetRef: ReturnType<typeof useBottomSheetRef>;
}>('Missing MoreBottomSheetRefContextProvider');

export { useMoreBottomSheetRefContext };

/** The menu of a page's messages, for the rows that open it. */
export function MoreBottomSheetRefProvider({ children }: PropsWithChildren) {
  const moreBottomSheetRef = useBottomSheetRef();
  return <MoreBottomSheetRefContext value={{ moreBottomSheetRef }}>{children}</MoreBottomSheetRefContext>;
}

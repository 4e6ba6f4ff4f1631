import type { PropsWithChildren } from 'react';

import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { createProvidedContext } from '@/frame/storage/provided';

type Handle = ReturnType<typeof useBottomSheetRef>;

interface ReplyBottomSheetRefs {
  myReplyBottomSheetRef: Handle;
  othersReplyBottomSheetRef: Handle;
  blockReplyWriterBottomSheetRef: Handle;
  reportReplyBottomSheetRef: Handle;
}

const [ReplyBottomSheetRefContext, useReplyBottomSheetRefContext] =
  createProvidedContext<ReplyBottomSheetRefs>('Missing ReplyBottomSheetRefContextProvider');

export { useReplyBottomSheetRefContext };

/** The menus of a screen's replies, for the rows that open them. */
export function ReplyBottomSheetRefProvider({ children }: PropsWithChildren) {
  const refs = {
    myReplyBottomSheetRef: useBottomSheetRef(),
    othersReplyBottomSheetRef: useBottomSheetRef(),
    blockReplyWriterBottomSheetRef: useBottomSheetRef(),
    reportReplyBottomSheetRef: useBottomSheetRef(),
  };
  return <ReplyBottomSheetRefContext value={refs}>{children}</ReplyBottomSheetRefContext>;
}

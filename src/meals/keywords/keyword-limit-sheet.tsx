/*
 * Lays out the sheet that tells users their keyword list is full. The title is fixed, while the
 * caller gives the text and the buttons and opens or closes the sheet through the ref.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';

import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetBodyText,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';

interface KeywordLimitSheetProps {
  /**
   * The caller's own ref, passed on to the sheet. Nothing in here presents or dismisses it.
   */
  ref: ReturnType<typeof useBottomSheetRef>;
  /**
   * Has to name the limit itself, as the sheet doesn't look it up.
   */
  text: string;
  /** The buttons. */
  children: ReactNode;
}

/** Says why no further keyword can be added. */
export function KeywordLimitSheet({ ref, text, children }: KeywordLimitSheetProps) {
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>맛있는 메뉴를 추가할 자리가 부족해요</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody variant="text">
          <BottomSheetBodyText>{text}</BottomSheetBodyText>
        </BottomSheetBody>
        <BottomSheetFooter>{children}</BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}

/*
 * Wraps the list of visited mailboxes in a bottom sheet that the parent opens through a ref of its
 * own. Each time the sheet settles at its first position, a page view is logged with the name of
 * the route that it was opened over.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRoute } from 'expo-router';

import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';

import { VisitedMailboxList, type VisitedMailboxListType } from './visited-mailbox-list';

interface VisitedMailboxListBottomSheetProps {
  /**
   * The parent creates this ref and calls present() on it; nothing in here opens the sheet.
   */
  ref: ReturnType<typeof useBottomSheetRef>;
  type: VisitedMailboxListType;
}

/** Leads back to the mailboxes that this user has visited on this phone. */
export function VisitedMailboxListBottomSheet({ ref, type }: VisitedMailboxListBottomSheetProps) {
  const { name } = useRoute();
  return (
    <BottomSheet
      ref={ref}
      // The list inside scrolls.
      enableContentPanningGesture={false}
      onChange={(index) => {
        // Closing reports index -1, so it logs nothing. The result is not awaited, as nothing here
        // depends on it.
        if (index === 0) void logEvent(LogEvent.pv.mailboxListBs, { inbound_from: name });
      }}
    >
      <BottomSheetView>
        <BottomSheetHeader titlePosition="center">
          <BottomSheetHeaderText>방문한 편지함</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton />
        </BottomSheetHeader>
        <BottomSheetBody className="gap-1 px-3 pt-1">
          <VisitedMailboxList type={type} />
        </BottomSheetBody>
      </BottomSheetView>
    </BottomSheet>
  );
}

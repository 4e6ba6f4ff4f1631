/*
 * Puts the report reasons into a sheet that sizes itself to them. The form reports the chosen
 * reason, and the sheet dismisses itself as it hands the values to the caller.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';

import { BottomSheet, BottomSheetHeader, BottomSheetHeaderText } from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';

import type { SheetHandle } from './item-bottom-sheet';
import { ReportReasonFormFetcher, type ReportReasonFormProps } from './report-reason-form';

/** Asks why something is reported, and closes before it tells. */
export function ReportBottomSheet({ ref, onSubmit }: ReportReasonFormProps & { ref: SheetHandle }) {
  // Wraps the caller's onSubmit, so callers need not close the sheet themselves.
  const { dismissWith } = useDismissThen(ref);
  return (
    <BottomSheet ref={ref} enableDynamicSizing>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>신고하는 이유를 선택해주세요</BottomSheetHeaderText>
        </BottomSheetHeader>
        <ReportReasonFormFetcher onSubmit={(values) => dismissWith(() => onSubmit(values))} />
      </BottomSheetView>
    </BottomSheet>
  );
}

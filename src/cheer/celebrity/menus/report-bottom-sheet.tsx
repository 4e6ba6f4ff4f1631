import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createReportMutation } from '@/community/moderation/create-report';
import type { SheetHandle } from '@/community/moderation/item-bottom-sheet';
import { BUTTON_XL_HEIGHT } from '@/design/button/solid-button';
import { BottomSheet, BottomSheetHeader, BottomSheetHeaderText } from '@/design/sheet/bottom-sheet';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

import { useSelectedCheerMessageId } from './more-bottom-sheet-store';
import { ReportReasonFormFetcher, type ReportReasonFormProps } from './report-reason-form';

const SNAP_POINTS = ['65%'];

/** Asks why a message is reported. It stays until the report has arrived. */
export function ReportBottomSheet({ ref }: { ref: SheetHandle }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const client = useApolloClient();
  const cheerMessageId = useSelectedCheerMessageId();
  // Above the sheet's own button.
  const handleError = useCreateMutationErrorHandler({ bottomOffset: bottom + BUTTON_XL_HEIGHT + 16 + 12 });

  const closings = useRef(0);

  const report: ReportReasonFormProps['onSubmit'] = ({ reportReason: { id, text } }) => {
    const data = {
      reasonId: id ?? -1,
      celebrityCheerMessageId: cheerMessageId ?? -1,
      comments: text === '' ? null : text,
    };
    const closingsBefore = closings.current;
    return client.mutate({ mutation: createReportMutation, variables: { data } }).then(
      () => {
        // The sheet may stand open for another message by now.
        if (closings.current === closingsBefore) ref.current?.dismiss();
        AlertDialog.success({ title: t('신고되었어요.') });
      },
      (error: Error) => {
        Keyboard.dismiss();
        handleError(error);
      },
    );
  };
  return (
    <BottomSheet
      ref={ref}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      keyboardBlurBehavior="restore"
      onDismiss={() => (closings.current += 1)}
    >
      <BottomSheetHeader>
        <BottomSheetHeaderText>{t('신고하는 이유를 선택해주세요')}</BottomSheetHeaderText>
      </BottomSheetHeader>
      <ReportReasonFormFetcher onSubmit={report} />
    </BottomSheet>
  );
}

/*
 * Gathers the menus that replies on a screen share, so that a long list needs one set and not one
 * for each row. The sheets are reached through refs from a context and read the selected reply
 * from a store; both providers must therefore stand above this and above the rows. From the menu
 * for somebody else's reply, the ways to blocking and reporting lead to sheets of their own.
 */
import { BlockWriterBottomSheet } from '../../moderation/block-writer-bottom-sheet';
import { useCreateReport } from '../../moderation/create-report';
import { OthersBottomSheet } from '../../moderation/others-bottom-sheet';
import { ReportBottomSheet } from '../../moderation/report-bottom-sheet';
import { useReplyBottomSheetRefContext } from '../reply-bottom-sheet-refs';
import {
  useSelectedReplyId,
  useSelectedReplyWriterId,
  useSelectedReplyWriterIsBlocked,
  useSelectedReplyWriterNickname,
} from '../reply-bottom-sheet-store';

import { MyReplyBottomSheet } from './my-reply-bottom-sheet';

/** The menus of the replies on a screen. They act on the reply whose dots were pressed last. */
export function ReplyBottomSheets() {
  return (
    <>
      <MyReplyBottomSheet />
      <OthersReplyBottomSheet />
      <BlockReplyWriterBottomSheet />
      <ReportReplyBottomSheet />
    </>
  );
}

function OthersReplyBottomSheet() {
  const { othersReplyBottomSheetRef, blockReplyWriterBottomSheetRef, reportReplyBottomSheetRef } =
    useReplyBottomSheetRefContext();
  // Nothing is blocked or reported from here: each button only presents the next sheet through its
  // ref. Before a reply has been selected the writer counts as not blocked.
  return (
    <OthersBottomSheet
      ref={othersReplyBottomSheetRef}
      isBlocked={useSelectedReplyWriterIsBlocked() ?? false}
      userId={useSelectedReplyWriterId()}
      onBlockButtonPress={() => blockReplyWriterBottomSheetRef.current?.present()}
      onReportButtonPress={() => reportReplyBottomSheetRef.current?.present()}
    />
  );
}

function BlockReplyWriterBottomSheet() {
  const { blockReplyWriterBottomSheetRef } = useReplyBottomSheetRefContext();
  // The sheet is drawn before a reply is selected, so the nickname needs a value to fall back on
  // until then.
  return (
    <BlockWriterBottomSheet
      ref={blockReplyWriterBottomSheetRef}
      nickname={useSelectedReplyWriterNickname() ?? ''}
      userId={useSelectedReplyWriterId()}
    />
  );
}

function ReportReplyBottomSheet() {
  const { reportReplyBottomSheetRef } = useReplyBottomSheetRefContext();
  const replyId = useSelectedReplyId();
  const createReport = useCreateReport();
  // The form gives the reason's id in its own type, while the report needs a number. The reply's
  // id is the one selected at the time of this render.
  return (
    <ReportBottomSheet
      ref={reportReplyBottomSheetRef}
      onSubmit={({ reportReasonId }) => createReport({ reasonId: Number(reportReasonId), replyId })}
    />
  );
}

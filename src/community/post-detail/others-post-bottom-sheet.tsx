import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';

import { BlockWriterBottomSheet } from '../moderation/block-writer-bottom-sheet';
import { useCreateReport } from '../moderation/create-report';
import type { SheetHandle } from '../moderation/item-bottom-sheet';
import { OthersBottomSheet } from '../moderation/others-bottom-sheet';
import { ReportBottomSheet } from '../moderation/report-bottom-sheet';
import { getNickname } from '../records/nickname';
import {
  blockPostWriterBottomSheetFragment,
  othersPostBottomSheetFragment,
  reportPostBottomSheetFragment,
} from '../records/post';

interface OthersPostBottomSheetProps {
  ref: SheetHandle;
  data: FragmentOf<typeof othersPostBottomSheetFragment>;
}

export function OthersPostBottomSheet({ ref, data }: OthersPostBottomSheetProps) {
  const post = readFragment(othersPostBottomSheetFragment, data);
  const blockRef = useBottomSheetRef();
  const reportRef = useBottomSheetRef();
  return (
    <>
      <OthersBottomSheet
        ref={ref}
        isBlocked={post.writer.isBlocked}
        userId={post.writer.id}
        onBlockButtonPress={() => blockRef.current?.present()}
        onReportButtonPress={() => reportRef.current?.present()}
      />
      <BlockPostWriterBottomSheet ref={blockRef} data={post.writer} />
      <ReportPostBottomSheet ref={reportRef} data={post} />
    </>
  );
}

interface BlockPostWriterBottomSheetProps {
  ref: SheetHandle;
  data: FragmentOf<typeof blockPostWriterBottomSheetFragment>;
}

export function BlockPostWriterBottomSheet({ ref, data }: BlockPostWriterBottomSheetProps) {
  const writer = readFragment(blockPostWriterBottomSheetFragment, data);
  return <BlockWriterBottomSheet ref={ref} nickname={getNickname(writer)} userId={writer.id} />;
}

interface ReportPostBottomSheetProps {
  ref: SheetHandle;
  data: FragmentOf<typeof reportPostBottomSheetFragment>;
}

export function ReportPostBottomSheet({ ref, data }: ReportPostBottomSheetProps) {
  const { id } = readFragment(reportPostBottomSheetFragment, data);
  const createReport = useCreateReport();
  return (
    <ReportBottomSheet
      ref={ref}
      onSubmit={({ reportReasonId }) => createReport({ reasonId: Number(reportReasonId), postId: id })}
    />
  );
}

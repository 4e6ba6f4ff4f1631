import { BottomSheetView } from '@gorhom/bottom-sheet';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
} from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';

import { useBlockUser } from './block-user';
import type { SheetHandle } from './item-bottom-sheet';
import { useTellMissingUser } from './use-tell-missing-user';

interface BlockWriterBottomSheetProps {
  ref: SheetHandle;
  nickname: string;
  userId: number | null | undefined;
}

/** Asks before somebody is blocked. */
export function BlockWriterBottomSheet({ ref, nickname, userId }: BlockWriterBottomSheetProps) {
  const { blockUser } = useBlockUser();
  const tellMissingUser = useTellMissingUser();
  const { dismissWith } = useDismissThen(ref);
  const block = () => {
    if (userId == null) return tellMissingUser();
    dismissWith(() => blockUser(userId));
  };
  return (
    <BottomSheet ref={ref} enableDynamicSizing>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{`${nickname}님을 차단할까요?`}</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody className="h-8" />
        <BottomSheetFooter orientation="horizontal">
          <SolidButton size="xl" variant="tertiary" className="flex-1" onPress={() => ref.current?.dismiss()}>
            <SolidButtonText>취소</SolidButtonText>
          </SolidButton>
          <SolidButton size="xl" variant="danger" className="flex-1" onPress={block}>
            <SolidButtonText>차단하기</SolidButtonText>
          </SolidButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}

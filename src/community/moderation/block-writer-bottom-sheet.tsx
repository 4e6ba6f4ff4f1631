/*
 * Asks for confirmation in a sheet and then blocks the user. The community's version only builds a
 * title from the nickname and hands the rest to the general sheet, which other places can use with
 * their own title and translation. Confirming goes through dismissWith, so the sheet closes along
 * with the block.
 */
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
import type { Translate } from '@/translations/korean-text';

import { asWritten, useBlockUser } from './block-user';
import type { SheetHandle } from './item-bottom-sheet';
import { useTellMissingUser } from './use-tell-missing-user';

interface BlockWriterBottomSheetProps {
  ref: SheetHandle;
  nickname: string;
  /**
   * Null or undefined when there is no user to block; the sheet still opens, and confirming then
   * tells so.
   */
  userId: number | null | undefined;
}

export const BlockWriterBottomSheet = ({ nickname, ...props }: BlockWriterBottomSheetProps) => (
  <BlockBottomSheet title={`${nickname}님을 차단할까요?`} {...props} />
);

interface BlockBottomSheetProps extends Omit<BlockWriterBottomSheetProps, 'nickname'> {
  /**
   * Shown as given: t is not applied to it, so it must already be in the right language.
   */
  title: string;
  /** Translates the other texts, outside the community. */
  t?: Translate;
}

/** Asks before somebody is blocked. */
export function BlockBottomSheet({ ref, title, userId, t = asWritten }: BlockBottomSheetProps) {
  // The same t goes to the hook, so the message after blocking matches the language of the sheet.
  const { blockUser } = useBlockUser(t);
  const tellMissingUser = useTellMissingUser();
  const { dismissWith } = useDismissThen(ref);
  // The check is for null and undefined only, and comes before the dismissal: without a user
  // nothing is sent.
  const block = () => {
    if (userId == null) return tellMissingUser();
    dismissWith(() => blockUser(userId));
  };
  return (
    <BottomSheet ref={ref} enableDynamicSizing>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{title}</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody className="h-8" />
        <BottomSheetFooter orientation="horizontal">
          <SolidButton size="xl" variant="tertiary" className="flex-1" onPress={() => ref.current?.dismiss()}>
            <SolidButtonText>{t('취소')}</SolidButtonText>
          </SolidButton>
          <SolidButton size="xl" variant="danger" className="flex-1" onPress={block}>
            <SolidButtonText>{t('차단하기')}</SolidButtonText>
          </SolidButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}

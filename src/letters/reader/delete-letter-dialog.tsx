/*
 * Asks before a letter is deleted. Once confirmed, it closes the dialog, leaves the screen and
 * only then hands the letter to deleteLetters, so the deletion starts when the reader is already
 * on its way out.
 */
import { useTranslation } from 'react-i18next';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

import { type DeletedLetter, useDeletion } from '../lists/deletion';

interface DeleteLetterDialogProps {
  /** Absent while the letter loads. */
  letterId: number | undefined;
  side: DeletedLetter['side'];
  open: boolean;
  onOpenChange: (open: boolean) => void;
}

export function DeleteLetterDialog({ letterId, side, open, onOpenChange }: DeleteLetterDialogProps) {
  const { t } = useTranslation();
  const { deleteLetters } = useDeletion();
  const leaveScreen = useLeaveScreen();

  const deleteLetter = () => {
    // Compared with undefined and not by truthiness, so an id of 0 would still count as a letter.
    // This branch deletes nothing and doesn't leave the screen.
    if (letterId === undefined) {
      AlertDialog.warning({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
      return;
    }
    onOpenChange(false);
    // A second quick press finds the reader gone.
    if (leaveScreen()) deleteLetters([{ id: letterId, side }]);
  };

  return (
    <ConfirmDialog
      title="편지를 삭제할까요?"
      body="한 번 삭제한 편지는 복구할 수 없어요."
      cancel="취소"
      action="삭제하기"
      actionVariant="danger"
      onAction={deleteLetter}
      open={open}
      onOpenChange={onOpenChange}
    />
  );
}

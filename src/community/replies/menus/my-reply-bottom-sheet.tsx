/*
 * Offers the menu for one's own reply: editing opens the edit screen, deleting asks for
 * confirmation first. Neither component is told which reply is meant; both read it from the store
 * that holds the selected reply. The sheet closes before anything else happens, and whether the
 * confirmation is open is kept here, outside the sheet, so that it can appear once the sheet is
 * gone.
 */
import { useState } from 'react';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCheckIfUserSuspended } from '@/frame/suspension/use-check-if-user-suspended';

import { REPLY_DELETION_SUSPENDED, useDeleteReply } from '../../moderation/delete-reply';
import { MyBottomSheet } from '../../moderation/my-bottom-sheet';
import { useTellMissingUser } from '../../moderation/use-tell-missing-user';
import { useReplyBottomSheetRefContext } from '../reply-bottom-sheet-refs';
import {
  useSelectedPostId,
  useSelectedReplyId,
  useSelectedReplyParentReplyId,
} from '../reply-bottom-sheet-store';

export function MyReplyBottomSheet() {
  const { myReplyBottomSheetRef } = useReplyBottomSheetRefContext();
  const replyId = useSelectedReplyId();
  const isSuspended = useCheckIfUserSuspended();
  const tellMissing = useTellMissingUser();
  const openScreen = useOpenScreen();
  const [isDeleting, setIsDeleting] = useState(false);

  // The sheet is dismissed before the checks, so it is gone however they turn out. The edit screen
  // opens only with a selected reply and a user who isn't suspended.
  const edit = () => {
    myReplyBottomSheetRef.current?.dismiss();
    if (replyId === null) return tellMissing();
    if (isSuspended) return AlertDialog.warning({ title: '활동 정지 중에는 댓글 수정이 불가능해요.' });
    // The text is in the cache: an address is no place for it.
    openScreen({ pathname: '/community/replies/[id]/edit', params: { id: replyId } });
  };
  // Suspension is told here, before the question, so a suspended user is never asked to confirm
  // something that would be refused.
  const askToDelete = () => {
    myReplyBottomSheetRef.current?.dismiss();
    if (isSuspended) AlertDialog.warning({ title: REPLY_DELETION_SUSPENDED });
    else setIsDeleting(true);
  };
  return (
    <>
      <MyBottomSheet ref={myReplyBottomSheetRef} onEditButtonPress={edit} onDeleteButtonPress={askToDelete} />
      <DeleteReplyConfirmDialog open={isDeleting} onOpenChange={setIsDeleting} />
    </>
  );
}

interface DeleteReplyConfirmDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
}

/**
 * It takes the reply from the store, so it has to stand inside the reply menus' store provider.
 * Opening and closing are left to the caller.
 */
export function DeleteReplyConfirmDialog({ open, onOpenChange }: DeleteReplyConfirmDialogProps) {
  const replyId = useSelectedReplyId();
  const postId = useSelectedPostId();
  const parentReplyId = useSelectedReplyParentReplyId();
  const tellMissing = useTellMissingUser();
  const deleteReply = useDeleteReply();

  const confirm = () => {
    if (replyId === null) return tellMissing();
    // The dialog closes before the deletion is sent and doesn't wait for its outcome.
    onOpenChange(false);
    deleteReply({ replyId, postId, parentReplyId });
  };
  return (
    <ConfirmDialog
      title="댓글을 삭제할까요?"
      cancel="취소"
      action="삭제하기"
      actionVariant="danger"
      onAction={confirm}
      open={open}
      onOpenChange={onOpenChange}
    />
  );
}

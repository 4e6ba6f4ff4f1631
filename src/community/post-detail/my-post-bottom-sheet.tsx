import { useRef, useState } from 'react';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCheckIfUserSuspended } from '@/frame/suspension/use-check-if-user-suspended';

import { POST_DELETION_SUSPENDED, useDeletePost } from '../moderation/delete-post';
import type { SheetHandle } from '../moderation/item-bottom-sheet';
import { MyBottomSheet } from '../moderation/my-bottom-sheet';
import { deletePostConfirmDialogFragment, myPostBottomSheetFragment } from '../records/post';

interface MyPostBottomSheetProps {
  ref: SheetHandle;
  data: FragmentOf<typeof myPostBottomSheetFragment>;
}

export function MyPostBottomSheet({ ref, data }: MyPostBottomSheetProps) {
  const post = readFragment(myPostBottomSheetFragment, data);
  const isSuspended = useCheckIfUserSuspended();
  const openScreen = useOpenScreen();
  const [isDeleting, setIsDeleting] = useState(false);

  const edit = () => {
    if (isSuspended) AlertDialog.warning({ title: '활동 정지 중에는 게시글 수정이 불가능해요.' });
    else openScreen({ pathname: '/community/posts/[id]/edit', params: { id: String(post.id) } });
    ref.current?.dismiss();
  };
  const askToDelete = () => {
    if (isSuspended) AlertDialog.warning({ title: POST_DELETION_SUSPENDED });
    else setIsDeleting(true);
    ref.current?.dismiss();
  };
  return (
    <>
      <MyBottomSheet ref={ref} onEditButtonPress={edit} onDeleteButtonPress={askToDelete} />
      <DeletePostConfirmDialog open={isDeleting} onOpenChange={setIsDeleting} data={post} />
    </>
  );
}

interface DeletePostConfirmDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  data: FragmentOf<typeof deletePostConfirmDialogFragment>;
}

export function DeletePostConfirmDialog({ data, open, onOpenChange }: DeletePostConfirmDialogProps) {
  const { id } = readFragment(deletePostConfirmDialogFragment, data);
  const leaveScreen = useLeaveScreen();
  const deletePost = useDeletePost();
  const hasLeft = useRef(false);
  const confirm = () => {
    if (hasLeft.current) return;
    onOpenChange(false);
    hasLeft.current = leaveScreen();
    deletePost(id);
  };
  return (
    <ConfirmDialog
      title="게시글을 삭제할까요?"
      body="삭제한 게시글은 다시 볼 수 없어요."
      cancel="취소"
      action="삭제하기"
      actionVariant="danger"
      onAction={confirm}
      open={open}
      onOpenChange={onOpenChange}
    />
  );
}

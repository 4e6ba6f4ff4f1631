import { FloatingWriteButton } from '@/design/floating-write-button';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCheckIfUserSuspended } from '@/frame/suspension/use-check-if-user-suspended';
import { useUserSuspensionDialogActions } from '@/frame/suspension/user-suspension-dialog-store';

export function CreatePostFloatingButton() {
  const isSuspended = useCheckIfUserSuspended();
  const { setIsUserSuspensionDialogOpen } = useUserSuspensionDialogActions();
  const openScreen = useOpenScreen();
  return (
    <FloatingWriteButton
      label="글쓰기"
      onPress={() =>
        isSuspended ? setIsUserSuspensionDialogOpen(true) : openScreen('/community/posts/create')
      }
    />
  );
}

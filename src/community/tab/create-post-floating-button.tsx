import PenIcon from 'lucide-react-native/icons/pencil';
import { Pressable } from 'react-native';

import { Icon } from '@/design/icon';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCheckIfUserSuspended } from '@/frame/suspension/use-check-if-user-suspended';
import { useUserSuspensionDialogActions } from '@/frame/suspension/user-suspension-dialog-store';

export function CreatePostFloatingButton() {
  const isSuspended = useCheckIfUserSuspended();
  const { setIsUserSuspensionDialogOpen } = useUserSuspensionDialogActions();
  const openScreen = useOpenScreen();
  return (
    <Pressable
      role="button"
      aria-label="글쓰기"
      onPress={() =>
        isSuspended ? setIsUserSuspensionDialogOpen(true) : openScreen('/community/posts/create')
      }
      className="absolute bottom-4 right-4 size-14 items-center justify-center rounded-full bg-semantic-fill-interactive-primary active:bg-semantic-fill-interactive-primary-pressed"
      style={{ boxShadow: '0px 2px 8px 0px rgba(0, 0, 0, 0.2)' }}
    >
      <Icon as={PenIcon} className="text-semantic-icon-inverse" />
    </Pressable>
  );
}

import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { useCurrentUser } from '@/frame/session/current-user';

import { CheerNicknameInputSheetContainer } from './cheer-nickname-input-sheet';
import { CheerNicknamePromptSheetContainer } from './cheer-nickname-prompt-sheet';

/**
 * Lets those through who have a name for their cheers, and asks the others for one first. `sheets` has to stand
 * somewhere on the screen.
 */
export function useProfileGate(onPass: () => void) {
  const hasName = !!useCurrentUser()?.userName;
  const promptRef = useBottomSheetRef();
  const inputRef = useBottomSheetRef();
  return {
    pass: () => (hasName ? onPass() : promptRef.current?.present()),
    sheets: (
      <>
        <CheerNicknamePromptSheetContainer
          cheerNicknamePromptSheetRef={promptRef}
          openCheerNicknameInputSheet={() => inputRef.current?.present()}
        />
        <CheerNicknameInputSheetContainer
          cheerNicknameInputSheetRef={inputRef}
          onCompletedNavigate={onPass}
        />
      </>
    ),
  };
}

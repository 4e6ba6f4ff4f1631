/*
 * Draws the two buttons below the user's own mailbox, either working or disabled, from one shared
 * layout. Writing opens the sheet of visited mailboxes through a ref, and reading opens the list
 * screen. Because both forms share their layout, the bar keeps its shape when the working one
 * takes the place of the fallback.
 */
import { BottomButtonsContainer } from '@/design/bottom-buttons-container';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { VisitedMailboxListBottomSheet } from '../visited-list/visited-mailbox-list-bottom-sheet';

export function BottomButtons() {
  const mailboxes = useBottomSheetRef();
  const openScreen = useOpenScreen();
  return (
    <>
      <Buttons
        onWrite={() => mailboxes.current?.present()}
        onRead={() => openScreen('/(authenticated)/(letter)/mailbox/list')}
      />
      <VisitedMailboxListBottomSheet ref={mailboxes} type="MY" />
    </>
  );
}

/**
 * Mounts only the buttons, without the sheet or the routing hook, so it can stand in before there
 * is a mailbox.
 */
export const FallbackBottomButtons = () => <Buttons isDisabled />;

/**
 * The handlers are optional because the disabled form passes none.
 */
interface ButtonsProps {
  isDisabled?: boolean;
  onWrite?: () => void;
  onRead?: () => void;
}

function Buttons({ isDisabled = false, onWrite, onRead }: ButtonsProps) {
  return (
    <BottomButtonsContainer isShadow={false}>
      <OutlineButton
        size="xl"
        variant="tertiary"
        className="flex-1"
        isDisabled={isDisabled}
        onPress={onWrite}
      >
        <OutlineButtonText>편지 보내기</OutlineButtonText>
      </OutlineButton>
      <SolidButton size="xl" className="flex-1" isDisabled={isDisabled} onPress={onRead}>
        <SolidButtonText>편지 확인하기</SolidButtonText>
      </SolidButton>
    </BottomButtonsContainer>
  );
}

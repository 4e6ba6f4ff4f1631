/*
 * Draws the button together with the dialog that takes the editor's place when a letter has
 * already gone to this mailbox today. Both stay mounted side by side, and the press decides
 * between them.
 */
import { useState } from 'react';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { DailyLimitDialog } from '../daily-limit/daily-limit-dialog';
import { useCheckLetterSentToday } from '../daily-limit/use-check-letter-sent-today';

/** Leads to the editor, once a day for each mailbox. Without an address it only holds its place. */
export function WriteLetterButton({ secureId }: { secureId?: string }) {
  const { checkLetterSentToday } = useCheckLetterSentToday({ mailboxSecureId: secureId });
  const [isLimitDialogOpen, setIsLimitDialogOpen] = useState(false);
  const openScreen = useOpenScreen();

  const write = () => {
    // Leaves the rest of the function with a secureId that is a string, as the route's params need
    // it.
    if (secureId === undefined) return;
    // Asked at the press and not while drawing.
    if (checkLetterSentToday()) setIsLimitDialogOpen(true);
    else openScreen({ pathname: '/(authenticated)/(letter)/[secureId]/create', params: { secureId } });
  };
  return (
    <>
      <SolidButton size="xl" className="flex-1 px-2" isDisabled={secureId === undefined} onPress={write}>
        <SolidButtonText>편지 작성하기</SolidButtonText>
      </SolidButton>
      <DailyLimitDialog open={isLimitDialogOpen} onOpenChange={setIsLimitDialogOpen} />
    </>
  );
}

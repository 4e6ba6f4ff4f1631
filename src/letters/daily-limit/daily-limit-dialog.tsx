/*
 * Tells the person that one letter a day is the limit for the same recipient. It keeps no open
 * state: the owner passes that in and is told of the closing.
 */
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import {
  Dialog,
  DialogBody,
  DialogBodyText,
  DialogContent,
  DialogFooter,
  DialogHeader,
  DialogHeaderText,
  type DialogProps,
} from '@/design/dialog';

/**
 * Exported so that other places can show the same words.
 */
export const DAILY_LIMIT_TEXT = '같은 사람에게 하루 1회만 보낼 수 있어요.';

/** Stands in the editor's place for who has already written to this mailbox today. */
export function DailyLimitDialog(props: Omit<DialogProps, 'children'>) {
  // The button closes by reporting false to the owner's onOpenChange, if there is one.
  return (
    <Dialog {...props}>
      <DialogContent>
        <DialogHeader>
          <DialogHeaderText>브람벨트 편지 안내</DialogHeaderText>
        </DialogHeader>
        <DialogBody variant="text">
          <DialogBodyText>{DAILY_LIMIT_TEXT}</DialogBodyText>
        </DialogBody>
        <DialogFooter>
          <SolidButton size="xl" onPress={() => props.onOpenChange?.(false)}>
            <SolidButtonText>확인했어요</SolidButtonText>
          </SolidButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

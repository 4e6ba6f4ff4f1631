/*
 * Asks for a last confirmation, sends the letter, and then shows in the same dialog that it was
 * sent. On sending, the form's values are first kept as a draft, then turned into the mutation's
 * input and sent. Success removes the draft, records the time and refetches the lists; failure
 * closes the dialog and leaves the draft. The parent owns whether the dialog is open, while
 * whether the letter was sent is known here. The sending goes on when the dialog is closed, so its
 * outcome must find its own way to the person.
 */
import { useApolloClient, useMutation } from '@apollo/client/react';
import { useLocalSearchParams, useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';

import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import {
  Dialog,
  DialogBody,
  DialogBodyText,
  DialogContent,
  DialogFooter,
  DialogHeader,
  DialogHeaderText,
} from '@/design/dialog';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useCurrentUser } from '@/frame/session/current-user';

import { DAILY_LIMIT_TEXT } from '../../daily-limit/daily-limit-dialog';
import { useLastSentLetterActions } from '../../records/last-sent-letter';
import { useDraft } from '../form/use-keep-draft';
import { editModeFormSchema, useEditModeForm } from '../form/edit-mode-form';
import { useMailboxDataContext } from '../mailbox-data';

import { createLetterMutation, refetchLetterLists, toLetterInput } from './send-letter';

/**
 * Shared by the dialog and the message that replaces it when the screen is no longer in front.
 */
const SENT_TITLE = '편지가 접수됐어요';

interface SendLetterDialogProps {
  open: boolean;
  onOpenChange?: (open: boolean) => void;
}

/** Asks, sends, and tells when the letter will arrive. */
export function SendLetterDialog({ open, onOpenChange }: SendLetterDialogProps) {
  // Never goes back to false: the only button left after sending leaves the screen.
  const [isSent, setIsSent] = useState(false);
  const leaveScreen = useLeaveScreen();
  const { send, isSending } = useSendLetter({
    onSent: () => setIsSent(true),
    onOpenChange,
  });

  useEffect(() => {
    // Logs the question when the dialog opens and the completion once it is sent. A closed dialog
    // logs nothing until it opens again.
    if (open) void logEvent(isSent ? LogEvent.pv.letterWriteComplete : LogEvent.pv.letterWriteConfirm);
  }, [open, isSent]);

  return (
    // It closes by its own buttons alone.
    <Dialog open={open}>
      <DialogContent>
        <DialogHeader>
          <DialogHeaderText>{isSent ? SENT_TITLE : '편지를 보낼까요?'}</DialogHeaderText>
        </DialogHeader>
        <DialogBody variant="text">
          <DialogBodyText>
            {isSent
              ? '편지가 브람벨트 우체국으로 보내졌어요. 편지는 다음 날 오후 6시 ~ 8시 사이에 도착해요.'
              : '한 번 보낸 편지는 수정할 수 없어요.'}
          </DialogBodyText>
        </DialogBody>
        {isSent ? (
          <DialogFooter>
            <SolidButton size="xl" onPress={leaveScreen}>
              <SolidButtonText>확인했어요</SolidButtonText>
            </SolidButton>
          </DialogFooter>
        ) : (
          <DialogFooter orientation="horizontal">
            <OutlineButton
              size="xl"
              variant="tertiary"
              className="flex-1"
              onPress={() => onOpenChange?.(false)}
            >
              <OutlineButtonText>취소</OutlineButtonText>
            </OutlineButton>
            <SolidButton size="xl" className="flex-1" isLoading={isSending} onPress={send}>
              <SolidButtonText>보내기</SolidButtonText>
            </SolidButton>
          </DialogFooter>
        )}
      </DialogContent>
    </Dialog>
  );
}

interface SendLetterOptions {
  onSent: () => void;
  onOpenChange: ((open: boolean) => void) | undefined;
}

/**
 * Needs the providers of the form, its draft and the mailboxes above it.
 */
function useSendLetter({ onSent, onOpenChange }: SendLetterOptions) {
  const { secureId } = useLocalSearchParams<{ secureId: string }>();
  const client = useApolloClient();
  const navigation = useNavigation();
  const mailboxes = useMailboxDataContext();
  const userId = useCurrentUser()?.id;
  const { getValues } = useEditModeForm();
  const draft = useDraft();
  const { updateLastSentLetter } = useLastSentLetterActions();
  const [createLetter] = useMutation(createLetterMutation);
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      // This error gets its own message about the daily limit.
      DAILY_LETTER_LIMIT_EXCEEDED_ERROR: () => AlertDialog.warning({ title: DAILY_LIMIT_TEXT }),
    },
  });

  const { submit, isSubmitting } = useSubmitForm({
    schema: editModeFormSchema,
    getValues,
    // The argument holds the parsed values, with trimmed names, and is what goes out. The draft
    // takes the form's raw values, so a letter that fails to go is found again just as it was
    // typed.
    save: async (letter) => {
      // Whatever happens on the way, the letter is still here.
      const kept = draft.keep({ ...getValues() });
      // Awaited before the mutation, which needs its result. If it rejects, nothing has been sent
      // and the draft is still kept.
      const data = await toLetterInput(client, letter, mailboxes);
      // Both handlers are given to one then, so the second answers a failed mutation but not an
      // error thrown by the first. A letter that did go out is thus not reported as failed.
      await createLetter({ variables: { data } }).then(
        ({ data: result }) => {
          // Takes the values kept before sending, so anything written in the meantime differs from
          // them and stays.
          draft.forget(kept);
          // Comes before the dialog is opened again below, so that it opens with the sent text and
          // not the question.
          onSent();
          // Without a user or a result there is nothing to record, but the letter still counts as
          // sent.
          if (userId !== undefined && result) {
            updateLastSentLetter(String(userId), secureId, result.createLetter.createdAt);
          }
          refetchLetterLists(client);
          // Closing the dialog doesn't stop a letter that is on its way.
          if (navigation.isFocused()) onOpenChange?.(true);
          else AlertDialog.success({ title: SENT_TITLE });
        },
        (error: Parameters<typeof handleError>[0]) => {
          // The person is back at the letter, whose text is still in the form, and can send again.
          onOpenChange?.(false);
          handleError(error);
        },
      );
    },
  });
  return { send: submit, isSending: isSubmitting };
}

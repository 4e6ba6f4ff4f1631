/*
 * Draws the bar above the sheet: the receiver's name and a send button while writing, another
 * header while decorating. The button opens the dialog that does the sending. Whether that dialog
 * is open is kept here, above both headers, so it outlives a change of mode.
 */
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import type { EditModeFormValues } from '../records/letter';

import { DecorateHeader } from './decorate/decorate-header';
import { editModeFormSchema, useEditModeFormValue } from './form/edit-mode-form';
import { useMailboxDataContext } from './mailbox-data';
import { useMode } from './mode-store';
import { SendLetterDialog } from './send/send-letter-dialog';

export function Header() {
  const [isSending, setIsSending] = useState(false);
  return (
    <>
      {useMode() === 'edit' ? <EditHeader onSend={() => setIsSending(true)} /> : <DecorateHeader />}
      {/* In both modes: papers can be chosen while a letter is on its way. */}
      <SendLetterDialog open={isSending} onOpenChange={setIsSending} />
    </>
  );
}

/**
 * The title follows the typed name and falls back to the mailbox: an empty 'to' with a mailbox
 * named '민수' gives 'TO 민수'.
 */
function EditHeader({ onSend }: { onSend: () => void }) {
  const { othersMailboxData } = useMailboxDataContext();
  const to = useEditModeFormValue('to');
  // The whole letter is checked at each change, but the header renders again for it only when the
  // answer turns, not at every key.
  const isComplete = useWatch({
    compute: (values: EditModeFormValues) => editModeFormSchema.safeParse(values).success,
  });

  // Sends nothing yet: it opens the dialog that asks first.
  const send = () => {
    onSend();
    Keyboard.dismiss();
  };
  return (
    <PushedAppBar title={`TO ${to || othersMailboxData.name}`}>
      <SendButton isDisabled={!isComplete} onPress={send} />
    </PushedAppBar>
  );
}

function SendButton(props: { isDisabled: boolean; onPress?: () => void }) {
  return (
    <SolidButton size="sm" {...props}>
      <SolidButtonText>발송</SolidButtonText>
    </SolidButton>
  );
}

/** Stands there while there is nothing to write on. */
export function FallbackHeader() {
  // Uses neither the form nor the mailboxes, so it can stand outside their providers. The button
  // has no onPress and stays disabled.
  return (
    <PushedAppBar>
      <SendButton isDisabled />
    </PushedAppBar>
  );
}

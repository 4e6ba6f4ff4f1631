import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarLeftBackButton,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { goBack } from '@/frame/routing/go-back';

import type { EditModeFormValues } from '../records/letter';

import { DecorateHeader } from './decorate/decorate-header';
import { editModeFormSchema, useEditModeFormValue } from './form/edit-mode-form';
import { useMailboxDataContext } from './mailbox-data';
import { useMode } from './mode-store';
import { SendLetterDialog } from './send/send-letter-dialog';

export const Header = () => (useMode() === 'edit' ? <EditHeader /> : <DecorateHeader />);

function EditHeader() {
  const { othersMailboxData } = useMailboxDataContext();
  const to = useEditModeFormValue('to');
  const isComplete = useWatch({
    compute: (values: EditModeFormValues) => editModeFormSchema.safeParse(values).success,
  });
  const [isSending, setIsSending] = useState(false);

  const send = () => {
    setIsSending(true);
    Keyboard.dismiss();
  };
  return (
    <>
      <SubAppBar>
        <SubAppBarLeftBackButton onPress={goBack} />
        <SubAppBarTitle>
          <SubAppBarTitleText>{`TO ${to || othersMailboxData.name}`}</SubAppBarTitleText>
        </SubAppBarTitle>
        <SendButton isDisabled={!isComplete} onPress={send} />
        <SubAppBarDivider />
      </SubAppBar>
      <SendLetterDialog open={isSending} onOpenChange={setIsSending} />
    </>
  );
}

function SendButton(props: { isDisabled: boolean; onPress?: () => void }) {
  return (
    <SubAppBarRight>
      <SolidButton size="sm" {...props}>
        <SolidButtonText>발송</SolidButtonText>
      </SolidButton>
    </SubAppBarRight>
  );
}

/** Stands there while there is nothing to write on. */
export function FallbackHeader() {
  return (
    <SubAppBar>
      <SubAppBarLeftBackButton onPress={goBack} />
      <SendButton isDisabled />
      <SubAppBarDivider />
    </SubAppBar>
  );
}

/*
 * Shows the bar over the letter while papers are tried, with a way to drop the trial and a way to
 * save it. It compares the papers in the trial store with those in the form, and saving copies the
 * first into the second.
 */
import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarLeftCancelButton,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';

import type { EditModeFormValues } from '../../records/letter';
import { useShowFront } from '../flip-state-store';
import { useDraft } from '../form/use-keep-draft';
import { useEditModeForm, useEditModeFormValue } from '../form/edit-mode-form';
import { useModeActions } from '../mode-store';

import { useBackLetterPaper, useFrontLetterPaperId } from './temp-store';

type Back = EditModeFormValues['backLetterPaper'];

/**
 * Photos are compared by uri, anything else by id. Two missing backs are the same, since undefined
 * equals undefined; a photo and a preset differ whatever they hold.
 */
const isSameBack = (one: Back, other: Back) =>
  one?.type === 'custom'
    ? other?.type === 'custom' && one.uri === other.uri
    : other?.type !== 'custom' && one?.id === other?.id;

export function DecorateHeader() {
  const { getValues, setValue } = useEditModeForm();
  const ownFrontId = useEditModeFormValue('frontLetterPaperId');
  const ownBack = useEditModeFormValue('backLetterPaper');
  const frontLetterPaperId = useFrontLetterPaperId();
  const backLetterPaper = useBackLetterPaper();
  const { setMode } = useModeActions();
  const draft = useDraft();
  const showFront = useShowFront();

  // The form is written before the mode returns to edit, because in that mode the trial store
  // takes over the form's papers. The draft names both papers after the spread, so the chosen ones
  // are what it keeps.
  const save = () => {
    setValue('frontLetterPaperId', frontLetterPaperId);
    setValue('backLetterPaper', backLetterPaper);
    draft.keep({ ...getValues(), frontLetterPaperId, backLetterPaper });
    setMode('edit');
    showFront();
  };
  // Cancelling needs no undoing: the form was not touched, and the return to edit mode resets the
  // trial store.
  return (
    <SubAppBar>
      <SubAppBarLeftCancelButton onPress={() => setMode('edit')}>취소</SubAppBarLeftCancelButton>
      <SubAppBarTitle>
        <SubAppBarTitleText>편지 꾸미기</SubAppBarTitleText>
      </SubAppBarTitle>
      <SubAppBarRight>
        <SolidButton
          size="sm"
          isDisabled={frontLetterPaperId === ownFrontId && isSameBack(backLetterPaper, ownBack)}
          onPress={save}
        >
          <SolidButtonText>저장</SolidButtonText>
        </SolidButton>
      </SubAppBarRight>
      <SubAppBarDivider />
    </SubAppBar>
  );
}

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarLeft,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';

import type { EditModeFormValues } from '../../records/letter';
import { useShowFront } from '../flip-state-store';
import { useDraft } from '../form/use-keep-draft';
import { useEditModeForm, useEditModeFormValue } from '../form/edit-mode-form';
import { useModeActions } from '../mode-store';

import { useBackLetterPaper, useFrontLetterPaperId } from './temp-store';

const CANCEL_SLOP = { top: 12, bottom: 12, left: 16, right: 16 };

type Back = EditModeFormValues['backLetterPaper'];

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

  const save = () => {
    setValue('frontLetterPaperId', frontLetterPaperId);
    setValue('backLetterPaper', backLetterPaper);
    draft.keep({ ...getValues(), frontLetterPaperId, backLetterPaper });
    setMode('edit');
    showFront();
  };
  return (
    <SubAppBar>
      <SubAppBarLeft>
        <SlopPressable role="button" hitSlop={CANCEL_SLOP} onPress={() => setMode('edit')}>
          <Text className="text-semantic-text-neutral">취소</Text>
        </SlopPressable>
      </SubAppBarLeft>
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

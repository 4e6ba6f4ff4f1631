/*
 * Draws the app bar of the settings and saves the chosen figures. A press on the button validates
 * the form, sends the selection with the soldier's id from the route, and on success confirms and
 * leaves the screen. When the request fails, the shared error handler takes over and the screen
 * stays open with the selection.
 */
import { useMutation } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';
import { useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { SubAppBar, SubAppBarRight, SubAppBarTitle, SubAppBarTitleText } from '@/design/app-bar/sub-app-bar';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { BackButton } from '@/frame/routing/back-button';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

import { useSelectedPreviewForm } from './selected-preview-form';

/**
 * Asks for the soldier's id and list in return, so that Apollo's cache can update the stored
 * soldier without another query.
 */
const updateSoldierPreviewPropertyTypeListMutation = graphql(`
  mutation UpdateSoldierPreviewPropertyTypeList($data: UpdateSoldierPreviewPropertyTypeListInput!) {
    updateSoldierPreviewPropertyTypeList(data: $data) {
      __typename
      id
      userSoldier {
        id
        previewPropertyTypes
      }
    }
  }
`);

export function Header() {
  const { t } = useTranslation();
  const { id } = useLocalSearchParams<{ id: string }>();
  const { control, handleSubmit } = useSelectedPreviewForm();
  const { isDirty, isValid, isSubmitting } = useFormState({ control });
  const [updatePreviewList] = useMutation(updateSoldierPreviewPropertyTypeListMutation);
  const handleError = useCreateMutationErrorHandler();
  const leaveScreen = useLeaveScreen();

  const save = handleSubmit(async ({ selectedPreviewList }) => {
    const data = { soldierId: Number(id), previewPropertyTypes: selectedPreviewList };
    // The error handler is the second argument of `then`, so it receives a failed request but not
    // an error thrown while confirming or leaving. Awaiting the whole keeps `isSubmitting` true,
    // and the button loading, until the answer is there.
    await updatePreviewList({ variables: { data } }).then(() => {
      AlertDialog.success({ title: t('저장되었어요.') });
      leaveScreen();
    }, handleError);
  });

  return (
    <SubAppBar>
      <BackButton />
      <HeaderTitle />
      <SubAppBarRight>
        <SolidButton size="sm" isDisabled={!isDirty || !isValid} isLoading={isSubmitting} onPress={save}>
          <SolidButtonText>{t('저장')}</SolidButtonText>
        </SolidButton>
      </SubAppBarRight>
    </SubAppBar>
  );
}

/**
 * Stands in while there are no data, outside the form's provider. It must therefore not read the
 * form, which is why it has no save button.
 */
export function FallbackHeader() {
  return (
    <SubAppBar>
      <BackButton />
      <HeaderTitle />
    </SubAppBar>
  );
}

function HeaderTitle() {
  const { t } = useTranslation();
  return (
    <SubAppBarTitle>
      <SubAppBarTitleText>{t('미리보기 항목 설정')}</SubAppBarTitleText>
    </SubAppBarTitle>
  );
}

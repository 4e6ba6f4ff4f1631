/*
 * Puts the request button in the app bar and carries out the sending. The button is enabled while
 * the watched values satisfy the schema. A press goes through handleSubmit to submit and on to
 * save, which uploads the photo, checks the service dates, sends the mutation and discards the
 * draft, in that order. The outcome is told by one of the two dialogs, or by an alert if the user
 * has moved on. The form and the draft store are shared with the rows and with the form provider.
 */
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from 'expo-router';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql, type VariablesOf } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useCurrentUser } from '@/frame/session/current-user';
import { uploadForNewRecord } from '@/frame/upload/upload-image';
import { createSoldier } from '@/service-calendar/create-soldier';
import { getKoreaMidnight } from '@/service-calendar/dates';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';

import { useRequestCelebrityForm } from './request-celebrity-form';
import {
  type CheckedRequest,
  type RequestCelebrityFormValues,
  requestCelebrityFormSchema,
} from './request-celebrity-form-schema';
import {
  DuplicateCelebrityDialog,
  RequestCelebritySuccessDialog,
  useSubmitDialogsActions,
} from './submit-dialogs';
import { useTemporaryRequestCelebrityActions } from './temporary-request-celebrity';

const createCelebrityRegistrationRequestMutation = graphql(`
  mutation CreateCelebrityRegistrationRequest($data: CreateCelebrityRegistrationRequestInput!) {
    createCelebrityRegistrationRequest(data: $data) {
      id
    }
  }
`);

/**
 * Turns a checked request into the mutation's input. The photo's local address is left behind in
 * the rest object and replaced by the uploaded one, and of the category only the id is sent.
 * Keywords become one string: ['a', 'b'] gives 'a,b', an emptied list gives '', and a list that
 * was never filled gives null.
 */
function toInput(
  { celebrityType, keywords, birthDate, startDate, endDate, ...request }: CheckedRequest,
  profileImageUrl: string,
): VariablesOf<typeof createCelebrityRegistrationRequestMutation>['data'] {
  const { name, englishName, birthName, groupName, soldierType } = request;
  return {
    profileImageUrl,
    celebrityCategoryId: celebrityType.id,
    name,
    englishName,
    birthName,
    groupName,
    birthDate: getKoreaMidnight(birthDate).toISOString(),
    soldierType,
    startDate: getKoreaMidnight(startDate).toISOString(),
    endDate: getKoreaMidnight(endDate).toISOString(),
    searchKeyword: keywords?.join(',') ?? null,
  };
}

/** Fails with CUSTOMED_END_DATE_ERROR unless the service ends after its start. */
function checkServiceDates({ soldierType, startDate, endDate }: CheckedRequest) {
  // Called for its error alone; the soldier is thrown away. The dates are converted as in toInput,
  // so the days that are checked are the days that are sent.
  createSoldier(soldierType, {
    startDate: getKoreaMidnight(startDate),
    customedEndDate: getKoreaMidnight(endDate),
    timezone: TIMEZONE_KOREA,
  });
}

export function Header() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const client = useApolloClient();
  const userType = useCurrentUser()?.userType;
  const form = useRequestCelebrityForm();
  // Without a name this watches the whole form, so the header renders again on each change and the
  // button follows what is typed.
  const values = useWatch<RequestCelebrityFormValues>();
  const { setRequestCelebritySuccessDialog, setIsDuplicateCelebrityDialogOpen } = useSubmitDialogsActions();
  const { reset: discardDraft } = useTemporaryRequestCelebrityActions();
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      // The server's code for a celebrity that is registered already.
      USER_ALREADY_UNSUSPENDED_ERROR: () => setIsDuplicateCelebrityDialogOpen(true),
    },
  });

  const { submit, isSubmitting } = useSubmitForm({
    schema: requestCelebrityFormSchema,
    getValues: form.getValues,
    problems: { CUSTOMED_END_DATE_ERROR: '전역일을 올바르게 조정해주세요.' },
    // Receives the request as the schema gives it out, with the names already trimmed.
    save: async (request) => {
      Keyboard.dismiss();
      const profileImageUrl = await uploadForNewRecord(client, request.profileImage);
      // An error here ends save before the mutation is made, so no request is created. Its code is
      // the one that has a text under problems.
      checkServiceDates(request);
      const sending = client.mutate({
        mutation: createCelebrityRegistrationRequestMutation,
        variables: { data: toInput(request, profileImageUrl) },
      });
      // Since handleError is the second argument of then, it deals with a failed mutation only. An
      // error thrown in the first callback, such as the one for an answer without data, rejects
      // save itself.
      await sending.then(({ data }) => {
        if (!data) throw new Error('No request came back');
        // Comes after the server's answer, so a failed request keeps its draft, and before the
        // focus check, so the draft goes whether or not the user is still here.
        discardDraft();
        void logEvent(LogEvent.cl.requestCeleb, { userType });
        // Whoever has left was told of a draft, which is gone now.
        if (!navigation.isFocused()) {
          AlertDialog.success({ title: t('성공적으로 셀럽을 등록 요청했어요') });
          return;
        }
        // The new request's id is handed over along with the open state, as the dialog is rendered
        // below without props and reads what it needs from shared state.
        setRequestCelebritySuccessDialog({
          isOpen: true,
          celebrityRegistrationRequestId: data.createCelebrityRegistrationRequest.id,
        });
      }, handleError);
    },
  });

  return (
    <>
      <RequestAppBar
        isDisabled={!requestCelebrityFormSchema.safeParse(values).success}
        isLoading={isSubmitting}
        // The form has to know of the attempt: from then on it keeps no draft.
        onPress={() => void form.handleSubmit(submit)()}
      />
      <RequestCelebritySuccessDialog />
      <DuplicateCelebrityDialog />
    </>
  );
}

/** Stands there while there is no form. */
export const FallbackHeader = () => <RequestAppBar isDisabled />;

interface RequestAppBarProps {
  isDisabled: boolean;
  isLoading?: boolean;
  onPress?: () => void;
}

/**
 * The props go to the button unchanged. Loading and the press handler are optional because the
 * fallback has neither: it is just the same bar with a disabled button.
 */
function RequestAppBar(props: RequestAppBarProps) {
  const { t } = useTranslation();
  return (
    <PushedAppBar title={t('신규 셀럽')}>
      <SolidButton size="sm" {...props}>
        <SolidButtonText>{t('등록 요청')}</SolidButtonText>
      </SolidButton>
    </PushedAppBar>
  );
}

/*
 * Registers a new leave. The screen wraps the shared fields and the save button in one form
 * provider, so the button can read what the fields wrote without props between them. Saving hands
 * the schema and the current values to the submit hook, whose save callback converts them and runs
 * the mutation. Success closes the screen and shows a message, while failure goes to the error
 * handler.
 */
import { useMutation } from '@apollo/client/react';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { addLeave } from '@/leave/records/cache-edits';
import { vacationManagementTabRestListFragment } from '@/leave/records/leave-fragments';

import { FormBody, SubmitButton, useOffsetAboveSave } from '../form-body';

import {
  CreateVacationFormProvider,
  toVacationInput,
  useVacationForm,
  vacationFormSchema,
} from './vacation-form';
import { VacationFormFields } from './vacation-form-fields';

const createUserVacationMutation = graphql(
  `
    mutation CreateUserVacation($data: CreateUserVacationInput!) {
      createUserVacation(data: $data) {
        id
        ...VacationManagementTabRestListFragment
      }
    }
  `,
  [vacationManagementTabRestListFragment],
);

export function CreateVacationScreen() {
  usePageView(LogEvent.pv.vacaReg);
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title="휴가 등록" />
      <CreateVacationFormProvider>
        <FormBody buttons={<SaveButton />}>
          <VacationFormFields />
        </FormBody>
      </CreateVacationFormProvider>
    </SafeAreaViewFixed>
  );
}

/**
 * A component of its own because the form is read from context: the screen renders the provider
 * and so stands outside it.
 */
function SaveButton() {
  const { getValues } = useVacationForm();
  const leaveScreen = useLeaveScreen();
  const bottomOffset = useOffsetAboveSave();
  const handleError = useCreateMutationErrorHandler({ bottomOffset });
  const [createVacation] = useMutation(createUserVacationMutation, {
    // Adds the new leave to the cache by its id. Without data there is no id, and the cache is
    // left as it is.
    update: (cache, { data }) => data && addLeave(cache, data.createUserVacation.id),
  });

  const { submit, isSubmitting } = useSubmitForm({
    schema: vacationFormSchema,
    getValues,
    bottomOffset,
    save: async (values) => {
      void logEvent(LogEvent.cl.vacaRegComplete);
      // The error handler is the second argument of then, so it receives a failed mutation but not
      // an error thrown in the success callback. After a failure leaveScreen isn't called, and
      // what was typed stays.
      await createVacation({ variables: { data: toVacationInput(values) } }).then(() => {
        leaveScreen();
        AlertDialog.success({ title: '휴가가 등록되었습니다.' });
      }, handleError);
    },
  });

  return <SubmitButton title="저장하기" isLoading={isSubmitting} onPress={submit} />;
}

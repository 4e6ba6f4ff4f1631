/*
 * Changes or deletes a stored leave. The id from the route leads to one query for the leave and
 * the trips that draw from it, and the form is mounted once both are there. The buttons then
 * either send the form's values, after a check against the days already used, or delete the leave
 * and hide its trips in the cache. Both ways close the screen on success and share one error
 * handler.
 */
import { useMutation } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { parseRouteId } from '@/frame/routing/route-id';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { hideTrips } from '@/leave/records/cache-edits';
import {
  editVacationFormFragment,
  usedHistoryFragment,
  vacationManagementTabRestListFragment,
  vacationUpdateAndDeleteButtonFragment,
} from '@/leave/records/leave-fragments';
import { usedHistoryBottomSheetFragment } from '@/leave/records/trip-fragments';

import { FormBody, useOffsetAboveUpdateAndDelete } from '../form-body';
import { UpdateAndDeleteButtons } from '../update-and-delete-buttons';

import { UsedHistoryListItem } from './used-history-list-item';
import {
  EditVacationFormProvider,
  toVacationInput,
  useVacationForm,
  vacationFormSchema,
} from './vacation-form';
import { VacationFormFields } from './vacation-form-fields';

/**
 * Asks for the leave and its trips together, since the trips decide whether the history row
 * appears and which warning the deletion shows.
 */
const editVacationQuery = graphql(
  `
    query GetUserVacationAndUserScheduleListInEditVacation($vacationId: Int!) {
      getUserVacation(vacationId: $vacationId) {
        id
        ...EditVacationFormFragment
        ...UsedHistoryFragment
        ...VacationUpdateAndDeleteButtonFragment
      }
      getUserScheduleList(vacationId: $vacationId) {
        id
        ...UsedHistoryBottomSheetFragment
      }
    }
  `,
  [
    editVacationFormFragment,
    usedHistoryFragment,
    vacationUpdateAndDeleteButtonFragment,
    usedHistoryBottomSheetFragment,
  ],
);

const updateUserVacationMutation = graphql(
  `
    mutation UpdateUserVacation($data: UpdateUserVacationInput!) {
      updateUserVacation(data: $data) {
        ...VacationManagementTabRestListFragment
      }
    }
  `,
  [vacationManagementTabRestListFragment],
);

/**
 * With __typename and id Apollo can find the cached leave and merge isDeleted into it. The
 * optimistic response below has to supply the same three fields.
 */
const deleteUserVacationMutation = graphql(`
  mutation DeleteUserVacation($vacationId: Int!) {
    deleteUserVacation(vacationId: $vacationId) {
      __typename
      id
      isDeleted
    }
  }
`);

export function EditVacationScreen() {
  usePageView(LogEvent.pv.vacaEdit);
  const vacationId = parseRouteId(useLocalSearchParams()['id']);
  // An id that can't be parsed ends here, before the fetcher mounts, so the query runs with a
  // number. The hooks stand above this return because they must run on each render.
  if (vacationId === undefined) return <UnmatchedError />;
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title="휴가 수정" />
      <EditVacationFetcher vacationId={vacationId} />
    </SafeAreaViewFixed>
  );
}

/**
 * Holds back the form until the data has arrived, because the provider takes its default values
 * from the first data it gets and ignores later ones.
 */
function EditVacationFetcher({ vacationId }: { vacationId: number }) {
  const { data, loading, refetch } = useCustomQuery(editVacationQuery, { variables: { vacationId } });
  // After a failure one of the two may be there alone.
  if (!data?.getUserVacation || !data.getUserScheduleList) {
    return <NotThereYet isLoading={loading} onRetry={refetch} />;
  }
  const { getUserVacation: vacation, getUserScheduleList: trips } = data;
  return (
    <EditVacationFormProvider data={vacation}>
      <FormBody buttons={<UpdateAndDeleteButton data={vacation} hasVacationUsage={trips.length > 0} />}>
        <VacationFormFields data={vacation} />
        {trips.length > 0 && <UsedHistoryListItem data={trips} />}
      </FormBody>
    </EditVacationFormProvider>
  );
}

interface UpdateAndDeleteButtonProps {
  data: ResultOf<typeof vacationUpdateAndDeleteButtonFragment>;
  /**
   * Chooses the warning before a deletion: with trips it says that they are deleted too, without
   * them that the leave can't be restored.
   */
  hasVacationUsage: boolean;
}

function UpdateAndDeleteButton({
  data: { id, totalAmount, amount, userVacationUsages },
  hasVacationUsage,
}: UpdateAndDeleteButtonProps) {
  const { getValues } = useVacationForm();
  const leaveScreen = useLeaveScreen();
  const bottomOffset = useOffsetAboveUpdateAndDelete();
  const handleError = useCreateMutationErrorHandler({ bottomOffset });
  const [updateVacation] = useMutation(updateUserVacationMutation);
  // The optimistic response marks the leave as deleted before the server answers. If the mutation
  // fails, Apollo rolls back that optimistic layer, including what update wrote to it.
  const [deleteVacation, { loading: isDeleting }] = useMutation(deleteUserVacationMutation, {
    optimisticResponse: { deleteUserVacation: { __typename: 'UserVacation', id, isDeleted: true } },
    // Runs for the optimistic response and again for the real one, so hiding the same trips twice
    // must do no harm. The ids come from the usages of the leave, not from the queried list of
    // trips.
    update: (cache) =>
      hideTrips(
        cache,
        userVacationUsages.map(({ userScheduleId }) => userScheduleId),
      ),
  });

  const { submit, isSubmitting } = useSubmitForm({
    schema: vacationFormSchema,
    getValues,
    bottomOffset,
    save: async (values) => {
      void logEvent(LogEvent.cl.vacaEditComplete);
      // The stored total minus what remains is the number of days used. With 10 in total and 7
      // remaining, 3 are used: a new total of 2 is refused, while 3 passes and leaves none.
      if (values.totalAmount < totalAmount - amount) {
        AlertDialog.warning({
          title: '등록된 휴가 일수보다 적은 휴가 일수로 수정할 수 없어요.',
          bottomOffset,
        });
        // Ends the save without a request or leaving the screen, so the number can be corrected
        // under the warning.
        return;
      }
      // The update takes the same input as a new leave plus the id. An expiry date of null is left
      // out of it, which is how a stored one is removed.
      await updateVacation({ variables: { data: { vacationId: id, ...toVacationInput(values) } } }).then(
        () => {
          leaveScreen();
          AlertDialog.success({ title: '휴가가 수정되었습니다.' });
        },
        handleError,
      );
    },
  });

  const remove = () => {
    void logEvent(LogEvent.cl.vacaDelete);
    // Leaves the screen after the real answer, not after the optimistic one, so a failure is still
    // reported above the buttons.
    return deleteVacation({ variables: { vacationId: id } }).then(() => {
      leaveScreen();
      AlertDialog.success({ title: '휴가가 삭제되었습니다.' });
    }, handleError);
  };

  return (
    <UpdateAndDeleteButtons
      isUpdating={isSubmitting}
      onUpdate={submit}
      isDeleting={isDeleting}
      onDelete={remove}
      question="휴가를 삭제할까요?"
      consequence={
        hasVacationUsage
          ? '해당 휴가로 등록된 일정도 함께 삭제돼요.'
          : '등록된 휴가 정보가 사라지며, 삭제하면 다시 복구할 수 없어요.'
      }
    />
  );
}

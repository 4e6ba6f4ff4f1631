/*
 * Changes or deletes a trip that is already planned. The route id is parsed first, then the trip
 * is fetched, and only then does the form mount with the trip's values as its defaults. The same
 * trip also goes to the fields and the buttons, so its stored usages stay at hand while the form's
 * values move away from them. Either mutation hands the ids of those usages to giveDaysBack for
 * the cache, then leaves the screen and shows a notice.
 */
import { useMutation } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useBottomOffsetWithNavigationBar } from '@/design/toast/alert-dialog-and-toast';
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
import { useIsPreviousRouteTabPage } from '@/frame/routing/use-is-previous-route-tab-page';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { drawDays, giveDaysBack } from '@/leave/records/cache-edits';
import {
  editScheduleFragment,
  vacationScheduleListInVacationHomeFragment,
  type vacationScheduleUpdateAndDeleteButtonFragment,
} from '@/leave/records/trip-fragments';

import { FormBody, useOffsetAboveUpdateAndDelete } from '../form-body';
import { UpdateAndDeleteButtons } from '../update-and-delete-buttons';

import {
  EditScheduleFormProvider,
  toScheduleInput,
  useScheduleForm,
  useTotalDays,
  vacationScheduleFormSchema,
} from './schedule-form';
import { useScheduleErrorHandler } from './use-schedule-error-handler';
import { VacationScheduleFormFields } from './vacation-schedule-form-fields';

const editScheduleQuery = graphql(
  `
    query GetUserScheduleInEditSchedule($scheduleId: Int!) {
      getUserSchedule(scheduleId: $scheduleId) {
        id
        ...EditScheduleFragment
      }
    }
  `,
  [editScheduleFragment],
);

const updateUserScheduleMutation = graphql(
  `
    mutation UpdateUserSchedule($data: UpdateUserScheduleInput!) {
      updateUserSchedule(data: $data) {
        ...UserScheduleListInVacationHomeFragment
      }
    }
  `,
  [vacationScheduleListInVacationHomeFragment],
);

/**
 * With __typename and id in the answer, Apollo's default cache finds the stored trip and sets
 * isDeleted on it. The entry is marked, not evicted.
 */
const deleteUserScheduleMutation = graphql(`
  mutation DeleteUserSchedule($scheduleId: Int!) {
    deleteUserSchedule(scheduleId: $scheduleId) {
      __typename
      id
      isDeleted
    }
  }
`);

export function EditVacationScheduleScreen() {
  usePageView(LogEvent.pv.vacaSchedEdit);
  const scheduleId = parseRouteId(useLocalSearchParams()['id']);
  // Stops before the fetcher mounts, so the query never runs without the number that it requires.
  // The hooks stand above this return because their order has to be the same on every render.
  if (scheduleId === undefined) return <UnmatchedError />;
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title="휴가 일정 수정" />
      <EditScheduleDataFetcher scheduleId={scheduleId} />
    </SafeAreaViewFixed>
  );
}

function EditScheduleDataFetcher({ scheduleId }: { scheduleId: number }) {
  const { data, loading, refetch } = useCustomQuery(editScheduleQuery, { variables: { scheduleId } });
  const trip = data?.getUserSchedule;
  if (!trip) return <NotThereYet isLoading={loading} onRetry={refetch} />;
  // The form reads the trip once, whereas the fields and the buttons get each newer version of it.
  return (
    <EditScheduleFormProvider data={trip}>
      <FormBody buttons={<UpdateAndDeleteButton data={trip} />}>
        <VacationScheduleFormFields trip={trip} />
      </FormBody>
    </EditScheduleFormProvider>
  );
}

interface UpdateAndDeleteButtonProps {
  data: ResultOf<typeof vacationScheduleUpdateAndDeleteButtonFragment>;
}

function UpdateAndDeleteButton({ data: { id, userVacationUsages } }: UpdateAndDeleteButtonProps) {
  const { getValues } = useScheduleForm();
  const total = useTotalDays();
  const leaveScreen = useLeaveScreen();
  const bottomOffset = useOffsetAboveUpdateAndDelete();
  const handleUpdateError = useScheduleErrorHandler(bottomOffset);
  const handleDeleteError = useCreateMutationErrorHandler({ bottomOffset });

  // Ids of the usages that tie this trip to its leaves, not of the leaves themselves. They come
  // from the loaded trip, because the form's values only know vacationId.
  const usageIds = userVacationUsages.map((usage) => usage.id);
  const [updateSchedule] = useMutation(updateUserScheduleMutation, {
    update: (cache, { data }) => {
      if (!data) return;
      // The usages from before the change are given back, then the updated trip is drawn; either
      // step alone would leave the balance wrong. A leave with 3 days left, of which the trip had
      // drawn 2 and now draws 4, ends at 3 + 2 - 4 = 1.
      giveDaysBack(cache, usageIds);
      drawDays(cache, data.updateUserSchedule);
    },
  });
  // Apollo runs update at once with the optimistic answer, on a layer of its own, and drops that
  // layer when the server answers. On success update runs again on the real data, so the days
  // don't come back twice; on failure the balances are as before.
  const [deleteSchedule, { loading: isDeleting }] = useMutation(deleteUserScheduleMutation, {
    optimisticResponse: { deleteUserSchedule: { __typename: 'UserSchedule', id, isDeleted: true } },
    update: (cache) => giveDaysBack(cache, usageIds),
  });

  const offsetAboveTabs = useBottomOffsetWithNavigationBar();
  // Read while this screen is still open, since the previous route is the one that shows once it
  // has been left.
  const isAboveTabs = useIsPreviousRouteTabPage();
  // Off the tab pages the offset is left out altogether, as spreading false adds no key, and the
  // dialog's own default applies.
  const leaveWith = (title: string) => {
    leaveScreen();
    AlertDialog.success({ title, ...(isAboveTabs && { bottomOffset: offsetAboveTabs }) });
  };

  const { submit, isSubmitting } = useSubmitForm({
    schema: vacationScheduleFormSchema,
    getValues,
    bottomOffset,
    // Sends the full list of usages, not the differences. A leave that was taken out is simply
    // absent from it, and one set to 0 days is still included.
    save: async (values) => {
      void logEvent(LogEvent.cl.vacaSchedEditComplete);
      await updateSchedule({ variables: { data: { scheduleId: id, ...toScheduleInput(values) } } }).then(
        () => leaveWith('휴가 일정이 수정되었습니다.'),
        handleUpdateError,
      );
    },
  });

  // Handling the failure inside then makes the returned promise fulfil either way, unless a
  // callback throws. The buttons wait for it to close their sheet.
  const remove = () => {
    void logEvent(LogEvent.cl.vacaSchedDelete);
    return deleteSchedule({ variables: { scheduleId: id } }).then(
      () => leaveWith('휴가 일정이 삭제되었습니다.'),
      handleDeleteError,
    );
  };

  // A total of 0 blocks only the update; the trip can still be deleted.
  return (
    <UpdateAndDeleteButtons
      isUpdateDisabled={total === 0}
      isUpdating={isSubmitting}
      onUpdate={submit}
      isDeleting={isDeleting}
      onDelete={remove}
      question="휴가 일정을 삭제할까요?"
      consequence="등록된 휴가 정보가 사라지며, 삭제하면 다시 복구할 수 없어요."
    />
  );
}

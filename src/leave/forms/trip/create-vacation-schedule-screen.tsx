/*
 * Plans a new trip: loads the leaves, finds out whether there is one to draw from, and mounts the
 * form or an invitation to register a leave. The form's values live in the provider around it, so
 * SaveButton has to be rendered inside that provider to read them. A successful save adds the trip
 * to the Apollo cache, leaves the screen and then shows a notice, while a refused one keeps the
 * form open with its values.
 */
import { useMutation } from '@apollo/client/react';
import { useLocalSearchParams, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { MAXIMUM_DATE, MINIMUM_DATE } from '@/design/date/bounds';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useBottomOffsetWithNavigationBar } from '@/design/toast/alert-dialog-and-toast';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { addTrip } from '@/leave/records/cache-edits';
import { availableVacationListFragment } from '@/leave/records/leave-fragments';
import {
  vacationScheduleListInVacationDashboardFragment,
  vacationScheduleListInVacationHomeFragment,
} from '@/leave/records/trip-fragments';

import { dayOnDevice, isDay } from '@/service-calendar/day-keys';

import { FormBody, SubmitButton, useOffsetAboveSave } from '../form-body';

import { isUsable } from './offered-leaves';
import {
  CreateScheduleFormProvider,
  toScheduleInput,
  useScheduleForm,
  useTotalDays,
  vacationScheduleFormSchema,
} from './schedule-form';
import { useScheduleErrorHandler } from './use-schedule-error-handler';
import { VacationScheduleFormFields } from './vacation-schedule-form-fields';

const getAvailableVacationQuery = graphql(
  `
    query GetAvailableVacation {
      getUserVacationList {
        id
        ...AvailableVacationListFragment
      }
    }
  `,
  [availableVacationListFragment],
);

/**
 * Asks for the fields of both list fragments, so that the answer itself holds what addTrip is
 * given for the cache.
 */
const createUserScheduleMutation = graphql(
  `
    mutation CreateUserSchedule($data: CreateUserScheduleInput!) {
      createUserSchedule(data: $data) {
        id
        ...UserScheduleListInVacationHomeFragment
        ...UserScheduleListInVacationDashboardFragment
      }
    }
  `,
  [vacationScheduleListInVacationHomeFragment, vacationScheduleListInVacationDashboardFragment],
);

export function CreateVacationScheduleScreen() {
  usePageView(LogEvent.pv.vacaSchedReg);
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title="휴가 일정 등록" />
      <AvailableVacationDataFetcher />
    </SafeAreaViewFixed>
  );
}

function AvailableVacationDataFetcher() {
  const { dateString } = useLocalSearchParams();
  const { data, loading, refetch } = useCustomQuery(getAvailableVacationQuery);
  const leaves = data?.getUserVacationList;

  // A form that has begun stays: saving it may draw the last day there is.
  const [canPlan, setCanPlan] = useState(false);
  // Setting state during render makes React render this component again at once, and the !canPlan
  // check keeps that from looping. The flag only goes from false to true: if a save draws the last
  // 2 days of the only leave, no leave is usable any more, yet the form stays mounted.
  if (!canPlan && leaves?.some(isUsable)) setCanPlan(true);

  // Without an answer, leaves is undefined and the wait or the retry shows. An empty list is an
  // answer: it passes this check and ends at the next one.
  if (!leaves) return <NotThereYet isLoading={loading} onRetry={refetch} />;
  if (!canPlan) return <AvailableVacationEmpty onReturn={refetch} />;
  // The provider takes dateString on its first render only, so a later change of the parameter
  // doesn't move the chosen day.
  return (
    <CreateScheduleFormProvider dateString={readDateString(dateString)}>
      <FormBody buttons={<SaveButton />}>
        <VacationScheduleFormFields />
      </FormBody>
    </CreateScheduleFormProvider>
  );
}

/** The day in the address, which can come from a link: only one that could be picked here, too. */
function readDateString(dateString: string | string[] | undefined) {
  // A repeated parameter arrives as an array and counts as no day. isDay has to come first,
  // because the comparison below relies on the shape of a day key.
  if (typeof dateString !== 'string' || !isDay(dateString)) return null;
  // Day keys are year, month and day with leading zeros, so comparing them as text gives their
  // order in time: "2024-02-09" sorts before "2024-02-10". Both bounds are allowed themselves.
  const isPickable = dayOnDevice(MINIMUM_DATE) <= dateString && dateString <= dayOnDevice(MAXIMUM_DATE);
  return isPickable ? dateString : null;
}

/**
 * Stands for every case without a usable leave: none registered, none with days left, or all of
 * them expired or deleted. Once a refetch brings a usable one, the parent's flag flips and the
 * form takes this view's place.
 */
function AvailableVacationEmpty({ onReturn }: { onReturn: () => Promise<unknown> }) {
  const navigation = useNavigation();
  const openScreen = useOpenScreen();
  // As an effect event it calls the latest onReturn without being a dependency, so the listener
  // isn't added anew on each render. A failed refetch is dropped here; the view stays and the next
  // focus tries again.
  const refresh = useEffectEvent(() => void onReturn().catch(() => undefined));
  // A leave may have been registered meanwhile.
  useEffect(() => navigation.addListener('focus', () => refresh()), [navigation]);

  return (
    <FullScreenCentered className="z-0 gap-4">
      <DotsBear />
      <View className="items-center gap-1">
        <Text className="font-semibold text-title1">새로운 휴가를 등록해주세요</Text>
        <Text className="text-semantic-text-alternative">등록된 모든 휴가가 사용됐어요.</Text>
      </View>
      <SolidButton size="lg" onPress={() => openScreen('/vacation/management/create')}>
        <SolidButtonText>등록하기</SolidButtonText>
      </SolidButton>
    </FullScreenCentered>
  );
}

function SaveButton() {
  const { getValues } = useScheduleForm();
  const total = useTotalDays();
  const leaveScreen = useLeaveScreen();
  const bottomOffset = useOffsetAboveSave();
  // Two offsets for two moments: errors appear while the save button is still on screen, the
  // success notice after the screen has been left.
  const offsetAboveTabs = useBottomOffsetWithNavigationBar();
  const handleError = useScheduleErrorHandler(bottomOffset);
  // There is no optimistic response, so this runs once, with the server's answer, and before the
  // promise of createSchedule resolves. The trip is therefore in the cache by the time the screen
  // is left.
  const [createSchedule] = useMutation(createUserScheduleMutation, {
    update: (cache, { data }) => data && addTrip(cache, data.createUserSchedule),
  });

  const { submit, isSubmitting } = useSubmitForm({
    schema: vacationScheduleFormSchema,
    getValues,
    bottomOffset,
    // The event is logged before the request, so refused attempts count too. handleError is the
    // second argument of then: it gets a failed mutation, not an error thrown by the success
    // callback.
    save: async (values) => {
      void logEvent(LogEvent.cl.vacaSchedRegComplete);
      await createSchedule({ variables: { data: toScheduleInput(values) } }).then(() => {
        leaveScreen();
        AlertDialog.success({ title: '휴가 일정이 등록되었습니다.', bottomOffset: offsetAboveTabs });
      }, handleError);
    },
  });

  // Only missing days disable the button. A missing start date is left to the schema, which has a
  // message for it.
  return <SubmitButton title="저장하기" isDisabled={total === 0} isLoading={isSubmitting} onPress={submit} />;
}

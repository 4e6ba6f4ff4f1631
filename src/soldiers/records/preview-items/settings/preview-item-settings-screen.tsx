/*
 * Builds the screen on which a soldier's preview figures are chosen, from the id in the route down
 * to the form. The route checks the id, the fetcher loads the data and shows a loading or retry
 * view until they arrive, and the providers then share them with the header and the two lists.
 * Whether the soldier is the user's own is settled before the query, because it decides both what
 * is loaded and which figures are offered.
 */
import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useIsLowWindow } from '@/design/scroll/use-is-low-window';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { parseRouteId } from '@/frame/routing/route-id';

import { useIsRepresentative } from '../../representative';
import {
  IsRepresentativeSoldierContext,
  SoldierProvider,
  soldierProviderFragment,
} from '../../soldier-context';
import {
  vacationScheduleDataContextFragment,
  VacationScheduleDataProvider,
} from '../vacation-schedule-data-context';

import { AddablePreview } from './addable-preview';
import { Guide } from './guide';
import { FallbackHeader, Header } from './header';
import { selectedPreviewFormContextFragment, SelectedPreviewFormProvider } from './selected-preview-form';
import { SelectedPreviewList } from './selected-preview-list';

/**
 * The user's schedule is asked for only with the user's own soldier, as the leave figures that
 * need it are not offered for others.
 */
const getPreviewItemSettingsScreenQuery = graphql(
  `
    query GetPreviewItemSettingsScreen($soldierId: Int!, $isRepresentativeSoldier: Boolean!) {
      getSoldier(soldierId: $soldierId) {
        id
        ...SoldierProviderFragment
        ...SelectedPreviewFormContextFragment
      }
      getUserScheduleList @include(if: $isRepresentativeSoldier) {
        id
        ...VacationScheduleDataContextFragment
      }
    }
  `,
  [soldierProviderFragment, selectedPreviewFormContextFragment, vacationScheduleDataContextFragment],
);

export function PreviewItemSettingsRoute() {
  const soldierId = parseRouteId(useLocalSearchParams()['id']);
  // An id that cannot be read ends here, so the fetcher, whose hooks need a number, is not mounted
  // and no query is sent.
  if (soldierId === undefined) return <UnmatchedError />;
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PreviewItemSettingsScreenDataFetcher soldierId={soldierId} />
    </SafeAreaViewFixed>
  );
}

function PreviewItemSettingsScreenDataFetcher({ soldierId }: { soldierId: number }) {
  const isRepresentativeSoldier = useIsRepresentative(soldierId);
  const { data, loading, refetch } = useCustomQuery(getPreviewItemSettingsScreenQuery, {
    variables: { soldierId, isRepresentativeSoldier },
  });
  // Asks for data and not for `loading`, so a screen that has its data stays up, with the form in
  // it, while a query runs again.
  if (!data) {
    return (
      <>
        <FallbackHeader />
        <NotThereYet isLoading={loading} onRetry={refetch} />
      </>
    );
  }
  // When the soldier becomes the user's own or ceases to be, the key changes and everything below
  // is mounted anew with the matching set of figures.
  return (
    <IsRepresentativeSoldierContext value={{ isRepresentativeSoldier }}>
      {/* The form reads its first choice once, and which figures count depends on this. */}
      <PreviewItemSettingsScreen key={String(isRepresentativeSoldier)} data={data} />
    </IsRepresentativeSoldierContext>
  );
}

function Body() {
  // The chosen figures leave too little room then for a list with a scroller of its own.
  const isLow = useIsLowWindow();
  // Just one of the two scrolls at a time: in a low window the outer view moves everything,
  // otherwise the list of addable figures moves alone.
  return (
    <ScrollIfLow isLow={isLow}>
      <Guide />
      <SelectedPreviewList />
      <View className="h-[15px] bg-semantic-background-neutral" />
      <AddablePreview isScrollEnabled={!isLow} />
    </ScrollIfLow>
  );
}

function PreviewItemSettingsScreen({ data }: { data: ResultOf<typeof getPreviewItemSettingsScreenQuery> }) {
  // The order of nesting matters. The header and the lists read the form, so both stand inside its
  // provider, and the addable list also needs the soldier from further out. The schedule is absent
  // from the answer when the query left it out, and an empty list takes its place.
  return (
    <SoldierProvider data={data.getSoldier}>
      <VacationScheduleDataProvider data={data.getUserScheduleList ?? []}>
        <SelectedPreviewFormProvider data={data.getSoldier}>
          <Header />
          <Body />
        </SelectedPreviewFormProvider>
      </VacationScheduleDataProvider>
    </SoldierProvider>
  );
}

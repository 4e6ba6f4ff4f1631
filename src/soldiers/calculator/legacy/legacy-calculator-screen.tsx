/*
 * Fetches the soldiers and, once there is at least one to page through, builds the calculator
 * around them. The same array feeds the page context, the header and the list, so an index means
 * the same soldier in each. As long as there is nobody to show, a bare header and a placeholder
 * stand in.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { editSoldierFormProviderFragment } from '@/soldiers/records/form/soldier-form';
import { FocusStatusProvider } from '@/soldiers/status/focus-status';
import { getPagedSoldiers } from '@/soldiers/status/paged-soldiers';

import { BannerAd } from '../banner-ad';
import { CaptureViewRefContext } from '../capture-view-ref-context';
import { ConfettiProvider } from '../confetti';
import { useIsNewUserContext } from '../new-user';
import { CalculatorScreenPageContextProvider, calculatorScreenPageContextFragment } from '../page-context';
import { useScreenCaptureCallback } from '../use-screen-capture-callback';

import { FallbackHeader, Header, headerFragment } from './header';
import { NewCalculatorDialog } from './new-calculator-dialog';
import { soldierProviderFragment } from './soldier-context';
import { SoldierList } from './soldier-list';

/**
 * Gathers what the header, the page context and other readers of a soldier ask for, so that one
 * query serves them all. A fragment spread here must also be listed in the array below, from which
 * graphql takes its definition and types.
 */
const soldierListInHomePageFragment = graphql(
  `
    fragment SoldierListInHomePageFragment on SoldierV2 {
      id
      isDeleted
      userSoldier {
        id
        order
      }
      ...HeaderFragment
      ...SoldierProviderFragment
      ...CalculatorScreenPageContextFragment
      ...EditSoldierFormProviderFragment
    }
  `,
  [
    headerFragment,
    soldierProviderFragment,
    calculatorScreenPageContextFragment,
    editSoldierFormProviderFragment,
  ],
);

const getSoldierListInHomePageQuery = graphql(
  `
    query GetSoldierListInHomePage {
      getSoldierList {
        id
        ...SoldierListInHomePageFragment
      }
    }
  `,
  [soldierListInHomePageFragment],
);

export function LegacyCalculatorScreenDataFetcher() {
  const { data, loading, refetch } = useCustomQuery(getSoldierListInHomePageQuery);
  // Missing data reads as an empty list, so loading and failure take the same path as having no
  // soldiers.
  const soldiers = getPagedSoldiers(readFragment(soldierListInHomePageFragment, data?.getSoldierList ?? []));
  // Another number of soldiers means other pages: the pager starts afresh.
  if (soldiers.length > 0) return <LegacyCalculator key={soldiers.length} data={soldiers} />;

  // A retry is offered only while no data has come. A list that did arrive but leaves nobody to
  // show gets none.
  return (
    <View className="flex-1">
      <FallbackHeader />
      <NotThereYet isLoading={loading} {...(!data && { onRetry: refetch })} />
    </View>
  );
}

function LegacyCalculator({ data }: { data: ResultOf<typeof soldierListInHomePageFragment>[] }) {
  // Refers to the view around the soldier list alone: the header is its sibling, so a capture
  // contains no buttons. That view sets collapsable to false because Android may otherwise flatten
  // it away, leaving no native view to capture.
  const captureViewRef = useRef<View>(null);
  const isNewUser = useIsNewUserContext();
  useScreenCaptureCallback(() => {
    void logEvent(LogEvent.event.captureCalculator, { is_new_calculator: false, is_new_user: isNewUser });
  });

  // The dialog has to stay inside FocusStatusProvider, whose status it reads. The header is
  // positioned absolutely over the list and takes no height from it.
  return (
    <FocusStatusProvider>
      <ConfettiProvider>
        <BannerAd />
        <CalculatorScreenPageContextProvider data={data}>
          <CaptureViewRefContext value={{ captureViewRef }}>
            <View className="flex-1">
              <View className="absolute inset-x-0 top-0 z-[1]">
                <Header data={data} />
              </View>
              <View ref={captureViewRef} collapsable={false} className="flex-1 bg-semantic-static-white">
                <SoldierList data={data} />
              </View>
            </View>
          </CaptureViewRefContext>
        </CalculatorScreenPageContextProvider>
      </ConfettiProvider>
      <NewCalculatorDialog />
    </FocusStatusProvider>
  );
}

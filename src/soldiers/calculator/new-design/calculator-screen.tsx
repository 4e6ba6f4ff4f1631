/*
 * Loads the soldiers and schedules with one query and builds the new calculator screen from them.
 * CalculatorScreenDataFetcher decides between a fallback and the real screen; Calculator then sets
 * up the focus, confetti and page contexts around header, banner, pager and percent button.
 * Header, pager and button receive the same `soldiers` array, and the shared page number indexes
 * into it, so they have to keep getting the same list in the same order.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import {
  VacationScheduleDataProvider,
  vacationScheduleDataContextFragment,
} from '@/soldiers/records/preview-items/vacation-schedule-data-context';
import { FocusStatusProvider } from '@/soldiers/status/focus-status';
import { getPagedSoldiers } from '@/soldiers/status/paged-soldiers';

import { BannerAd } from '../banner-ad';
import { ConfettiProvider } from '../confetti';
import { useIsNewUserContext } from '../new-user';
import { CalculatorScreenPageContextProvider, calculatorScreenPageContextFragment } from '../page-context';
import { useScreenCaptureCallback } from '../use-screen-capture-callback';

import { FallbackHeader, Header, headerInCalculatorPageFragment } from './header';
import { getPercentViewButtonPaddingBottom } from './page-layout';
import { PercentViewButton, percentViewButtonFragment } from './percent-view-button';
import { soldierProviderInCalculatorPageFragment } from './soldier-context';
import { SoldierList } from './soldier-list';
import { soldierListItemFragment } from './soldier-list-item';
import { ThemeProviderFragment } from './theme-provider';

/**
 * Spreads the fragments of the components below, so one query fetches what they need. The fields
 * named directly are the ones readable here after unmasking; the spread ones stay masked until
 * each component reads its own fragment.
 */
const soldierListInCalculatorPageFragment = graphql(
  `
    fragment SoldierListInCalculatorPageFragment on SoldierV2 {
      id
      isDeleted
      userSoldier {
        id
        order
      }
      ...HeaderInCalculatorPageFragment
      ...ThemeProviderFragment
      ...SoldierProviderInCalculatorPageFragment
      ...SoldierListItemFragment
      ...PercentViewButtonFragment
      ...CalculatorScreenPageContextFragment
    }
  `,
  [
    headerInCalculatorPageFragment,
    ThemeProviderFragment,
    soldierProviderInCalculatorPageFragment,
    soldierListItemFragment,
    percentViewButtonFragment,
    calculatorScreenPageContextFragment,
  ],
);

const getCalculatorScreenQuery = graphql(
  `
    query GetCalculatorScreenQuery {
      getSoldierList {
        id
        ...SoldierListInCalculatorPageFragment
      }
      getUserScheduleList {
        id
        ...VacationScheduleDataContextFragment
      }
    }
  `,
  [soldierListInCalculatorPageFragment, vacationScheduleDataContextFragment],
);

/** The calculator in its new design. */
export function CalculatorScreenDataFetcher() {
  const { data, loading, refetch } = useCustomQuery(getCalculatorScreenQuery);
  // The empty list stands in until data arrives, so getPagedSoldiers can run on every render.
  const soldiers = getPagedSoldiers(
    readFragment(soldierListInCalculatorPageFragment, data?.getSoldierList ?? []),
  );

  // Two cases end here. Without data, whether still loading or failed, `refetch` is offered as a
  // retry. With data but no soldier to page through, there is nothing to retry and onRetry is left
  // out. The header must be FallbackHeader, because Header reads the page context that only
  // Calculator provides.
  if (!data || soldiers.length === 0) {
    return (
      <>
        <FallbackHeader />
        <NotThereYet isLoading={loading} {...(!data && { onRetry: refetch })} />
      </>
    );
  }
  // With another number of soldiers the pages are other ones.
  return <Calculator key={soldiers.length} soldiers={soldiers} trips={data.getUserScheduleList ?? []} />;
}

/**
 * `soldiers` is the already paged list and is not empty, since the fetcher returns earlier
 * otherwise.
 */
interface CalculatorProps {
  soldiers: readonly ResultOf<typeof soldierListInCalculatorPageFragment>[];
  trips: ResultOf<typeof getCalculatorScreenQuery>['getUserScheduleList'];
}

function Calculator({ soldiers, trips }: CalculatorProps) {
  // The inset picks the padding under the percent button through the same function that
  // getCalculatorPartHeights subtracts. Changing the padding in one place only would make the
  // pages taller or shorter than the room they really have.
  const { bottom } = useSafeAreaInsets();
  const isNewUser = useIsNewUserContext();
  // The log call is not awaited; `void` marks the promise as deliberately left alone.
  useScreenCaptureCallback(() => {
    void logEvent(LogEvent.event.captureCalculator, { is_new_calculator: true, is_new_user: isNewUser });
  });

  return (
    <FocusStatusProvider>
      <ConfettiProvider>
        <CalculatorScreenPageContextProvider data={soldiers}>
          <View className="flex-1">
            <Header data={soldiers} />
            <BannerAd />
            <VacationScheduleDataProvider data={trips}>
              <SoldierList data={soldiers} />
            </VacationScheduleDataProvider>
            <View
              className="items-center"
              style={{ paddingBottom: getPercentViewButtonPaddingBottom({ safeAreaBottom: bottom }) }}
            >
              <PercentViewButton data={soldiers} />
            </View>
          </View>
        </CalculatorScreenPageContextProvider>
      </ConfettiProvider>
    </FocusStatusProvider>
  );
}

/*
 * Loads one soldier by the id in the address and shows the full-screen percentage. The screen logs
 * the page view and parses the id; the fetcher then draws the soldier, the loading state or the
 * error.
 */
import { useLocalSearchParams } from 'expo-router';

import { SubAppBar } from '@/design/app-bar/sub-app-bar';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { parseRouteId } from '@/frame/routing/route-id';
import { BackButton } from '@/frame/routing/back-button';

import { ViewPercent, viewPercentFragment } from './view-percent';

const getSoldierQuery = graphql(
  `
    query GetSoldier($soldierId: Int!) {
      getSoldier(soldierId: $soldierId) {
        id
        ...ViewPercentFragment
      }
    }
  `,
  [viewPercentFragment],
);

export function ViewPercentScreen() {
  usePageView(LogEvent.pv.mainPercent);
  // An address without a proper id asks for nobody, and gets the error.
  return <ViewPercentFetcher soldierId={parseRouteId(useLocalSearchParams()['id']) ?? 0} />;
}

function ViewPercentFetcher({ soldierId }: { soldierId: number }) {
  const { data, loading, refetch } = useCustomQuery(getSoldierQuery, { variables: { soldierId } });
  // Comes before the check of loading, so a soldier at hand is shown even while a request is
  // running.
  if (data?.getSoldier) return <ViewPercent data={data.getSoldier} />;
  if (loading) return <NotThereYet isLoading />;
  // Loading has ended without a soldier. The bar gives a way back, and a retry runs the same query
  // again.
  return (
    <SafeAreaViewFixed>
      <SubAppBar>
        <BackButton />
      </SubAppBar>
      <NotThereYet isLoading={false} onRetry={refetch} />
    </SafeAreaViewFixed>
  );
}

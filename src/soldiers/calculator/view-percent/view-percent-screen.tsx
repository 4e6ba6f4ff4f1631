import { useLocalSearchParams } from 'expo-router';

import { SubAppBar, SubAppBarLeftBackButton } from '@/design/app-bar/sub-app-bar';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Spinner } from '@/design/spinner';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';
import { parseRouteId } from '@/frame/routing/route-id';
import { goBack } from '@/frame/routing/go-back';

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
  if (data?.getSoldier) return <ViewPercent data={data.getSoldier} />;
  if (loading) {
    return (
      <FullScreenCentered className="z-0">
        <Spinner />
      </FullScreenCentered>
    );
  }
  return (
    <SafeAreaViewFixed>
      <SubAppBar>
        <SubAppBarLeftBackButton onPress={() => goBack()} />
      </SubAppBar>
      <FullScreenCentered className="z-0">
        <CommonError onPress={() => refetch()} />
      </FullScreenCentered>
    </SafeAreaViewFixed>
  );
}

import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { parseRouteId } from '@/frame/routing/route-id';

import { CelebrityHeader } from './celebrity-header';
import { CheerMessageCreateButtonContainer } from './cheer-message-create-button';
import { DashboardAndCheerMessageListFetcher } from './dashboard-and-cheer-message-list-fetcher';

/** A celebrity's page: how the service goes, how much the fans cheer, and what they write. */
export function CelebrityScreen() {
  usePageView(LogEvent.pv.celebrityDetail);
  const { id, categoryId } = useLocalSearchParams();
  const celebrityId = parseRouteId(id);
  if (celebrityId === undefined) return <UnmatchedError />;
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      {/* A link can lead from one celebrity to the next on this same screen. */}
      <View key={celebrityId} className="flex-1">
        <CelebrityHeader celebrityId={celebrityId} />
        <DashboardAndCheerMessageListFetcher
          celebrityId={celebrityId}
          celebrityCategoryId={parseRouteId(categoryId) ?? null}
        />
        <CheerMessageCreateButtonContainer celebrityId={celebrityId} />
      </View>
    </SafeAreaViewFixed>
  );
}

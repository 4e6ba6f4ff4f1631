import { useLocalSearchParams } from 'expo-router';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { SheetHost } from '@/design/sheet/sheet-host';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { parseRouteId } from '@/frame/routing/route-id';

import { CelebrityHeader } from './celebrity-header';
import { CheerMessageCreateButtonContainer } from './cheer-message-create-button';
import { DashboardAndCheerMessageListFetcher } from './dashboard-and-cheer-message-list-fetcher';
import { MoreBottomSheetRefProvider } from './menus/more-bottom-sheet-ref';
import { MoreBottomSheetStoreProvider } from './menus/more-bottom-sheet-store';
import { MoreBottomSheets } from './menus/more-bottom-sheets';

/** A celebrity's page: how the service goes, how much the fans cheer, and what they write. */
export function CelebrityScreen() {
  usePageView(LogEvent.pv.celebrityDetail);
  const { id, categoryId } = useLocalSearchParams();
  const celebrityId = parseRouteId(id);
  if (celebrityId === undefined) return <UnmatchedError />;
  return (
    // A link can lead from one celebrity to the next on this same screen.
    <MoreBottomSheetStoreProvider key={celebrityId}>
      <MoreBottomSheetRefProvider>
        {/* The sheets are drawn in their host, where they need the selected message. */}
        <SheetHost>
          <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
            <CelebrityHeader celebrityId={celebrityId} />
            <DashboardAndCheerMessageListFetcher
              celebrityId={celebrityId}
              celebrityCategoryId={parseRouteId(categoryId) ?? null}
            />
            <CheerMessageCreateButtonContainer celebrityId={celebrityId} />
          </SafeAreaViewFixed>
          <MoreBottomSheets />
        </SheetHost>
      </MoreBottomSheetRefProvider>
    </MoreBottomSheetStoreProvider>
  );
}

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { SearchKeywordStoreProvider } from '@/frame/search/search-keyword-store';

import { CommunityGroupTab } from './community-group-tab';
import { Header } from './header';

export function SearchScreen() {
  usePageView(LogEvent.pv.commSearch);
  return (
    <SearchKeywordStoreProvider>
      <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
        <Header />
        <CommunityGroupTab />
      </SafeAreaViewFixed>
    </SearchKeywordStoreProvider>
  );
}

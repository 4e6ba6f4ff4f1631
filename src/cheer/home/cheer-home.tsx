import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { UserSuspensionDialog } from '@/frame/suspension/user-suspension-dialog';
import { UserSuspensionDialogStoreProvider } from '@/frame/suspension/user-suspension-dialog-store';

import { CelebrityTabFetcher } from './celebrity-tab';
import { CheerHeader } from './cheer-header';

/** Where fans find the celebrities in service. */
export function CheerHome() {
  usePageView(LogEvent.pv.cheerHome);
  return (
    <UserSuspensionDialogStoreProvider>
      <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
        <CheerHeader />
        <CelebrityTabFetcher />
      </SafeAreaViewFixed>
      <UserSuspensionDialog />
    </UserSuspensionDialogStoreProvider>
  );
}

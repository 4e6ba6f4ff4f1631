import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { UserSuspensionDialog } from '@/frame/suspension/user-suspension-dialog';
import { UserSuspensionDialogStoreProvider } from '@/frame/suspension/user-suspension-dialog-store';

import { useOwnCommunityGroup } from '../records/community-group';

import { CreatePostFloatingButton } from './create-post-floating-button';
import { Header } from './header';
import { getInitialCommunityGroupId, HeaderTabBarStoreProvider } from './header-tab-bar-store';
import { PostTabFetcher } from './post-tab-fetcher';
import { useRequestedGroup } from './use-requested-group';

/** The boards that the user takes part in. */
export function CommunityScreen() {
  usePageView(LogEvent.pv.communityHome);
  const ownGroup = useOwnCommunityGroup();
  const initialGroup = getInitialCommunityGroupId({
    searchParamCommunityGroupId: useRequestedGroup().group,
    userCommunityGroupId: ownGroup,
  });
  return (
    <UserSuspensionDialogStoreProvider>
      {/* Who becomes somebody else gets other boards. */}
      <HeaderTabBarStoreProvider key={ownGroup} initialGroup={initialGroup}>
        <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
          <Header />
          <PostTabFetcher />
          <CreatePostFloatingButton />
        </SafeAreaViewFixed>
      </HeaderTabBarStoreProvider>
      <UserSuspensionDialog />
    </UserSuspensionDialogStoreProvider>
  );
}

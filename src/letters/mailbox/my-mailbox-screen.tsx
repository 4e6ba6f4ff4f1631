/*
 * Shows the signed-in user's own mailbox and has it created when the query reports that there is
 * none. The bar stands outside the part that fetches, so closing and the delivery guide work while
 * the mailbox is loading or has failed. The fetching part sorts the query's result into waiting,
 * failed and ready, and only the ready state mounts the real mailbox, banner and buttons.
 */
import { useApolloClient } from '@apollo/client/react';
import InfoIcon from 'lucide-react-native/icons/info';
import CloseIcon from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarLeft,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { OutlineButton, OutlineButtonIcon, OutlineButtonText } from '@/design/button/outline-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useIsLowWindow } from '@/design/scroll/use-is-low-window';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { checkNotFoundError } from '../records/mailbox-not-found';

import { BottomShareBanner, FallbackBottomShareBanner } from './bottom-share-banner';
import { createMailbox, getMyMailboxQuery, myMailboxFragment, useCreateWhenMissing } from './create-mailbox';
import { Dashboard } from './dashboard';
import { GuideBottomSheet } from './guide-bottom-sheet';
import { MailboxLoading } from './mailbox-loading';
import { BottomButtons, FallbackBottomButtons } from './my-bottom-buttons';
import { Profile } from './profile';

/** The user's own mailbox. It comes into being at the first visit. */
export function MyMailboxScreen() {
  usePageView(LogEvent.pv.mailboxMine);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <Header />
      <DataFetcher />
    </SafeAreaViewFixed>
  );
}

function Header() {
  const { t } = useTranslation();
  // The bar opens the guide through this ref, and the sheet is mounted along with the bar. The
  // guide needs no mailbox data, so it can be read in every state of the screen.
  const guide = useBottomSheetRef();
  const leaveScreen = useLeaveScreen();
  return (
    <SubAppBar>
      <SubAppBarLeft>
        <SubAppBarIconButton aria-label={t('닫기')} hitSlop={12} onPress={leaveScreen}>
          <SubAppBarIcon as={CloseIcon} />
        </SubAppBarIconButton>
      </SubAppBarLeft>
      <SubAppBarTitle>
        <SubAppBarTitleText>내 편지함</SubAppBarTitleText>
      </SubAppBarTitle>
      <SubAppBarRight>
        <OutlineButton size="sm" variant="tertiary" onPress={() => guide.current?.present()}>
          <OutlineButtonIcon as={InfoIcon} />
          <OutlineButtonText>배송 안내</OutlineButtonText>
        </OutlineButton>
      </SubAppBarRight>
      <SubAppBarDivider />
      <GuideBottomSheet ref={guide} />
    </SubAppBar>
  );
}

function DataFetcher() {
  const { data, loading, error, refetch } = useCustomQuery(getMyMailboxQuery);
  const isMissing = checkNotFoundError(error);
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler();
  // Called before the early returns because hooks have to run in the same order on every render. A
  // failed creation goes to the error handler and leaves the query's error as it is, so the
  // mailbox still counts as missing.
  useCreateWhenMissing(isMissing, () => void createMailbox(client).catch(handleError));

  // Missing counts as waiting, since the creation is expected to fill the gap. This has to be
  // tested before the check for absent data, or a first visit would show the retry view instead.
  // After a failed creation the screen stays here, with the fallback buttons disabled.
  if (loading || isMissing) {
    return (
      <>
        <MailboxLoading />
        <FallbackBottomShareBanner />
        <FallbackBottomButtons />
      </>
    );
  }
  // What is left without data is a failure other than a missing mailbox. Loading was dealt with
  // above, hence the fixed false, and retrying runs the query again.
  if (!data) {
    return (
      <View className="flex-1">
        <NotThereYet isLoading={false} onRetry={refetch} />
      </View>
    );
  }
  return <MyMailbox data={data.getMyMailbox} />;
}

/**
 * The banner and the buttons lie outside the scrolling part, so they stay in place when a low
 * window makes the rest scroll. Only the profile band leads to the edit screen; the dashboard is
 * kept outside that pressable so that its own touches don't open it.
 */
function MyMailbox({ data }: { data: FragmentOf<typeof myMailboxFragment> }) {
  const mailbox = readFragment(myMailboxFragment, data);
  const openScreen = useOpenScreen();
  return (
    <>
      <ScrollIfLow isLow={useIsLowWindow()}>
        <Pressable role="button" onPress={() => openScreen('/(authenticated)/(letter)/mailbox/edit')}>
          <Profile data={mailbox} type="MY" />
        </Pressable>
        <Dashboard data={mailbox} type="MY" />
      </ScrollIfLow>
      <BottomShareBanner data={mailbox} />
      <BottomButtons />
    </>
  );
}

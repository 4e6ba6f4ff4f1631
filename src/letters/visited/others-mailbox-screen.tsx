/*
 * Shows another user's mailbox by the address in the route, with its profile, its counts and the
 * buttons to write a letter or go to another visited mailbox. The fetcher picks one of four
 * states: loading, not found, failed or there. Only the last mounts the mailbox itself, which
 * records the visit and finds out whether it is the user's own. In that case the loading picture
 * stays up while the screen is being left.
 */
import { useLocalSearchParams } from 'expo-router';

import { BottomButtonsContainer } from '@/design/bottom-buttons-container';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useIsLowWindow } from '@/design/scroll/use-is-low-window';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { useCheckLetterSentToday } from '../daily-limit/use-check-letter-sent-today';
import { BottomBannerContainer, BottomBannerContentText } from '../mailbox/bottom-banner';
import { Dashboard, dashboardFragment } from '../mailbox/dashboard';
import { Header, headerFragment } from '../mailbox/header';
import { MailboxLoading } from '../mailbox/mailbox-loading';
import { Profile, profileFragment } from '../mailbox/profile';
import { checkNotFoundError, MailboxNotFound } from '../records/mailbox-not-found';
import { VisitedMailboxListBottomSheet } from '../visited-list/visited-mailbox-list-bottom-sheet';

import { useOthersMailboxScreenPageView } from './use-others-mailbox-screen-page-view';
import { useVisit } from './use-visit';
import { WriteLetterButton } from './write-letter-button';

/**
 * The three plain fields are for this screen: the whole mailbox goes to useVisit, and the address
 * goes to the banner and the buttons. The spread fragments belong to the parts that draw them.
 */
const othersMailboxFragment = graphql(
  `
    fragment OthersMailboxFragment on Mailbox {
      id
      userId
      secureId
      ...HeaderFragment
      ...ProfileFragment
      ...DashboardFragment
    }
  `,
  [headerFragment, profileFragment, dashboardFragment],
);

/**
 * The id is repeated outside of the fragment so that the page view can use it without unwrapping
 * the rest.
 */
const getOthersMailboxQuery = graphql(
  `
    query GetOthersMailbox($secureId: String!) {
      getMailboxBySecureId(secureId: $secureId) {
        id
        ...OthersMailboxFragment
      }
    }
  `,
  [othersMailboxFragment],
);

/** Somebody else's mailbox: where a shared address leads. */
export function OthersMailboxScreen() {
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <OthersMailboxDataFetcher />
    </SafeAreaViewFixed>
  );
}

function OthersMailboxDataFetcher() {
  const { secureId } = useLocalSearchParams<{ secureId: string }>();
  const { data, loading, error, refetch } = useCustomQuery(getOthersMailboxQuery, {
    variables: { secureId },
  });
  // Stands before the early returns, as hooks must run in every render. It is told about loading
  // because the id is undefined both before the answer and after a failure.
  useOthersMailboxScreenPageView({
    secureId,
    mailboxId: data?.getMailboxBySecureId.id,
    isLoading: loading,
  });

  // Comes first, so while a request runs neither an error nor data is looked at.
  if (loading) return <OthersMailboxLoading />;
  if (checkNotFoundError(error)) {
    return (
      <>
        <Header />
        <MailboxNotFound />
      </>
    );
  }
  // What is left is a failure other than a missing mailbox. Loading has returned above, so false
  // is right here.
  if (!data) {
    return (
      <>
        <Header />
        <NotThereYet isLoading={false} onRetry={refetch} />
      </>
    );
  }
  return <OthersMailbox data={data.getMailboxBySecureId} />;
}

/**
 * Keeps the order of the finished screen, with the buttons in place but without an address, so
 * they do not move when the mailbox arrives.
 */
function OthersMailboxLoading() {
  return (
    <>
      <Header />
      <MailboxLoading />
      <BottomButtons />
    </>
  );
}

function OthersMailbox({ data }: { data: FragmentOf<typeof othersMailboxFragment> }) {
  const mailbox = readFragment(othersMailboxFragment, data);
  // Must get a loaded mailbox, which is why it is called in here and not in the fetcher.
  const isOwn = useVisit(mailbox);
  const isLow = useIsLowWindow();
  // Drawing the mailbox would let the user's own one flash up as a stranger's before the screen is
  // gone. Both hooks have to run before this return.
  if (isOwn) return <OthersMailboxLoading />;
  return (
    <>
      <Header data={mailbox} />
      <ScrollIfLow isLow={isLow}>
        <Profile data={mailbox} type="OTHERS" />
        <Dashboard data={mailbox} type="OTHERS" />
      </ScrollIfLow>
      <BottomRegisteredBanner secureId={mailbox.secureId} />
      <BottomButtons secureId={mailbox.secureId} />
    </>
  );
}

function BottomRegisteredBanner({ secureId }: { secureId: string }) {
  const { checkLetterSentToday } = useCheckLetterSentToday({ mailboxSecureId: secureId });
  // Asked anew in every render, so the banner follows the record of sent letters and not a value
  // from when the screen opened.
  if (!checkLetterSentToday()) return null;
  return (
    <BottomBannerContainer>
      <BottomBannerContentText>작성하신 편지가 접수되었어요!</BottomBannerContentText>
    </BottomBannerContainer>
  );
}

/** Without an address the buttons only hold their place. */
function BottomButtons({ secureId }: { secureId?: string }) {
  // Connects the first button to the sheet below. The sheet is mounted only with an address, and
  // the button is disabled without one, so a press finds a sheet to present.
  const mailboxes = useBottomSheetRef();
  return (
    <BottomButtonsContainer isShadow={false}>
      <OutlineButton
        size="xl"
        variant="tertiary"
        className="flex-1 px-[7px]"
        isDisabled={secureId === undefined}
        onPress={() => mailboxes.current?.present()}
      >
        <OutlineButtonText>편지함 이동하기</OutlineButtonText>
      </OutlineButton>
      <WriteLetterButton {...(secureId !== undefined && { secureId })} />
      {secureId !== undefined && <VisitedMailboxListBottomSheet ref={mailboxes} type="OTHERS" />}
    </BottomButtonsContainer>
  );
}

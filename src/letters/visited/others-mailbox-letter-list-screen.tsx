/*
 * Shows the letters that the user has sent to one mailbox, with the user's rank and the letter
 * counts above them. The address from the route fetches the mailbox, and the mailbox's numeric id
 * then fetches the letters, so the list cannot start before the first query has answered. Until
 * then the frame of header, banner, boxes and button already stands, each part taking a mailbox
 * that may be absent. A mailbox that does not exist replaces all of it but the header.
 */
import { useLocalSearchParams } from 'expo-router';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { BottomButtonsContainer } from '@/design/bottom-buttons-container';
import { cn } from '@/design/cn';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { sentLetterListItemFragment, useSentLetterList } from '../lists/documents/sent-letters';
import { LetterListItem } from '../lists/rows/letter-list-item';
import { Header, headerFragment } from '../mailbox/header';
import { letterHref } from '../records/hrefs';
import { LETTER_TYPE } from '../records/letter';
import { checkNotFoundError, MailboxNotFound } from '../records/mailbox-not-found';

import { WriteLetterButton } from './write-letter-button';

/**
 * What the three boxes show. The fields are masked in the query's result, so Dashboard has to
 * unwrap them with readFragment.
 */
const dashboardFragment = graphql(`
  fragment DashboardFragment on Mailbox {
    id
    rank
    writtenLettersCount
    arrivedLettersCount
  }
`);

/**
 * The id is selected outside of the fragments because the screen itself passes it on to the list.
 * Fragments that are spread in the text must also be listed in the array, or their types are
 * unknown.
 */
const getOthersMailboxQuery = graphql(
  `
    query GetOthersMailbox($secureId: String!) {
      getMailboxBySecureId(secureId: $secureId) {
        id
        ...HeaderFragment
        ...DashboardFragment
      }
    }
  `,
  [headerFragment, dashboardFragment],
);

/** What the user has written to somebody else's mailbox. The letters of others stay unseen. */
export function OthersMailboxLetterListScreen() {
  // Called out here, apart from the query, so the page view does not depend on whether the mailbox
  // is found.
  usePageView(LogEvent.pv.letterListYours);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <OthersMailboxLetterListDataFetcher />
    </SafeAreaViewFixed>
  );
}

function OthersMailboxLetterListDataFetcher() {
  const { secureId } = useLocalSearchParams<{ secureId: string }>();
  const { data, loading, error, refetch } = useCustomQuery(getOthersMailboxQuery, {
    variables: { secureId },
  });

  // Has to come before the common layout, which would treat this error like any other and offer to
  // try again.
  if (checkNotFoundError(error)) {
    return (
      <>
        <Header hasDivider={false} />
        <MailboxNotFound />
      </>
    );
  }
  // Undefined while loading and after a failure. Both cases share the layout below, and just the
  // middle part tells them apart.
  const mailbox = data?.getMailboxBySecureId;
  // Spreading undefined adds nothing, so without a mailbox the header gets no data prop at all,
  // rather than one that is undefined. The write button below gets its address in the same way.
  return (
    <>
      <Header hasDivider={false} {...(mailbox && { data: mailbox })} />
      <Banner />
      <Dashboard data={mailbox} />
      <View className="flex-1 bg-theme-neutral-97">
        {mailbox ? (
          <LetterList mailboxId={mailbox.id} />
        ) : (
          <NotThereYet isLoading={loading} onRetry={refetch} />
        )}
      </View>
      <BottomButtonsContainer>
        <WriteLetterButton {...(mailbox && { secureId })} />
      </BottomButtonsContainer>
    </>
  );
}

/**
 * Lies above the dashboard, whose shadow spreads upwards too and would otherwise darken the
 * banner's lower edge. The dashboard in turn lies above the list, so that its shadow falls on the
 * letters.
 */
function Banner() {
  return (
    <View className="z-10 bg-semantic-fill-primary-subtle px-4 py-2">
      <Text className="text-label2 text-semantic-text-primary-strong">
        타인의 편지함에서는 내 편지만 볼 수 있어요
      </Text>
    </View>
  );
}

/** Its boxes are empty until the mailbox is there. */
function Dashboard({ data }: { data: FragmentOf<typeof dashboardFragment> | undefined }) {
  // Passes undefined through, so each box then gets undefined as its child and stays blank. Once
  // there, a rank of 0 is shown as '-' and a rank of 3 as 3.
  const mailbox = readFragment(dashboardFragment, data);
  return (
    <View
      className="z-[5] flex-row gap-2 bg-semantic-background-normal p-4"
      style={{ boxShadow: '0px 2px 4px 4px rgba(0, 0, 0, 0.08)' }}
    >
      <Box title="내 순위" isAccent>
        {mailbox && (mailbox.rank === 0 ? '-' : mailbox.rank)}
      </Box>
      <Box title="내가 쓴 편지">{mailbox?.writtenLettersCount}</Box>
      <Box title="도착한 편지">{mailbox?.arrivedLettersCount}</Box>
    </View>
  );
}

interface BoxProps {
  title: string;
  isAccent?: boolean;
  /**
   * Undefined means not there yet and hides the title as well. A count of 0 is a value and is
   * shown.
   */
  children: ReactNode;
}

/**
 * The frame is drawn in either case, so the row keeps its size when the numbers arrive.
 */
function Box({ title, isAccent = false, children }: BoxProps) {
  return (
    <View className="h-16 flex-1 items-center justify-center rounded-lg border border-semantic-line-normal bg-theme-neutral-99">
      {children !== undefined && (
        <>
          <Text className="font-medium text-label2 text-semantic-text-neutral">{title}</Text>
          <Text className={cn('font-bold text-headline3', isAccent && 'text-semantic-text-primary')}>
            {children}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * Takes the numeric id, not the address from the route. It is mounted once the mailbox is known,
 * so its query has no need to handle a missing id.
 */
function LetterList({ mailboxId }: { mailboxId: number }) {
  return (
    <PagedList
      list={useSentLetterList({ toMailboxId: mailboxId })}
      contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 12 }}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <SentLetter data={item} partnerMailboxId={mailboxId} />}
      empty={
        <FullScreenCentered className="z-0 gap-4">
          <DotsBear />
          <Text className="text-center text-semantic-text-neutral text-title3">
            {'아직 보낸 편지가 없어요.\n편지를 작성해 추억을 공유해보세요!'}
          </Text>
        </FullScreenCentered>
      }
    />
  );
}

interface SentLetterProps {
  data: FragmentOf<typeof sentLetterListItemFragment>;
  /**
   * Handed on into the link, so that the letter's screen knows which mailbox the letter was opened
   * from.
   */
  partnerMailboxId: number;
}

/**
 * The title is the same in every row because the user wrote them all; the picture is that of the
 * mailbox they went to. The letter type is fixed to SENT for the same reason.
 */
function SentLetter({ data, partnerMailboxId }: SentLetterProps) {
  const letter = readFragment(sentLetterListItemFragment, data);
  const openScreen = useOpenScreen();
  return (
    <LetterListItem
      title="나"
      date={letter.createdAt}
      status={letter.status}
      content={letter.content}
      picture={letter.toMailbox.profileImageUrl}
      onPress={() =>
        openScreen(letterHref({ letterId: letter.id, letterType: LETTER_TYPE.SENT, partnerMailboxId }))
      }
    />
  );
}

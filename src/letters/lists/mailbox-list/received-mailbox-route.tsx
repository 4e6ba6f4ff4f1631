import { View } from 'react-native';

import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { letterHref, mailboxHref } from '../../records/hrefs';
import { LETTER_TYPE } from '../../records/letter';
import { receivedLetterListItemFragment, useReceivedLetterList } from '../documents/received-letters';
import { LetterList } from '../letter-list';
import { LetterListItem } from '../rows/letter-list-item';
import { useIdSelection } from '../rows/use-id-selection';

import { RouteEmptyFetcher } from './route-empty-fetcher';

export const receivedMailboxDashboardFragment = graphql(`
  fragment ReceivedMailboxDashboardFragment on Mailbox {
    id
    shippingLettersCount
    registeredLettersCount
  }
`);

const getMyMailboxQuery = graphql(
  `
    query GetMyMailbox {
      getMyMailbox {
        id
        ...ReceivedMailboxDashboardFragment
      }
    }
  `,
  [receivedMailboxDashboardFragment],
);

export function ReceivedMailboxRoute() {
  const letters = useReceivedLetterList();
  const mailbox = useCustomQuery(getMyMailboxQuery);
  const myMailbox = mailbox.data?.getMyMailbox;
  const dashboard = myMailbox && (
    <View className="pb-2">
      <ReceivedMailboxDashboard data={myMailbox} />
    </View>
  );
  return (
    <LetterList
      list={{
        ...letters,
        loading: letters.loading || mailbox.loading,
        hasFailed: letters.hasFailed || !myMailbox,
        retry: () => (myMailbox ? letters.retry() : Promise.all([letters.refetch(), mailbox.refetch()])),
      }}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ReceivedLetterListItem data={item} />}
      ListHeaderComponent={<>{dashboard}</>}
      empty={
        <>
          <View className="z-10 px-4 pt-2">{dashboard}</View>
          <RouteEmptyFetcher
            content={'아직 받은 편지가 없어요.\n내 편지함 주소를 공유하고 편지를 받아보세요!'}
          />
        </>
      }
    />
  );
}

/** What is still on its way: it is counted, never listed. */
export function ReceivedMailboxDashboard({
  data,
}: {
  data: FragmentOf<typeof receivedMailboxDashboardFragment>;
}) {
  const { registeredLettersCount, shippingLettersCount } = readFragment(
    receivedMailboxDashboardFragment,
    data,
  );
  return (
    <View className="h-12 flex-row items-center rounded-lg bg-theme-brand-secondary-99">
      <Count label="접수된 편지" count={registeredLettersCount} className="text-semantic-text-primary" />
      <View className="h-5 w-px bg-semantic-line-strong" />
      <Count label="배송중 편지" count={shippingLettersCount} className="text-semantic-text-success" />
    </View>
  );
}

function Count({ label, count, className }: { label: string; count: number | null; className: string }) {
  return (
    <View className="flex-1 flex-row items-center justify-center gap-1.5">
      <Text className="font-semibold text-body2">{label}</Text>
      <Text className={`font-semibold text-body2 ${className}`}>{count ?? 0}</Text>
    </View>
  );
}

function ReceivedLetterListItem({ data }: { data: FragmentOf<typeof receivedLetterListItemFragment> }) {
  const { id, fromName, fromMailbox, arrivedAt, status, content } = readFragment(
    receivedLetterListItemFragment,
    data,
  );
  const openScreen = useOpenScreen();
  return (
    <LetterListItem
      title={fromName}
      date={arrivedAt}
      status={status}
      content={content}
      picture={fromMailbox.profileImageUrl}
      onPicturePress={() => openScreen(mailboxHref(fromMailbox.secureId))}
      onPress={() => openScreen(letterHref({ letterId: id, letterType: LETTER_TYPE.RECEIVED }))}
      selection={useIdSelection(id)}
    />
  );
}

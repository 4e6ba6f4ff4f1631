/*
 * Fills the reader's drawer with received letters, sent letters or one conversation. The three
 * lists each load their own pages, read their own fragment and map its fields to a DrawerListItem,
 * while DrawerList gives them the same keys and spacing. A press on a row writes its letter id to
 * the reader store, and the rows read that store again to mark the chosen one.
 */
import type { ComponentProps } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useInboundFrom } from '@/frame/analytics/use-inbound-from';
import { readFragment } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import {
  conversationLetterListItemFragment,
  useConversationLetterList,
} from '../lists/documents/conversation-letters';
import { receivedLetterListItemFragment, useReceivedLetterList } from '../lists/documents/received-letters';
import { sentLetterListItemFragment, useSentLetterList } from '../lists/documents/sent-letters';
import { LetterListItem } from '../lists/rows/letter-list-item';
import { mailboxHref } from '../records/hrefs';

import type { ReaderRoute } from './reader-route';
import { useReaderActions, useSelectedLetterId } from './reader-store';

interface DrawerListProps {
  route: ReaderRoute;
}

/** The screen below shows the same list, loaded a moment ago: loading it anew would cut off its later pages. */
const useFetchPolicy = () => {
  // An unknown origin counts as no list below. The list then shows what the cache holds and asks
  // the network as well, whereas cache-first goes to the network only for what the cache lacks.
  const isListBelow = useInboundFrom()?.includes('list/') ?? false;
  return { fetchPolicy: isListBelow ? ('cache-first' as const) : ('cache-and-network' as const) };
};

export function ReceivedLetterList() {
  // Each row passes on its sender's secureId, so the pictures here lead to the senders' mailboxes.
  return (
    <DrawerList
      list={useReceivedLetterList(useFetchPolicy())}
      renderItem={({ item }) => {
        const { id, fromName, fromMailbox, arrivedAt, status, content } = readFragment(
          receivedLetterListItemFragment,
          item,
        );
        return (
          <DrawerListItem
            letterId={id}
            title={fromName}
            date={arrivedAt}
            status={status}
            content={content}
            picture={fromMailbox.profileImageUrl}
            partnerSecureId={fromMailbox.secureId}
          />
        );
      }}
    />
  );
}

export function SentLetterList({ route: { partnerMailboxId } }: DrawerListProps) {
  // Fetched outside the condition below, because a hook has to run on each render, even when its
  // result goes unused.
  const shared = useFetchPolicy();
  // Without a partner, toMailboxId is null and no policy is passed, which leaves that choice to
  // useSentLetterList.
  const letters = useSentLetterList({
    toMailboxId: partnerMailboxId ?? null,
    // The list of all sent letters below is another one to the cache.
    ...(partnerMailboxId !== undefined && shared),
  });
  return (
    <DrawerList
      list={letters}
      renderItem={({ item }) => {
        const { id, toName, toMailbox, createdAt, status, content } = readFragment(
          sentLetterListItemFragment,
          item,
        );
        // Without a partner the title tells the recipients apart; with one it is 나, the same word
        // that the conversation list gives to one's own letters. No partnerSecureId is passed, so
        // the pictures get no press handler.
        return (
          <DrawerListItem
            letterId={id}
            title={partnerMailboxId === undefined ? toName : '나'}
            date={createdAt}
            status={status}
            content={content}
            picture={toMailbox.profileImageUrl}
          />
        );
      }}
    />
  );
}

export function ConversationLetterList({ route: { partnerMailboxId = 0 } }: DrawerListProps) {
  return (
    <DrawerList
      list={useConversationLetterList(partnerMailboxId, useFetchPolicy())}
      renderItem={({ item }) => {
        const { id, fromName, fromMailbox, scheduledArrivalAt, status, content } = readFragment(
          conversationLetterListItemFragment,
          item,
        );
        // Whose letter it is follows from the partner alone: with partner 7, a letter from mailbox
        // 7 is theirs, and one from another mailbox counts as one's own. The title and the missing
        // link on the picture both depend on it.
        const isMine = fromMailbox.id !== partnerMailboxId;
        return (
          <DrawerListItem
            letterId={id}
            title={isMine ? '나' : fromName}
            date={scheduledArrivalAt}
            status={status}
            content={content}
            picture={fromMailbox.profileImageUrl}
            partnerSecureId={isMine ? undefined : fromMailbox.secureId}
          />
        );
      }}
    />
  );
}

/**
 * The list and renderItem come from the caller. A row must show its numeric id outside its masked
 * fragment, since the key is made from it here without reading the fragment.
 */
function DrawerList<Row extends { id: number }>(
  props: Pick<ComponentProps<typeof PagedList<Row>>, 'list' | 'renderItem'>,
) {
  const paddingBottom = useSafeAreaInsets().bottom;
  return (
    <PagedList<Row>
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={{ paddingHorizontal: 8, paddingTop: 8, paddingBottom }}
      {...props}
    />
  );
}

/**
 * The omitted props can't be set by the three lists: presses and the active state are settled in
 * DrawerListItem.
 */
interface DrawerListItemProps extends Omit<
  ComponentProps<typeof LetterListItem>,
  'onPress' | 'onPicturePress' | 'isActive' | 'selection'
> {
  letterId: number;
  /** Given for letters of somebody else: their picture leads to them. */
  partnerSecureId?: string | undefined;
}

function DrawerListItem({ letterId, partnerSecureId, ...props }: DrawerListItemProps) {
  const isActive = useSelectedLetterId() === letterId;
  const { setIsListOpen, setSelectedLetterId } = useReaderActions();
  const openScreen = useOpenScreen();
  return (
    <LetterListItem
      {...props}
      isActive={isActive}
      onPress={() => {
        // Choosing a letter opens no screen. It closes the list and changes the id in the store,
        // which also moves the active mark to this row. Only a press on the picture navigates.
        setIsListOpen(false);
        setSelectedLetterId(letterId);
      }}
      onPicturePress={
        partnerSecureId === undefined ? undefined : () => openScreen(mailboxHref(partnerSecureId))
      }
    />
  );
}

/*
 * Shows the letters exchanged with the partner whose mailbox id stands in the route, and lets the
 * user select and delete them. Two providers wrap the screen, so that the header and the rows
 * share one mode and one selection. Rows change the selection while the mode is 'delete', and the
 * header turns it into a deletion. The list is loaded once in Conversation and passed to the
 * header too, which takes the partner's name from it and works out whether a deletion would leave
 * anything to see.
 */
import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { parseRouteId } from '@/frame/routing/route-id';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { letterHref, mailboxHref } from '../../records/hrefs';
import { LETTER_TYPE } from '../../records/letter';
import { ModeStoreProvider, useMode, useModeActions } from '../delete-mode/mode-store';
import {
  DeleteStateStoreProvider,
  useDeleteStateActions,
  useSelectedData,
} from '../delete-mode/selected-letters-store';
import { SelectionAppBar } from '../delete-mode/selection-app-bar';
import { useDeletion } from '../deletion';
import {
  conversationLetterListItemFragment,
  useConversationLetterList,
} from '../documents/conversation-letters';
import { LetterList } from '../letter-list';
import { LetterListItem } from '../rows/letter-list-item';

/** What the user and one partner have written to each other. */
export function ConversationScreen() {
  const partnerMailboxId = parseRouteId(useLocalSearchParams()['partnerMailboxId']);
  // Stops here when no id can be read from the route, so everything below can rely on a number.
  if (partnerMailboxId === undefined) return <UnmatchedError />;
  return (
    <ModeStoreProvider>
      <DeleteStateStoreProvider>
        <Conversation partnerMailboxId={partnerMailboxId} />
      </DeleteStateStoreProvider>
    </ModeStoreProvider>
  );
}

function Conversation({ partnerMailboxId }: { partnerMailboxId: number }) {
  const letters = useConversationLetterList(partnerMailboxId);
  return (
    <View className="flex-1 bg-semantic-background-normal">
      <Header letters={letters} partnerMailboxId={partnerMailboxId} />
      <LetterList
        list={letters}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ConversationLetterListItem data={item} partnerMailboxId={partnerMailboxId} />
        )}
      />
    </View>
  );
}

interface HeaderProps {
  letters: ReturnType<typeof useConversationLetterList>;
  partnerMailboxId: number;
}

function Header({ letters, partnerMailboxId }: HeaderProps) {
  const selected = useSelectedData();
  const { reset } = useDeleteStateActions();
  const { setMode } = useModeActions();
  const { deleteLetters } = useDeletion();
  const leaveScreen = useLeaveScreen();
  const conversation = letters.data?.getLetterConversationList;
  const name = conversation?.partnerMailbox.name;

  const deleteSelected = () => {
    // Clearing first loses nothing: `selected` is the array this render captured, and the store's
    // reset puts a new array in its place.
    reset();
    setMode('default');
    // True only if no further page waits on the server and every loaded row is selected. With rows
    // 4 and 5 both selected and no next page it is true; with a next page it stays false, as
    // unloaded letters would remain.
    const isEmptied =
      !conversation?.pageInfo.hasNextPage &&
      letters.rows.every(({ id }) => selected.some(({ letterId }) => letterId === id));
    // The author decides the flag. With partner 12, a letter from mailbox 12 was received by the
    // user and gets isDeletedByReceiver; one from another mailbox is the user's own and gets
    // isDeletedBySender. Passing the partner as well hides the whole conversation from the list of
    // conversations.
    deleteLetters(
      selected.map(({ letterId, fromMailboxId }) => ({
        id: letterId,
        side: fromMailboxId === partnerMailboxId ? 'isDeletedByReceiver' : 'isDeletedBySender',
      })),
      isEmptied ? partnerMailboxId : undefined,
    );
    // Leaving doesn't cut the deletion short: its undo toast and its request don't depend on this
    // screen staying mounted.
    if (isEmptied) leaveScreen();
  };

  return (
    <SafeAreaViewFixed
      edges={['top']}
      className="z-10 flex-none bg-semantic-static-white"
      style={{ boxShadow: '0px 1px 4px 0px rgba(0, 0, 0, 0.06)' }}
    >
      <SelectionAppBar
        title={name ? `나, ${name}` : null}
        isNothingSelected={selected.length === 0}
        onBegin={reset}
        onDelete={deleteSelected}
      />
    </SafeAreaViewFixed>
  );
}

interface ConversationLetterListItemProps {
  data: FragmentOf<typeof conversationLetterListItemFragment>;
  partnerMailboxId: number;
}

function ConversationLetterListItem({ data, partnerMailboxId }: ConversationLetterListItemProps) {
  const { id, fromName, fromMailbox, scheduledArrivalAt, status, content } = readFragment(
    conversationLetterListItemFragment,
    data,
  );
  // Two people write here, so whatever the partner didn't write is the user's. The user's own
  // mailbox id isn't needed.
  const isMine = fromMailbox.id !== partnerMailboxId;
  const isDeleting = useMode() === 'delete';
  const isSelected = useSelectedData().some(({ letterId }) => letterId === id);
  const { add, remove } = useDeleteStateActions();
  const openScreen = useOpenScreen();
  return (
    <LetterListItem
      title={isMine ? '나' : fromName}
      date={scheduledArrivalAt}
      status={status}
      content={content}
      picture={fromMailbox.profileImageUrl}
      onPicturePress={isMine ? undefined : () => openScreen(mailboxHref(fromMailbox.secureId))}
      onPress={() =>
        openScreen(letterHref({ letterId: id, letterType: LETTER_TYPE.CONVERSATION, partnerMailboxId }))
      }
      selection={
        isDeleting
          ? {
              isSelected,
              // The author's mailbox is stored along with the id, because the header later needs
              // it to choose the side. Removing needs the id alone.
              onToggle: () =>
                isSelected ? remove([id]) : add([{ letterId: id, fromMailboxId: fromMailbox.id }]),
            }
          : undefined
      }
    />
  );
}

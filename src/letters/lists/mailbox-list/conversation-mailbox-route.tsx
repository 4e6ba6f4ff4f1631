import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { mailboxHref } from '../../records/hrefs';
import {
  conversationLetterListItemFragment,
  useConversationGroupList,
} from '../documents/conversation-groups';
import { LetterList } from '../letter-list';
import { LetterListItem } from '../rows/letter-list-item';
import { useIdSelection } from '../rows/use-id-selection';

import { RouteEmptyFetcher } from './route-empty-fetcher';

export function ConversationMailboxRoute() {
  return (
    <LetterList
      list={useConversationGroupList()}
      keyExtractor={({ partnerMailbox }) => String(partnerMailbox.id)}
      renderItem={({ item }) => <ConversationLetterListItem data={item} />}
      empty={
        <RouteEmptyFetcher
          content={'아직 주고받은 편지가 없어요.\n내 편지함 주소를 공유하고 편지를 받아보세요!'}
        />
      }
    />
  );
}

function ConversationLetterListItem({
  data,
}: {
  data: FragmentOf<typeof conversationLetterListItemFragment>;
}) {
  const { partnerMailbox, lastLetter, totalLetterCount } = readFragment(
    conversationLetterListItemFragment,
    data,
  );
  const openScreen = useOpenScreen();
  const selection = useIdSelection(partnerMailbox.id);
  if (!lastLetter) return null;
  return (
    <LetterListItem
      numberOfLines={2}
      title={`나, ${partnerMailbox.name}`}
      date={lastLetter.scheduledArrivalAt}
      // A conversation is never "on its way" or "read".
      status="ARRIVED"
      content={lastLetter.content}
      badgeNumber={totalLetterCount}
      picture={partnerMailbox.profileImageUrl}
      onPicturePress={() => openScreen(mailboxHref(partnerMailbox.secureId))}
      onPress={() =>
        openScreen({
          pathname: '/(authenticated)/(letter)/mailbox/list/conversation/[partnerMailboxId]',
          params: { partnerMailboxId: partnerMailbox.id },
        })
      }
      selection={selection}
    />
  );
}

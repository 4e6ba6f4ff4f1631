import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { letterHref } from '../../records/hrefs';
import { LETTER_TYPE } from '../../records/letter';
import { sentLetterListItemFragment, useSentLetterList } from '../documents/sent-letters';
import { LetterList } from '../letter-list';
import { LetterListItem } from '../rows/letter-list-item';
import { useIdSelection } from '../rows/use-id-selection';

import { RouteEmptyFetcher } from './route-empty-fetcher';

export function SentMailboxRoute() {
  return (
    <LetterList
      list={useSentLetterList()}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <SentLetterListItem data={item} />}
      empty={
        <RouteEmptyFetcher
          hideButton
          content={'아직 보낸 편지가 없어요.\n편지를 작성해 추억을 공유해보세요!'}
        />
      }
    />
  );
}

function SentLetterListItem({ data }: { data: FragmentOf<typeof sentLetterListItemFragment> }) {
  const { id, toName, toMailbox, createdAt, status, content } = readFragment(
    sentLetterListItemFragment,
    data,
  );
  const openScreen = useOpenScreen();
  return (
    <LetterListItem
      title={toName}
      date={createdAt}
      status={status}
      content={content}
      picture={toMailbox.profileImageUrl}
      onPress={() => openScreen(letterHref({ letterId: id, letterType: LETTER_TYPE.SENT }))}
      selection={useIdSelection(id)}
    />
  );
}

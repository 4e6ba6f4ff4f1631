import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { Pressable } from 'react-native';

import { Icon } from '@/design/icon';
import { contained } from '@/design/scroll/contained';
import { Text } from '@/design/text/text';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import {
  replyListItemWithoutReReplyContainerFragment,
  replyListItemWithReReplyContainerFragment,
  replyListItemWithThreeRepliesContainerFragment,
} from '../records/reply';

import {
  ReplyListItemBodyContainer,
  ReplyListItemDotsButtonContainer,
  ReplyListItemFooterLayoutContainer,
  ReplyListItemFooterLeftLayoutContainer,
  ReplyListItemHeaderContainer,
  ReplyListItemLayoutContainer,
  ReplyListItemLikeButtonContainer,
  ReplyListItemReReplyContainer,
} from './reply-row-parts';
import { isUnderWay } from './temporary-id';

/** A reply to a post with its first re-replies. All of it leads to the reply's own screen. */
export function ReplyListItemWithThreeRepliesContainer({
  data,
}: {
  data: FragmentOf<typeof replyListItemWithThreeRepliesContainerFragment>;
}) {
  const reply = readFragment(replyListItemWithThreeRepliesContainerFragment, data);
  const openScreen = useOpenScreen();
  const reReplies = (reply.reReplies ?? []).filter((reReply) => reReply?.status === 'ACTIVE');
  const moreCount = reply.reReplyCount - reReplies.length;

  return (
    <Pressable
      role="link"
      style={contained}
      disabled={isUnderWay(reply.id)}
      onPress={() => openScreen({ pathname: '/community/replies/[id]', params: { id: reply.id } })}
    >
      <ReplyListItemWithReReplyContainer data={reply} />
      {reReplies.map(
        (reReply) =>
          reReply && <ReplyListItemWithoutReReplyContainer key={reReply.id} data={reReply} isReReply />,
      )}
      {moreCount > 0 && <MoreReReply count={moreCount} />}
    </Pressable>
  );
}

/** A reply to a post with the number of its re-replies. */
export function ReplyListItemWithReReplyContainer({
  data,
}: {
  data: FragmentOf<typeof replyListItemWithReReplyContainerFragment>;
}) {
  const reply = readFragment(replyListItemWithReReplyContainerFragment, data);
  if (reply.status !== 'ACTIVE' || reply.writer.isBlocked)
    return <HiddenReply {...reply} isReReply={false} />;
  return (
    <ReplyListItemLayoutContainer isReReply={false}>
      <ReplyListItemHeaderContainer data={reply} />
      <ReplyListItemBodyContainer data={reply} />
      <ReplyListItemFooterLayoutContainer>
        <ReplyListItemFooterLeftLayoutContainer>
          <ReplyListItemLikeButtonContainer data={reply} />
          <ReplyListItemReReplyContainer data={reply} />
        </ReplyListItemFooterLeftLayoutContainer>
        <ReplyListItemDotsButtonContainer data={reply} />
      </ReplyListItemFooterLayoutContainer>
    </ReplyListItemLayoutContainer>
  );
}

/** A re-reply, or the reply at the head of its own screen. */
export function ReplyListItemWithoutReReplyContainer({
  data,
  isReReply,
}: {
  data: FragmentOf<typeof replyListItemWithoutReReplyContainerFragment>;
  isReReply: boolean;
}) {
  const reply = readFragment(replyListItemWithoutReReplyContainerFragment, data);
  if (reply.status !== 'ACTIVE' || reply.writer.isBlocked) {
    return <HiddenReply {...reply} isReReply={isReReply} />;
  }
  return (
    <ReplyListItemLayoutContainer isReReply={isReReply}>
      <ReplyListItemHeaderContainer data={reply} />
      <ReplyListItemBodyContainer data={reply} />
      <ReplyListItemFooterLayoutContainer>
        <ReplyListItemLikeButtonContainer data={reply} />
        <ReplyListItemDotsButtonContainer data={reply} />
      </ReplyListItemFooterLayoutContainer>
    </ReplyListItemLayoutContainer>
  );
}

function HiddenReply({ status, isReReply }: { status: string; isReReply: boolean }) {
  switch (status) {
    case 'DELETED_BY_ADMIN':
      return <DeletedReplyListItem isReReply={isReReply} deletedBy="admin" />;
    case 'DELETED_BY_USER':
      return <DeletedReplyListItem isReReply={isReReply} deletedBy="user" />;
    case 'ACTIVE':
      return <BlockedReplyListItem isReReply={isReReply} />;
    default:
      return null;
  }
}

function NoteRow({ isReReply, text }: { isReReply: boolean; text: string }) {
  return (
    <ReplyListItemLayoutContainer isReReply={isReReply}>
      <Text className="text-body2 text-semantic-text-alternative">{text}</Text>
    </ReplyListItemLayoutContainer>
  );
}

export function BlockedReplyListItem({ isReReply }: { isReReply: boolean }) {
  const text = isReReply ? '차단한 유저의 대댓글이에요.' : '차단한 유저의 댓글이에요.';
  return <NoteRow isReReply={isReReply} text={text} />;
}

interface DeletedReplyListItemProps {
  isReReply: boolean;
  deletedBy: 'admin' | 'user';
}

export function DeletedReplyListItem({ isReReply, deletedBy }: DeletedReplyListItemProps) {
  const text = deletedBy === 'user' ? '작성자가 삭제한 댓글이에요.' : '관리자에 의해 삭제된 댓글이에요.';
  return <NoteRow isReReply={isReReply} text={text} />;
}

export function MoreReReply({ count }: { count: number }) {
  return (
    <ReplyListItemLayoutContainer isReReply className="flex-row items-center gap-0.5">
      <Text className="font-semibold text-label2 text-semantic-text-neutral">
        {`대댓글 ${count.toLocaleString()}개 더 보기`}
      </Text>
      <Icon as={ChevronRightIcon} className="size-4 text-semantic-icon-neutral" />
    </ReplyListItemLayoutContainer>
  );
}

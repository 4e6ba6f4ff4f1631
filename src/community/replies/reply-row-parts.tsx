import { useApolloClient } from '@apollo/client/react';
import EllipsisIcon from 'lucide-react-native/icons/ellipsis';
import ChatIcon from 'lucide-react-native/icons/message-circle';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { Badge, BadgeText } from '@/design/badge';
import { Button } from '@/design/button/button';
import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { LikeButton } from '@/design/like-button';
import { Text } from '@/design/text/text';
import { useRelativeTime } from '@/frame/clock/use-relative-time';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useIsMe } from '@/frame/session/current-user';
import type { UserType } from '@/frame/user-type/user-type';
import { UserTypeBadge } from '@/frame/user-type/user-type-badge';

import { isLounge } from '../records/community-group';
import { getNickname } from '../records/nickname';
import {
  replyListItemBodyContainerFragment,
  replyListItemDotsButtonContainerFragment,
  replyListItemHeaderContainerFragment,
  replyListItemLikeButtonContainerFragment,
} from '../records/reply';
import { replyListItemReReplyContainerFragment } from '../records/reply-counts';

import { useReplyBottomSheetRefContext } from './reply-bottom-sheet-refs';
import { useReplySheetActions } from './reply-bottom-sheet-store';
import { isUnderWay } from './temporary-id';

interface LayoutProps extends ViewProps {
  isReReply: boolean;
}

export function ReplyListItemLayoutContainer({ isReReply, className, ...props }: LayoutProps) {
  return (
    <View
      className={cn(
        'gap-1.5 border-b border-semantic-line-normal py-3 pr-4',
        isReReply ? 'bg-semantic-background-neutral pl-10' : 'pl-4',
        className,
      )}
      {...props}
    />
  );
}

export function ReplyListItemFooterLayoutContainer({ children }: { children: ReactNode }) {
  return <View className="flex-row items-center justify-between pt-0.5">{children}</View>;
}

export function ReplyListItemFooterLeftLayoutContainer({ children }: { children: ReactNode }) {
  return <View className="flex-row items-center gap-4">{children}</View>;
}

export function ReplyListItemHeaderContainer({
  data,
}: {
  data: FragmentOf<typeof replyListItemHeaderContainerFragment>;
}) {
  const { writer, post, createdAt } = readFragment(replyListItemHeaderContainerFragment, data);
  const isMe = useIsMe(writer.id);
  return (
    <ReplyListItemHeader
      nickname={getNickname(writer)}
      isMe={isMe}
      isPostWriter={writer.id === post.writer.id}
      userType={isLounge(post.communityGroup.id) ? writer.userType : null}
      createdAt={createdAt}
    />
  );
}

interface ReplyListItemHeaderProps {
  nickname: string;
  isMe: boolean;
  isPostWriter: boolean;
  /** Shown where writers of all kinds meet. */
  userType: UserType | null;
  createdAt: string;
}

// Apart from the hook above, so that a row used again draws only what differs.
function ReplyListItemHeader({
  nickname,
  isMe,
  isPostWriter,
  userType,
  createdAt,
}: ReplyListItemHeaderProps) {
  const age = useRelativeTime(createdAt);
  return (
    <View className="flex-row items-center gap-2">
      <View className="shrink flex-row items-center gap-1">
        <Text
          numberOfLines={1}
          className={cn('shrink text-label2 text-semantic-text-neutral', isMe && 'font-bold')}
        >
          {nickname}
        </Text>
        {isPostWriter ? (
          <Badge variant="solid" state="accent">
            <BadgeText>작성자</BadgeText>
          </Badge>
        ) : (
          userType !== null && <UserTypeBadge userType={userType} />
        )}
      </View>
      <Text className="text-caption1 text-semantic-text-alternative">{age}</Text>
    </View>
  );
}

export function ReplyListItemBodyContainer({
  data,
}: {
  data: FragmentOf<typeof replyListItemBodyContainerFragment>;
}) {
  return (
    <Text className="text-body2">{readFragment(replyListItemBodyContainerFragment, data).contents}</Text>
  );
}

const likeReplyMutation = graphql(`
  mutation LikeReply($replyId: Int!) {
    likeReply(replyId: $replyId) {
      __typename
      id
      isLike
      likeCount
    }
  }
`);

const dislikeReplyMutation = graphql(`
  mutation DislikeReply($replyId: Int!) {
    dislikeReply(replyId: $replyId) {
      __typename
      id
      isLike
      likeCount
    }
  }
`);

export function ReplyListItemLikeButtonContainer({
  data,
}: {
  data: FragmentOf<typeof replyListItemLikeButtonContainerFragment>;
}) {
  const drawn = readFragment(replyListItemLikeButtonContainerFragment, data);
  const { id, isLike, likeCount } = drawn;
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler();

  const toggle = () => {
    // A second tap can come before the first is drawn.
    const latest =
      client.readFragment({ id: `Reply:${id}`, fragment: replyListItemLikeButtonContainerFragment }, true) ??
      drawn;
    const variables = { replyId: id };
    const context = { inTurn: `like of reply ${id}` };
    const change = (by: 1 | -1) =>
      ({ __typename: 'Reply', id, isLike: by > 0, likeCount: latest.likeCount + by }) as const;
    const answer = latest.isLike
      ? client.mutate({
          mutation: dislikeReplyMutation,
          variables,
          context,
          optimisticResponse: { dislikeReply: change(-1) },
        })
      : client.mutate({
          mutation: likeReplyMutation,
          variables,
          context,
          optimisticResponse: { likeReply: change(1) },
        });
    answer.catch(handleError);
  };

  return (
    <LikeButton
      aria-label={`좋아요 ${likeCount}개`}
      isLiked={isLike}
      likeCount={likeCount}
      word="좋아요"
      textClassName="text-label2"
      disabled={isUnderWay(id)}
      onPress={toggle}
    />
  );
}

export function ReplyListItemReReplyContainer({
  data,
}: {
  data: FragmentOf<typeof replyListItemReReplyContainerFragment>;
}) {
  return <ReplyListItemReReply {...readFragment(replyListItemReReplyContainerFragment, data)} />;
}

export function ReplyListItemReReply({ reReplyCount }: { reReplyCount: number }) {
  return (
    <View className="flex-row items-center gap-1">
      <Icon as={ChatIcon} className="size-4 text-semantic-icon-alternative" />
      <Text className="text-label2 text-semantic-text-alternative">
        대댓글{reReplyCount !== 0 && ` ${reReplyCount.toLocaleString()}개`}
      </Text>
    </View>
  );
}

export function ReplyListItemDotsButtonContainer({
  data,
}: {
  data: FragmentOf<typeof replyListItemDotsButtonContainerFragment>;
}) {
  const reply = readFragment(replyListItemDotsButtonContainerFragment, data);
  const { id, writer, post } = reply;
  const isMe = useIsMe(writer.id);
  const { setSelectedReply } = useReplySheetActions();
  const { myReplyBottomSheetRef, othersReplyBottomSheetRef } = useReplyBottomSheetRefContext();

  const open = () => {
    setSelectedReply({
      postId: post.id,
      replyId: id,
      replyParentReplyId: reply.parentReplyId,
      replyWriterId: writer.id,
      replyWriterNickname: getNickname(writer),
      replyWriterIsBlocked: writer.isBlocked,
    });
    (isMe ? myReplyBottomSheetRef : othersReplyBottomSheetRef).current?.present();
  };

  return (
    <Button
      variant="ghost"
      size="icon"
      aria-label="더보기"
      disabled={isUnderWay(id)}
      hitSlop={8}
      onPress={open}
      className="size-5"
    >
      <Icon as={EllipsisIcon} className="size-5 text-semantic-icon-alternative" />
    </Button>
  );
}

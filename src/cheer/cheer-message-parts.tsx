/*
 * Provides the pieces of a cheer message row: its frame, the expandable text with a placeholder,
 * and the like button. The like button comes in two layers, a container that reads the fragment
 * and sends the mutations, and a plain one that only draws what it is given. Likes aren't kept in
 * component state: the mutation writes to the Apollo cache, and the new values come back through
 * the fragment.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';
import { LikeButton } from '@/design/like-button';
import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

import { cheerMessageLikeButtonContainerFragment } from './cheer-message-list';

/**
 * The className is taken out of the props first, so spreading the rest can't overwrite the merged
 * classes.
 */
export function CheerMessageListItemLayoutContainer({ className, ...props }: ViewProps) {
  return (
    <View className={cn('gap-2 border-b border-semantic-line-normal px-4 py-3', className)} {...props} />
  );
}

/** Two lines of each text, until a tap shows them whole. */
export function CheerMessageListItemBody({ title, content }: { title: string | null; content: string }) {
  // Belongs to this one body, so expanding a message leaves the others folded.
  const [isExpanded, setIsExpanded] = useState(false);
  // Undefined lifts the limit on the number of lines.
  const lines = isExpanded ? undefined : 2;
  return (
    <Pressable
      role="button"
      aria-expanded={isExpanded}
      onPress={() => setIsExpanded(!isExpanded)}
      className="gap-1"
    >
      {!!title && (
        <Text numberOfLines={lines} className="font-semibold text-label1">
          {title}
        </Text>
      )}
      <Text numberOfLines={lines} className="text-label2 text-semantic-text-neutral">
        {content}
      </Text>
    </Pressable>
  );
}

export function CheerMessageListItemBodyLoading() {
  return (
    <View className="gap-1">
      <Placeholder.Square width={180} height={20} borderRadius={4} />
      <Placeholder.Square width="100%" height={36} borderRadius={4} />
    </View>
  );
}

/**
 * Selecting __typename and id lets Apollo find the cached message and merge the new values, so no
 * update function is needed.
 */
const likeCheerMessageMutation = graphql(`
  mutation likeCheerMessage($data: LikeCheerMessageInput!) {
    likeCheerMessage(data: $data) {
      __typename
      id
      isLiked
      likeCount
    }
  }
`);

/**
 * Takes the same input type as the like, which lets toggle share one set of variables.
 */
const dislikeCheerMessageMutation = graphql(`
  mutation dislikeCheerMessage($data: LikeCheerMessageInput!) {
    dislikeCheerMessage(data: $data) {
      __typename
      id
      isLiked
      likeCount
    }
  }
`);

interface CheerMessageLikeButtonContainerProps {
  data: FragmentOf<typeof cheerMessageLikeButtonContainerFragment>;
}

/**
 * Chooses the mutation by the state last rendered and shows the expected result at once. With
 * isLiked false and likeCount 5, the button goes to liked and 6 before the server answers; the
 * answer then replaces that guess, and on an error Apollo drops it, so 5 returns.
 */
export function CheerMessageLikeButtonContainer({ data }: CheerMessageLikeButtonContainerProps) {
  const { id, isLiked, likeCount } = readFragment(cheerMessageLikeButtonContainerFragment, data);
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler();
  const { run } = useOneAtATime();

  const toggle = async () => {
    const variables = { data: { cheerMessageId: id } };
    // Like and dislike of one message share this key, while other messages have their own.
    const context = { inTurn: `like of cheer message ${id}` };
    // Has to identify the same cache entry as the loaded message, or the optimistic values would
    // land elsewhere.
    const message = { __typename: 'CelebrityCheerMessage', id } as const;
    const answer = isLiked
      ? client.mutate({
          mutation: dislikeCheerMessageMutation,
          variables,
          context,
          optimisticResponse: {
            dislikeCheerMessage: { ...message, isLiked: false, likeCount: likeCount - 1 },
          },
        })
      : client.mutate({
          mutation: likeCheerMessageMutation,
          variables,
          context,
          optimisticResponse: { likeCheerMessage: { ...message, isLiked: true, likeCount: likeCount + 1 } },
        });
    // Waiting here keeps the promise given to run pending until the request has ended. The catch
    // comes after both branches, so one handler serves like and dislike.
    await answer.catch(handleError);
  };
  return <CheerMessageLikeButton isLiked={isLiked} likeCount={likeCount} onPress={() => void run(toggle)} />;
}

interface CheerMessageLikeButtonProps {
  isLiked: boolean;
  likeCount: number;
  onPress: () => void;
}

/**
 * Draws only from its props, so it needs no fragment or client. The label joins the word and the
 * count, since an aria-label replaces the visible text for screen readers.
 */
export function CheerMessageLikeButton({ isLiked, likeCount, onPress }: CheerMessageLikeButtonProps) {
  const { t } = useTranslation();
  return (
    <LikeButton
      aria-label={`${t('좋아요')} ${likeCount.toLocaleString()}`}
      isLiked={isLiked}
      likeCount={likeCount}
      word={t('좋아요')}
      textClassName={cn('text-caption1', isLiked && 'font-semibold')}
      onPress={onPress}
    />
  );
}

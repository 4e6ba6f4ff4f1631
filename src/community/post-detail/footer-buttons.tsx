import { useApolloClient } from '@apollo/client/react';
import ShareIcon from 'lucide-react-native/icons/share-2';
import { useTranslation } from 'react-i18next';
import type { PressableProps } from 'react-native';

import { cn } from '@/design/cn';
import { type Glyph, Icon } from '@/design/icon';
import { LikedIcon } from '@/design/like-icons';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { shareView } from '@/frame/sharing/share-view';

import { countText } from '../records/count-text';
import { postDetailLikeButtonContainerFragment } from '../records/post';

import { usePostDetailViewRefContext } from './view-ref';

interface PostDetailFooterButtonProps extends PressableProps {
  icon: Glyph;
  text: string;
  isActive?: boolean;
}

function PostDetailFooterButton({ icon, text, isActive = false, ...props }: PostDetailFooterButtonProps) {
  return (
    <SlopPressable
      role="button"
      hitSlop={{ top: 8, bottom: 8 }}
      className="flex-1 items-center gap-1 active:opacity-60"
      {...props}
    >
      <Icon as={icon} className={isActive ? 'text-semantic-icon-primary' : 'text-semantic-icon-assistive'} />
      <Text
        className={cn(
          'text-label2',
          isActive ? 'text-semantic-text-primary' : 'text-semantic-text-assistive',
        )}
      >
        {text}
      </Text>
    </SlopPressable>
  );
}

const likePostMutation = graphql(`
  mutation LikePost($postId: Int!) {
    likePost(postId: $postId) {
      __typename
      id
      isLike
      likeCount
    }
  }
`);

const dislikePostMutation = graphql(`
  mutation DislikePost($postId: Int!) {
    dislikePost(postId: $postId) {
      __typename
      id
      isLike
      likeCount
    }
  }
`);

interface PostDetailLikeButtonContainerProps {
  data: FragmentOf<typeof postDetailLikeButtonContainerFragment>;
}

export function PostDetailLikeButtonContainer({ data }: PostDetailLikeButtonContainerProps) {
  const { id, isLike, likeCount } = readFragment(postDetailLikeButtonContainerFragment, data);
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler();
  const { run } = useOneAtATime();

  const toggle = async () => {
    const variables = { postId: id };
    const context = { inTurn: `like of post ${id}` };
    const liked = (change: 1 | -1) =>
      ({ __typename: 'Post', id, isLike: change > 0, likeCount: likeCount + change }) as const;
    const answer = isLike
      ? client.mutate({
          mutation: dislikePostMutation,
          variables,
          context,
          optimisticResponse: { dislikePost: liked(-1) },
        })
      : client.mutate({
          mutation: likePostMutation,
          variables,
          context,
          optimisticResponse: { likePost: liked(1) },
        });
    await answer.catch(handleError);
  };

  return (
    <PostDetailFooterButton
      icon={LikedIcon}
      text={countText(likeCount, '좋아요')}
      isActive={isLike}
      aria-label={`좋아요 ${likeCount}개`}
      aria-pressed={isLike}
      onPress={() => void run(toggle)}
    />
  );
}

export function PostDetailShareButtonContainer() {
  const { t } = useTranslation();
  const { postDetailViewRef } = usePostDetailViewRefContext();
  const { run } = useOneAtATime();
  const share = () => void run(() => shareView(postDetailViewRef, t));
  return <PostDetailFooterButton icon={ShareIcon} text="공유하기" onPress={share} />;
}

import { View } from 'react-native';

import { Chip, ChipText } from '@/design/chip';
import { cn } from '@/design/cn';
import { Text } from '@/design/text/text';
import { useRelativeTime } from '@/frame/clock/use-relative-time';
import { type FragmentOf, readFragment, type ResultOf } from '@/frame/data/graphql';
import { UserTypeBadge } from '@/frame/user-type/user-type-badge';

import { LinkedText } from '../linked-text';
import { isLounge } from '../records/community-group';
import { getNickname } from '../records/nickname';
import { pinnedNoticeLabel } from '../records/pinned-notice-badge';
import { postDetailContainerFragment } from '../records/post';

import { AspectRatioImage } from './aspect-ratio-image';
import { PostDetailLikeButtonContainer, PostDetailShareButtonContainer } from './footer-buttons';
import { usePostDetailViewRefContext } from './view-ref';

type Post = ResultOf<typeof postDetailContainerFragment>;

/** A post with its buttons; only the post itself is shared as a picture. */
export function PostDetailContainer({ data }: { data: FragmentOf<typeof postDetailContainerFragment> }) {
  const post = readFragment(postDetailContainerFragment, data);
  return (
    <View>
      <PostDetail post={post} />
      <View className="flex-row border-t border-semantic-line-normal py-3">
        <PostDetailLikeButtonContainer data={post} />
        <PostDetailShareButtonContainer />
      </View>
    </View>
  );
}

function PostDetail({ post }: { post: Post }) {
  const { writer, category, isNotice, badgeType, communityGroup } = post;
  const { postDetailViewRef } = usePostDetailViewRefContext();
  const age = useRelativeTime(post.createdAt);
  const color = writer.isBlocked ? 'text-semantic-text-disable' : 'text-semantic-text-alternative';
  return (
    <View
      ref={postDetailViewRef}
      collapsable={false}
      className="gap-4 bg-semantic-background-normal px-4 py-5"
    >
      <View className="gap-1.5">
        <Text className="font-semibold text-label2 text-semantic-text-primary">
          {isNotice ? pinnedNoticeLabel(badgeType) : category.name}
        </Text>
        <Text role="heading" numberOfLines={2} className="font-semibold text-title1">
          {writer.isBlocked ? '차단한 유저의 게시글이에요.' : post.title}
        </Text>
        <View className="gap-0.5">
          <View className="flex-row items-center gap-1">
            <Text numberOfLines={1} className={cn('shrink text-label2', color)}>
              {getNickname(writer)}
            </Text>
            {isLounge(communityGroup.id) && writer.userType !== null && (
              <UserTypeBadge userType={writer.userType} />
            )}
          </View>
          <Text className={cn('text-caption1', color)}>
            {`${age} · 조회 ${post.viewCount.toLocaleString()}회`}
          </Text>
        </View>
      </View>
      {!writer.isBlocked && <Content post={post} />}
    </View>
  );
}

function Content({ post: { contents, images, subTags } }: { post: Post }) {
  return (
    <>
      <LinkedText>{contents}</LinkedText>
      {images.map(
        ({ url, caption }, index) =>
          url && (
            <View key={`${index}-${url}`} className="gap-2">
              <AspectRatioImage uri={url} />
              {!!caption && (
                <Text className="text-center text-label2 text-semantic-text-alternative">{caption}</Text>
              )}
            </View>
          ),
      )}
      {subTags.length > 0 && (
        <View className="flex-row flex-wrap gap-1.5">
          {subTags.map(({ id, name }) => (
            // It only looks like a button.
            <Chip key={id} size="sm" role="none" focusable={false} tabIndex={-1} pointerEvents="none">
              <ChipText>{name}</ChipText>
            </Chip>
          ))}
        </View>
      )}
    </>
  );
}

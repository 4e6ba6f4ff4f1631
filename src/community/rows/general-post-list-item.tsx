import { Badge, BadgeText } from '@/design/badge';
import { Text } from '@/design/text/text';
import { useRelativeTime } from '@/frame/clock/use-relative-time';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';

import { getNickname } from '../records/nickname';
import { generalPostListItemWithDataFragment } from '../records/post-list';

import { PostLink } from './post-link';
import {
  PostListItemContainer,
  PostListItemContent,
  PostListItemCount,
  PostListItemImage,
  PostListItemLeftContainer,
  PostListItemTitle,
  PostListItemTitleContainer,
} from './post-list-item';

export { PostListItemLoading as GeneralPostListItemLoading } from './post-list-item';

interface GeneralPostListItemProps {
  title: string;
  content: string;
  nickname: string;
  createdAt: string;
  likeCount: number;
  replyCount: number;
  viewCount: number;
  isHot?: boolean;
  imageUri?: string | null | undefined;
}

export function GeneralPostListItem({
  title,
  content,
  nickname,
  createdAt,
  isHot = false,
  imageUri,
  ...counts
}: GeneralPostListItemProps) {
  const age = useRelativeTime(createdAt);
  return (
    <PostListItemContainer>
      <PostListItemLeftContainer>
        {isHot ? (
          <PostListItemTitleContainer>
            <Badge variant="solid" className="bg-semantic-fill-danger-subtle">
              <BadgeText className="text-semantic-text-danger">HOT</BadgeText>
            </Badge>
            <PostListItemTitle>{title}</PostListItemTitle>
          </PostListItemTitleContainer>
        ) : (
          <PostListItemTitle>{title}</PostListItemTitle>
        )}
        <PostListItemContent numberOfLines={1}>{content}</PostListItemContent>
        <Text numberOfLines={1} className="mb-1 text-caption1 text-semantic-text-alternative">
          {`${nickname} · ${age}`}
        </Text>
        <PostListItemCount {...counts} />
      </PostListItemLeftContainer>
      <PostListItemImage imageUri={imageUri} />
    </PostListItemContainer>
  );
}

interface GeneralPostListItemWithDataProps {
  data: FragmentOf<typeof generalPostListItemWithDataFragment>;
  isHot?: boolean;
}

/** A post in any list. */
export function GeneralPostListItemWithData({ data, isHot = false }: GeneralPostListItemWithDataProps) {
  const post = readFragment(generalPostListItemWithDataFragment, data);
  return (
    <PostLink id={post.id}>
      <GeneralPostListItem
        title={post.title}
        content={post.contents}
        nickname={getNickname(post.writer)}
        createdAt={post.createdAt}
        likeCount={post.likeCount}
        replyCount={post.replyCount}
        viewCount={post.viewCount}
        imageUri={post.isNotice ? post.thumbnailImageUrl : post.images[0]?.url}
        isHot={isHot}
      />
    </PostLink>
  );
}

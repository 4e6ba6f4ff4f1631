import { View } from 'react-native';

import { Badge, BadgeText } from '@/design/badge';
import { formatyyyyMMddWithDots } from '@/design/date/formats';
import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { type PinnedNoticeBadgeTypeEnum, pinnedNoticeLabel } from '../records/pinned-notice-badge';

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

export { PostListItemLoading as FullPinnedNoticePostListItemLoading } from './post-list-item';

export const linePinnedNoticePostListItemWithDataFragment = graphql(`
  fragment LinePinnedNoticePostListItemWithDataFragment on Post {
    id
    title
    badgeType
  }
`);

export const fullPinnedNoticePostListItemWithDataFragment = graphql(`
  fragment FullPinnedNoticePostListItemWithDataFragment on Post {
    id
    badgeType
    title
    contents
    eventStartDate
    eventEndDate
    thumbnailImageUrl
    likeCount
    replyCount
    viewCount
  }
`);

interface Notice {
  badgeType: PinnedNoticeBadgeTypeEnum | null;
  title: string;
}

function NoticeTitle({ badgeType, title }: Notice) {
  return (
    <PostListItemTitleContainer>
      <Badge variant="solid" state="accent">
        <BadgeText>{pinnedNoticeLabel(badgeType)}</BadgeText>
      </Badge>
      <PostListItemTitle>{title}</PostListItemTitle>
    </PostListItemTitleContainer>
  );
}

const LINE = 'h-12 justify-center border-b border-semantic-line-normal px-4';

export function LinePinnedNoticePostListItem(notice: Notice) {
  return (
    <View className={LINE}>
      <NoticeTitle {...notice} />
    </View>
  );
}

export function LinePinnedNoticePostListItemLoading() {
  return (
    <View className={LINE}>
      <PostListItemTitleContainer>
        <Placeholder.Square width={36} height={18} borderRadius={9} />
        <Placeholder.Text width="60%" fontSize={16} lineHeight={24} />
      </PostListItemTitleContainer>
    </View>
  );
}

interface LinePinnedNoticePostListItemWithDataProps {
  data: FragmentOf<typeof linePinnedNoticePostListItemWithDataFragment>;
}

export function LinePinnedNoticePostListItemWithData({ data }: LinePinnedNoticePostListItemWithDataProps) {
  const { id, ...notice } = readFragment(linePinnedNoticePostListItemWithDataFragment, data);
  return (
    <PostLink id={id}>
      <LinePinnedNoticePostListItem {...notice} />
    </PostLink>
  );
}

interface FullNotice extends Notice {
  content: string;
  imageUri: string | null;
}

interface FullPinnedEventNoticePostListItemProps extends Omit<FullNotice, 'badgeType'> {
  eventStartDate: string | null;
  eventEndDate: string | null;
}

const day = (date: string | null) => (date === null ? '' : formatyyyyMMddWithDots(date));

export function FullPinnedEventNoticePostListItem({
  eventStartDate,
  eventEndDate,
  ...notice
}: FullPinnedEventNoticePostListItemProps) {
  return (
    <FullPinnedNoticePostListItem {...notice} badgeType="EVENT">
      <Text numberOfLines={1} className="text-caption1 text-semantic-text-alternative">
        <Text className="font-semibold text-caption1 text-semantic-text-alternative">이벤트 기간</Text>
        {` ${day(eventStartDate)} ~ ${day(eventEndDate)}`.replace(/ +/g, ' ')}
      </Text>
    </FullPinnedNoticePostListItem>
  );
}

interface FullPinnedNotEventNoticePostListItemProps extends FullNotice {
  likeCount: number;
  replyCount: number;
  viewCount: number;
}

export function FullPinnedNotEventNoticePostListItem({
  likeCount,
  replyCount,
  viewCount,
  ...notice
}: FullPinnedNotEventNoticePostListItemProps) {
  return (
    <FullPinnedNoticePostListItem {...notice}>
      <PostListItemCount likeCount={likeCount} replyCount={replyCount} viewCount={viewCount} />
    </FullPinnedNoticePostListItem>
  );
}

function FullPinnedNoticePostListItem({
  badgeType,
  title,
  content,
  imageUri,
  children,
}: React.PropsWithChildren<FullNotice>) {
  return (
    <PostListItemContainer>
      <PostListItemLeftContainer>
        <NoticeTitle badgeType={badgeType} title={title} />
        <PostListItemContent numberOfLines={2}>{content}</PostListItemContent>
        {children}
      </PostListItemLeftContainer>
      <PostListItemImage imageUri={imageUri} />
    </PostListItemContainer>
  );
}

interface FullPinnedNoticePostListItemWithDataProps {
  data: FragmentOf<typeof fullPinnedNoticePostListItemWithDataFragment>;
}

export function FullPinnedNoticePostListItemWithData({ data }: FullPinnedNoticePostListItemWithDataProps) {
  const {
    id,
    badgeType,
    contents,
    thumbnailImageUrl,
    eventStartDate,
    eventEndDate,
    title,
    likeCount,
    replyCount,
    viewCount,
  } = readFragment(fullPinnedNoticePostListItemWithDataFragment, data);
  const notice = { title, content: contents, imageUri: thumbnailImageUrl };
  return (
    <PostLink id={id}>
      {badgeType === 'EVENT' ? (
        <FullPinnedEventNoticePostListItem {...notice} {...{ eventStartDate, eventEndDate }} />
      ) : (
        <FullPinnedNotEventNoticePostListItem
          {...notice}
          {...{ badgeType, likeCount, replyCount, viewCount }}
        />
      )}
    </PostLink>
  );
}

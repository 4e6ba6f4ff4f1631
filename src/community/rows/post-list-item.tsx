import EyeIcon from 'lucide-react-native/icons/eye';
import MessageCircleIcon from 'lucide-react-native/icons/message-circle';
import { View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';
import { FadeInImage } from '@/design/fade-in-image';
import { type Glyph, Icon } from '@/design/icon';
import { LikeIcon } from '@/design/like-icons';
import { Placeholder } from '@/design/placeholder';
import { Text, type TextProps } from '@/design/text/text';

import { countText } from '../records/count-text';

export function PostListItemContainer({ className, ...props }: ViewProps) {
  return (
    <View
      className={cn(
        'h-[126px] flex-row justify-between gap-3 border-b border-semantic-line-normal px-4 py-3',
        className,
      )}
      {...props}
    />
  );
}

export function PostListItemLeftContainer({ className, ...props }: ViewProps) {
  return <View className={cn('flex-1', className)} {...props} />;
}

export function PostListItemTitleContainer({ className, ...props }: ViewProps) {
  return <View className={cn('flex-row items-center gap-1.5', className)} {...props} />;
}

export function PostListItemTitle({ className, ...props }: TextProps) {
  return <Text numberOfLines={1} className={cn('shrink font-semibold', className)} {...props} />;
}

/** What follows it stands at the bottom of the row. */
export function PostListItemContent({ className, ...props }: TextProps) {
  return (
    <Text className={cn('mb-auto mt-0.5 text-label2 text-semantic-text-alternative', className)} {...props} />
  );
}

interface PostListItemCountProps {
  likeCount: number;
  replyCount: number;
  viewCount: number;
  iconClassName?: string;
}

export function PostListItemCount({
  likeCount,
  replyCount,
  viewCount,
  iconClassName,
}: PostListItemCountProps) {
  return (
    <View className="flex-row gap-3">
      <Count iconClassName={iconClassName} icon={LikeIcon} text={countText(likeCount, '좋아요')} />
      <Count iconClassName={iconClassName} icon={MessageCircleIcon} text={countText(replyCount, '댓글')} />
      <Count iconClassName={iconClassName} icon={EyeIcon} text={countText(viewCount, '조회수')} />
    </View>
  );
}

interface CountProps {
  icon: Glyph;
  iconClassName: string | undefined;
  text: string;
}

function Count({ icon, iconClassName, text }: CountProps) {
  return (
    <View className="flex-row items-center gap-1">
      <Icon
        as={icon}
        strokeWidth={1.5}
        className={cn('size-3.5 text-semantic-icon-alternative', iconClassName)}
      />
      <Text className="text-caption1 text-semantic-text-alternative">{text}</Text>
    </View>
  );
}

export function PostListItemImage({ imageUri }: { imageUri?: string | null | undefined }) {
  if (!imageUri) return null;
  return (
    <FadeInImage
      // A row that is used again for another post must not show the old picture, not even fading.
      key={imageUri}
      source={imageUri}
      recyclingKey={imageUri}
      className="size-20 rounded-lg bg-semantic-fill-interactive-quaternary"
    />
  );
}

export function PostListItemLoading() {
  return (
    <PostListItemContainer>
      <PostListItemLeftContainer className="justify-between">
        <View className="gap-0.5">
          <Placeholder.Text width="70%" fontSize={16} lineHeight={24} />
          <Placeholder.Text width="90%" fontSize={14} lineHeight={18} />
        </View>
        <View className="gap-1">
          <Placeholder.Text width={112} fontSize={12} lineHeight={16} />
          <Placeholder.Text width={144} fontSize={12} lineHeight={16} />
        </View>
      </PostListItemLeftContainer>
      <Placeholder.Square width={80} height={80} borderRadius={8} />
    </PostListItemContainer>
  );
}

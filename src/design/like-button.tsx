import type { PressableProps } from 'react-native';

import { cn } from './cn';
import { Icon } from './icon';
import { LikedIcon, LikeIcon } from './like-icons';
import { SlopPressable } from './slop-pressable';
import { Text } from './text/text';

interface LikeButtonProps extends PressableProps {
  isLiked: boolean;
  likeCount: number;
  /** Stands in place of the count while nobody likes it. */
  word: string;
  textClassName: string;
}

/** The small button in a row that counts who likes it. */
export function LikeButton({ isLiked, likeCount, word, textClassName, ...props }: LikeButtonProps) {
  return (
    <SlopPressable
      role="button"
      aria-pressed={isLiked}
      hitSlop={8}
      className="flex-row items-center gap-1"
      {...props}
    >
      <Icon
        as={isLiked ? LikedIcon : LikeIcon}
        className={cn('size-4', isLiked ? 'text-semantic-icon-primary' : 'text-semantic-icon-alternative')}
      />
      <Text
        className={cn(
          textClassName,
          isLiked ? 'text-semantic-text-primary' : 'text-semantic-text-alternative',
        )}
      >
        {likeCount === 0 ? word : likeCount.toLocaleString()}
      </Text>
    </SlopPressable>
  );
}

import type { PropsWithChildren } from 'react';
import { Pressable, View } from 'react-native';

import { Badge, BadgeText } from '@/design/badge';
import { Checkbox } from '@/design/checkbox';
import { cn } from '@/design/cn';
import { formatyyMMddWithDots } from '@/design/date/formats';
import { RoundPhoto } from '@/design/round-photo';
import { Text } from '@/design/text/text';
import type { introspection } from '@/frame/data/graphql-env';

type LetterStatus = introspection['types']['LetterStatus']['enumValues'];

export interface LetterListItemContainerProps extends PropsWithChildren {
  isActive?: boolean | undefined;
  numberOfLines: 1 | 2;
}

export function LetterListItemContainer({ isActive, numberOfLines, children }: LetterListItemContainerProps) {
  return (
    <View
      className={cn(
        'flex-row items-center gap-3 rounded-lg bg-theme-brand-secondary-99 p-3',
        numberOfLines === 2 && 'h-[84px] items-start',
        isActive && 'bg-semantic-fill-primary-subtle',
      )}
    >
      {children}
    </View>
  );
}

const BADGES = {
  REGISTERED: { label: '접수', frame: '', text: 'text-semantic-text-primary-strong' },
  SHIPPING: { label: '배송중', frame: 'bg-semantic-fill-success-subtle', text: 'text-semantic-text-success' },
};

export interface LetterListItemContentProps {
  title: string;
  status: LetterStatus;
  date?: string | null | undefined;
  content: string;
  numberOfLines: number;
  badgeNumber?: number | undefined;
}

export function LetterListItemContent({
  title,
  status,
  date,
  content,
  numberOfLines,
  badgeNumber,
}: LetterListItemContentProps) {
  const isOpened = status === 'OPENED';
  const badge = status === 'REGISTERED' || status === 'SHIPPING' ? BADGES[status] : undefined;
  return (
    <View className="flex-1">
      <View className="flex-row items-center gap-2">
        <View className="flex-1 flex-row items-center gap-1.5">
          <Text
            numberOfLines={1}
            className={cn('shrink font-bold', isOpened && 'font-regular text-semantic-text-alternative')}
          >
            {title}
          </Text>
          {badge && (
            <Badge variant="solid" state="accent" className={badge.frame}>
              <BadgeText className={badge.text}>{badge.label}</BadgeText>
            </Badge>
          )}
        </View>
        {!!date && (
          <Text
            className={cn(
              'text-caption1 text-semantic-text-neutral',
              isOpened && 'text-semantic-text-alternative',
            )}
          >
            {formatyyMMddWithDots(date)}
          </Text>
        )}
      </View>
      <View className="flex-row">
        <Text
          numberOfLines={numberOfLines}
          className={cn(
            'flex-1 text-label2 text-semantic-text-neutral',
            isOpened && 'text-semantic-text-alternative',
          )}
        >
          {content}
        </Text>
        <View className="w-[52px] items-end justify-center">
          {!!badgeNumber && (
            <View className="h-4 min-w-4 items-center justify-center rounded-full bg-semantic-fill-primary-subtle px-1">
              <Text className="text-caption1 text-semantic-text-primary-strong">{badgeNumber}</Text>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/** Only shows whether the row is selected: a tap reaches the row. */
export function LetterListItemCheckbox({ checked }: { checked: boolean }) {
  return (
    <View pointerEvents="none" aria-hidden className="self-center">
      <Checkbox checked={checked} onCheckedChange={() => undefined} tabIndex={-1} />
    </View>
  );
}

export interface LetterListItemProps extends Omit<LetterListItemContentProps, 'numberOfLines'> {
  numberOfLines?: 1 | 2;
  isActive?: boolean;
  picture: string | null | undefined;
  onPicturePress?: (() => void) | undefined;
  onPress: () => void;
  /** Given in delete mode: then a tap anywhere only selects. */
  selection?: { isSelected: boolean; onToggle: () => void } | undefined;
}

/** A letter, or a conversation, in any list. */
export function LetterListItem({
  numberOfLines = 1,
  isActive,
  picture,
  onPicturePress,
  onPress,
  selection,
  ...content
}: LetterListItemProps) {
  return (
    <View className="mb-1.5">
      <Pressable
        {...(selection
          ? { role: 'checkbox', 'aria-checked': selection.isSelected, onPress: selection.onToggle }
          : { role: 'button', onPress })}
      >
        <LetterListItemContainer isActive={isActive} numberOfLines={numberOfLines}>
          {selection && <LetterListItemCheckbox checked={selection.isSelected} />}
          <RoundPhoto source={picture} size={48} />
          <LetterListItemContent numberOfLines={numberOfLines} {...content} />
        </LetterListItemContainer>
      </Pressable>
      {/* Lies over the picture, since a browser knows no button inside a button. */}
      {onPicturePress && !selection && (
        <Pressable
          role="button"
          aria-label={`${content.title}의 편지함`}
          onPress={onPicturePress}
          className="absolute left-3 top-3 size-12 rounded-full"
        />
      )}
    </View>
  );
}

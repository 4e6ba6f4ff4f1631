/*
 * Builds a celebrity's row from parts that also work singly: container, rank, photo, texts, a slot
 * on the right and a divider. CelebrityListItem joins them from plain props.
 * CelebrityListItemProfile takes a fragment instead, gets the day label and the birthday from
 * useCelebrityLabels, and draws just the photo and the texts, leaving the rest of the row to its
 * user. The rank colours both the number and the photo's ring, but a birthday takes the ring over.
 */
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import type { ComponentProps } from 'react';
import { View, type ViewProps } from 'react-native';

import { BirthdayCake } from '@/design/art/party';
import { cn } from '@/design/cn';
import { Icon, type IconProps } from '@/design/icon';
import { Placeholder } from '@/design/placeholder';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { getCheerScore, getRank, useCelebrityLabels } from './celebrity-labels';
import { birthdayColors, CelebrityPhoto } from './celebrity-photo';
import { FilledHeartIcon } from './filled-heart-icon';

const rank1Colors = ['#FFA800', '#FFF0D0', '#ECB950', '#C06007'] as const;
const rank2Colors = ['#6E8E9C', '#F0F7FF', '#ADBED2', '#424B55'] as const;
const rank3Colors = ['#5A3834', '#EFDFCD', '#C6A37B', '#8A5741'] as const;

/**
 * The key type admits null and undefined, so a missing rank can be looked up without a check.
 * Whatever is not 1, 2 or 3 gives undefined, and CelebrityPhoto then draws no ring.
 */
const RANK_RINGS = new Map<number | null | undefined, ComponentProps<typeof CelebrityPhoto>['ringColors']>([
  [1, rank1Colors],
  [2, rank2Colors],
  [3, rank3Colors],
]);
/**
 * A rank with no entry adds no class, and the number stays in the grey that CelebrityListItemRank
 * sets.
 */
const RANK_TEXT_COLORS = new Map<number | null | undefined, string>([
  [1, 'text-[#FFB21B]'],
  [2, 'text-[#A2B8C3]'],
  [3, 'text-[#967B72]'],
]);

type WithClass<Props> = Props & { className?: string | undefined };

/**
 * The same height as h-20 in the container, 20 steps of 4. Change the two together.
 */
export const CELEBRITY_LIST_ITEM_HEIGHT = 80;

/**
 * className is taken out and joined by cn because the other props are spread last: left among
 * them, it would replace the row's own classes.
 */
export function CelebrityListItemContainer({ className, ...props }: WithClass<ViewProps>) {
  return <View className={cn('h-20 flex-row items-center gap-2', className)} {...props} />;
}

/**
 * Null and undefined show as a dash. A className among the props replaces the fixed width and the
 * centring, since the spread comes last.
 */
export function CelebrityListItemRank({ rank, ...props }: ViewProps & { rank?: number | null }) {
  return (
    <View className="w-10 items-center" {...props}>
      <Text
        numberOfLines={1}
        className={cn('font-semibold text-title1 text-[#616161]', RANK_TEXT_COLORS.get(rank))}
      >
        {rank ?? '-'}
      </Text>
    </View>
  );
}

/**
 * The negative offsets place the hat beyond the photo's upper left edge, where CelebrityPhoto
 * tilts it by 45 degrees. Both photo sizes use these values.
 */
const HAT = { width: 18, height: 26, left: -3.44, top: -7.44 };

interface CelebrityListItemProfileImageProps extends ViewProps {
  profileImageUrl: string;
  isBirthday: boolean;
  rank?: number | null;
  size?: 'md' | 'sm';
}

/**
 * A birthday goes before a rank: whoever is first wears the birthday colours and the hat that day,
 * not the ring of rank 1. The hat depends on the ring, as CelebrityPhoto returns the bare photo
 * when it gets no ring colours. With a ring, the 60 of md leave 54 for the picture, 3 being taken
 * on either side.
 */
export function CelebrityListItemProfileImage({
  profileImageUrl,
  isBirthday,
  rank,
  size = 'md',
  ...props
}: CelebrityListItemProfileImageProps) {
  return (
    <View {...props}>
      <CelebrityPhoto
        source={profileImageUrl}
        size={size === 'md' ? 60 : 54}
        ringColors={isBirthday ? birthdayColors : RANK_RINGS.get(rank)}
        hat={isBirthday ? HAT : undefined}
      />
    </View>
  );
}

interface CelebrityListItemContentProps extends ViewProps {
  groupName: string | null;
  name: string;
  englishName: string;
  /**
   * Shown as it comes, without multiplying. CelebrityListItemProfile passes the result of
   * getCheerScore, so 12 messages arrive as 120.
   */
  cheerScore: number;
  dDay: string;
  isBirthday: boolean;
}

export function CelebrityListItemContent({
  groupName,
  name,
  englishName,
  cheerScore,
  dDay,
  isBirthday,
  ...props
}: CelebrityListItemContentProps) {
  // Both names may shrink, so a long pair shares the line instead of running out of it. On a
  // birthday the line of figures ends in an extra dot that leads to the cake: a score of 1230 five
  // days ahead reads "1,230 · D-5 ·" where thousands take a comma.
  return (
    <View className="flex-1" {...props}>
      <Text numberOfLines={1} className="font-semibold text-caption1 text-semantic-text-assistive">
        {groupName ?? '-'}
      </Text>
      <View className="flex-row items-baseline gap-1">
        <Text numberOfLines={1} className="shrink font-semibold text-title3">
          {name}
        </Text>
        <Text numberOfLines={1} className="shrink text-caption1 text-semantic-text-neutral">
          {englishName}
        </Text>
      </View>
      <View className="flex-row items-center gap-1">
        <Icon as={FilledHeartIcon} className="size-3 text-semantic-icon-danger" />
        <Text numberOfLines={1} className="text-caption1 text-semantic-text-alternative">
          {`${cheerScore.toLocaleString()} · ${dDay}${isBirthday ? ' ·' : ''}`}
        </Text>
        {isBirthday && <BirthdayCake width={10} height={12} />}
      </View>
    </View>
  );
}

/**
 * The three dates are selected for useCelebrityLabels, which is handed the whole celebrity.
 */
export const celebrityListItemProfileFragment = graphql(`
  fragment CelebrityListItemProfileFragment on Celebrity {
    id
    profileImageUrl
    groupName
    name
    englishName
    totalCheerMessageCount
    startDate
    endDate
    birthDate
  }
`);

interface CelebrityListItemProfileProps {
  data: FragmentOf<typeof celebrityListItemProfileFragment>;
  rank?: number | null;
  size?: 'md' | 'sm';
}

/** The photo and the texts together, for a row that counts all cheers. */
export function CelebrityListItemProfile({ data, rank = null, size = 'md' }: CelebrityListItemProfileProps) {
  const celebrity = readFragment(celebrityListItemProfileFragment, data);
  const { profileImageUrl, groupName, name, englishName, totalCheerMessageCount } = celebrity;
  const { dDay, isBirthday } = useCelebrityLabels(celebrity);
  // There is no view around the two parts, so they become children of the caller's row, and the
  // flex-1 of the texts works only if that parent lays out in a row. getRank drops the rank of
  // someone without messages: rank 2 with a count of 0 gives null, hence no ring.
  return (
    <>
      <CelebrityListItemProfileImage
        size={size}
        profileImageUrl={profileImageUrl}
        isBirthday={isBirthday}
        rank={getRank({ cheerMessageCount: totalCheerMessageCount, rank })}
      />
      <CelebrityListItemContent
        groupName={groupName}
        name={name}
        englishName={englishName}
        cheerScore={getCheerScore(totalCheerMessageCount)}
        dDay={dDay}
        isBirthday={isBirthday}
      />
    </>
  );
}

export const CelebrityListItemRight = (props: WithClass<ViewProps>) => <View {...props} />;

export const CelebrityListItemRightIcon = ({ className, ...props }: IconProps) => (
  <Icon className={cn('size-4 text-semantic-icon-alternative', className)} {...props} />
);

/**
 * The defaults stand before the spread, so a caller can set another role or hitSlop. As it is,
 * touches count up to 10 outside the icon.
 */
export const CelebrityListItemRightIconButton = (props: ComponentProps<typeof SlopPressable>) => (
  <SlopPressable role="button" hitSlop={10} {...props} />
);

/**
 * Absolute, so the line lies on the row's bottom edge and adds nothing to its height.
 */
export const CelebrityListItemDivider = ({ className }: { className?: string }) => (
  <View className={cn('absolute inset-x-0 bottom-0 h-px bg-semantic-line-normal', className)} />
);

type CelebrityListItemProps = CelebrityListItemContentProps & {
  profileImageUrl: string;
  rank: number | null;
};

/** A celebrity in a ranking. Its user makes it pressable. */
export function CelebrityListItem({ rank, profileImageUrl, isBirthday, ...content }: CelebrityListItemProps) {
  // isBirthday is taken out of the rest because the photo and the texts both need it. The rank is
  // drawn as given, without getRank: a caller that wants it hidden for lack of cheers has to pass
  // null.
  return (
    <CelebrityListItemContainer>
      <CelebrityListItemRank rank={rank} />
      <CelebrityListItemProfileImage profileImageUrl={profileImageUrl} isBirthday={isBirthday} rank={rank} />
      <CelebrityListItemContent isBirthday={isBirthday} {...content} />
      <CelebrityListItemRight>
        <CelebrityListItemRightIcon as={ChevronRightIcon} />
      </CelebrityListItemRight>
      <CelebrityListItemDivider />
    </CelebrityListItemContainer>
  );
}

/**
 * The first two boxes are as wide as the real rank column, 40, and the photo, 60, so these columns
 * stay in place when the data comes.
 */
export function CelebrityListItemLoading() {
  return (
    <CelebrityListItemContainer>
      <Placeholder.Square width={40} height={29} borderRadius={4} />
      <Placeholder.Square width={60} height={60} borderRadius={30} />
      <View className="gap-1">
        <Placeholder.Square width={80} height={14} borderRadius={4} />
        <View className="flex-row items-center gap-1">
          <Placeholder.Square width={45} height={24} borderRadius={4} />
          <Placeholder.Square width={60} height={16} borderRadius={4} />
        </View>
        <Placeholder.Square width={120} height={16} borderRadius={4} />
      </View>
    </CelebrityListItemContainer>
  );
}

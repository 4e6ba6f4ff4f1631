/*
 * Draws a panel with a celebrity's photo, names and day label above four tiles: score and rank,
 * overall and for the day. The container unmasks the fragment, turns message counts into scores
 * and adds the labels from useCelebrityLabels; the inner component lays out what it is given. A
 * changed score mounts its heart anew, which plays the animation again. The loading view repeats
 * the two blocks with placeholders.
 */
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Animated } from '@/design/animated';
import { LightSticks } from '@/design/art/light-sticks';
import { BirthdayCake } from '@/design/art/party';
import { Badge, BadgeText } from '@/design/badge';
import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { LinearGradient } from '@/design/linear-gradient';
import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';
import { colorOf } from '@/design/tokens/colors';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { getCheerScore, useCelebrityLabels } from '../celebrity-labels';
import { birthdayColors, CelebrityPhoto } from '../celebrity-photo';
import { FilledHeartIcon } from '../filled-heart-icon';

/**
 * The ranks belong to the ranking entry, the message counts to the celebrity inside it, so a
 * tile's rank and score come from different levels of the result.
 */
export const celebrityDashboardContainerFragment = graphql(`
  fragment CelebrityDashboardContainerFragment on CelebrityRanking {
    celebrity {
      id
      profileImageUrl
      birthDate
      startDate
      endDate
      name
      englishName
      groupName
      totalCheerMessageCount
      dailyCheerMessageCount
    }
    totalRank
    dailyRank
  }
`);

interface CelebrityDashboardContainerProps {
  data: FragmentOf<typeof celebrityDashboardContainerFragment>;
}

export function CelebrityDashboardContainer({ data }: CelebrityDashboardContainerProps) {
  const { celebrity, totalRank, dailyRank } = readFragment(celebrityDashboardContainerFragment, data);
  // The celebrity's fields are spread because they bear the names of the props. The hook may be
  // called inside the JSX since nothing returns before it: it runs on every render. A count of 12
  // becomes a score of 120 and a null count becomes 0, while a null rank is passed on and shown as
  // a dash.
  return (
    <CelebrityDashboard
      {...celebrity}
      {...useCelebrityLabels(celebrity)}
      totalRank={totalRank}
      totalCheerScore={getCheerScore(celebrity.totalCheerMessageCount)}
      dailyRank={dailyRank}
      dailyCheerScore={getCheerScore(celebrity.dailyCheerMessageCount)}
    />
  );
}

interface CelebrityDashboardProps {
  profileImageUrl: string;
  isBirthday: boolean;
  dDay: string;
  name: string;
  englishName: string;
  groupName: string | null;
  totalRank: number | null;
  totalCheerScore: number;
  dailyRank: number | null;
  dailyCheerScore: number;
}

const STAGE_LIGHT = [colorOf('theme-danger-95'), colorOf('semantic-static-white')] as const;
/**
 * Meant for the photo of 72 below, hence larger than the hat in the list rows. The negative
 * offsets place it beyond the upper left edge.
 */
const HAT = { width: 22, height: 32, left: -4, top: -9 };

function CelebrityDashboard({
  profileImageUrl,
  isBirthday,
  dDay,
  name,
  englishName,
  groupName,
  totalRank,
  totalCheerScore,
  dailyRank,
  dailyCheerScore,
}: CelebrityDashboardProps) {
  const { t } = useTranslation();
  // Two translated words joined without a space, 응원점수 in Korean. The tiles put the word for
  // overall or daily before it, with a space.
  const scoreLabel = `${t('응원')}${t('점수')}`;
  // On other days the spread of false adds no props, and the photo fills all 72 without ring or
  // hat. On a birthday the ring takes 3 on either side and leaves 66. The group's name is turned
  // into a boolean first, because an empty string left in the JSX would be a bare text outside
  // Text, which React Native does not accept.
  return (
    <LinearGradient colors={STAGE_LIGHT} className="gap-4 px-4 py-5">
      <View className="flex-row items-center gap-3">
        <CelebrityPhoto
          source={profileImageUrl}
          size={72}
          {...(isBirthday && { ringColors: birthdayColors, hat: HAT })}
        />
        <View className="flex-1 items-start gap-0.5">
          <View className="flex-row items-end gap-1">
            <Badge variant="solid" state="accent">
              <BadgeText>{dDay}</BadgeText>
            </Badge>
            {isBirthday && <BirthdayCake />}
          </View>
          <View className="max-w-full flex-row items-end gap-1">
            <Text role="heading" numberOfLines={1} className="shrink font-semibold text-title1">
              {name}
            </Text>
            <Text numberOfLines={1} className="shrink text-caption1 text-semantic-text-neutral">
              {englishName}
            </Text>
          </View>
          {!!groupName && (
            <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
              {groupName}
            </Text>
          )}
        </View>
        <LightSticks width={64} height={60} />
      </View>
      <View className="gap-2">
        <View className="h-16 flex-row gap-2">
          <ScoreTile label={`${t('누적')} ${scoreLabel}`} score={totalCheerScore} />
          <RankTile label={`${t('누적')} ${t('랭킹')}`} rank={totalRank} />
        </View>
        <View className="h-16 flex-row gap-2">
          <ScoreTile label={`${t('일일')} ${scoreLabel}`} score={dailyCheerScore} />
          <RankTile label={`${t('일일')} ${t('랭킹')}`} rank={dailyRank} />
        </View>
      </View>
    </LinearGradient>
  );
}

/**
 * Common to score and rank tiles. It sets no width, so the tiles add their own, and the height
 * comes from the row around them.
 */
const tile = 'justify-center gap-0.5 rounded-xl border border-theme-danger-95 bg-semantic-static-white px-3';

/** The heart leaps when the score shows, and again with every new cheer. */
const leap = {
  animationName: {
    '0%': { transform: [{ scale: 1 }] },
    '30%': { transform: [{ scale: 1.5 }] },
    '60%': { transform: [{ scale: 0.9 }] },
    '100%': { transform: [{ scale: 1 }] },
  },
  animationDuration: 600,
} as const;

function TileLabel({ children }: { children: string }) {
  return (
    <Text numberOfLines={1} className="text-caption1 text-semantic-text-alternative">
      {children}
    </Text>
  );
}

/**
 * The score is the key of the animated view: when 110 becomes 120, React drops the old heart and
 * mounts a new one, whose leap starts from 0%. A render with an unchanged score leaves the heart
 * at rest. A fixed key would end the replay.
 */
function ScoreTile({ label, score }: { label: string; score: number }) {
  return (
    <View className={cn(tile, 'flex-1')}>
      <TileLabel>{label}</TileLabel>
      <View className="flex-row items-center gap-1">
        <Animated.View key={score} style={leap}>
          <Icon as={FilledHeartIcon} className="size-4 text-semantic-icon-danger" />
        </Animated.View>
        <Text numberOfLines={1} className="font-semibold text-title1">
          {score.toLocaleString()}
        </Text>
      </View>
    </View>
  );
}

/**
 * The least width of 73 keeps the tiles of both rows in line for short ranks. A longer number
 * widens its tile, and the score tile beside it, being flex-1, gives way.
 */
function RankTile({ label, rank }: { label: string; rank: number | null }) {
  return (
    <View className={cn(tile, 'min-w-[73px] items-center')}>
      <TileLabel>{label}</TileLabel>
      <Text className="font-semibold text-title1">{rank ?? '-'}</Text>
    </View>
  );
}

/**
 * The sizes repeat those of the dashboard: a photo of 72, tiles 64 high and a rank column of 73.
 * Change them together, or the content shifts when the data arrives. The row numbers can serve as
 * keys because the two rows never change order.
 */
export function CelebrityDashboardLoading() {
  return (
    <View className="gap-4 px-4 py-5">
      <View className="flex-row items-center gap-3">
        <Placeholder.Square width={72} height={72} borderRadius={36} />
        <View className="gap-1">
          <Placeholder.Square width={50} height={18} borderRadius={9} />
          <View className="flex-row items-end gap-1">
            <Placeholder.Square width={52} height={26} borderRadius={4} />
            <Placeholder.Square width={102} height={16} borderRadius={4} />
          </View>
          <Placeholder.Square width={30} height={18} borderRadius={4} />
        </View>
      </View>
      <View className="gap-2">
        {[0, 1].map((row) => (
          <View key={row} className="flex-row gap-2">
            <Placeholder.Square className="flex-1" width="auto" height={64} borderRadius={12} />
            <Placeholder.Square width={73} height={64} borderRadius={12} />
          </View>
        ))}
      </View>
    </View>
  );
}

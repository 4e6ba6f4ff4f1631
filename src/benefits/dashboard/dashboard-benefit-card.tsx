/*
 * Draws a benefit as a card of fixed size, with a logo, up to two lines of text, the time
 * remaining and a partner mark. Container reads the fragment, fills in what is missing and works
 * out the time label; Root only lays out what it is given. The same Root serves cards with and
 * without a background picture, and the presence of that picture sets the colours of the whole
 * card.
 */
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { FadeInImage } from '@/design/fade-in-image';
import { LinearGradient } from '@/design/linear-gradient';
import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';
import { useThisMinute } from '@/frame/clock/use-this-minute';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { getFormattedTimeRemaining } from '../records/time-labels';
import { isPartnerBenefit } from '../views/map-to-root-props';
import { TimeRemainingTag } from '../views/time-remaining-tag';

export const CARD_WIDTH = 160;
export const CARD_HEIGHT = 200;
/**
 * Used for the card, its background picture and the placeholder, so the three cannot drift apart
 * in size.
 */
const size = { width: CARD_WIDTH, height: CARD_HEIGHT };

/** Keeps the texts readable on any picture. */
const SHADE = ['transparent', 'rgba(0, 0, 0, 0.8)'] as const;

const dashboardBenefitCardFragment = graphql(`
  fragment DashboardBenefitCardFragment on BenefitV2 {
    id
    title
    subtitle
    type
    endDate
    logoImageUrl
    logoBackgroundImageUrl
    logoBackgroundImageOpacity
  }
`);

/**
 * Has the size and the corner radius of the real card, so nothing shifts when the card takes its
 * place.
 */
const Loading = () => (
  <Placeholder.Square {...size} borderRadius={10} className="bg-semantic-fill-interactive-tertiary" />
);

interface RootProps {
  title: string;
  /**
   * Empty when there is none. The title may then run to two lines instead of one, so the text
   * block holds two lines at most either way.
   */
  description: string;
  isPartnership?: boolean;
  /**
   * Null means no picture: the gradient is left out too, and the texts keep their colours for a
   * light background.
   */
  logoBackgroundImageUrl: string | null;
  /** From 0 to 1. */
  logoBackgroundImageOpacity?: number;
  /**
   * Null leaves the white square empty but in place, so the texts stay at the same height on every
   * card.
   */
  logoImageUrl: string | null;
  /**
   * Null leaves the tag out.
   */
  timeRemaining: string | null;
}

function Root({
  title,
  description,
  isPartnership = false,
  logoBackgroundImageUrl,
  logoBackgroundImageOpacity = 1,
  logoImageUrl,
  timeRemaining,
}: RootProps) {
  // Decides the backing colour, the picture with its gradient, and both text colours together.
  // Changing one without the others can put light text on a light card.
  const isOnPicture = logoBackgroundImageUrl !== null;
  return (
    <View
      // Dark under a picture: a faint one would leave the light title unreadable.
      className={cn(
        'items-center overflow-hidden rounded-[10px]',
        isOnPicture ? 'bg-theme-neutral-10' : 'bg-semantic-background-neutral',
      )}
      style={size}
    >
      {isOnPicture && (
        <>
          <View className="absolute inset-0" style={{ opacity: logoBackgroundImageOpacity }}>
            <FadeInImage source={logoBackgroundImageUrl} duration={300} contentFit="cover" style={size} />
          </View>
          <LinearGradient colors={SHADE} className="absolute inset-x-0 bottom-0 h-32" />
        </>
      )}
      <View className="mt-7 size-[72px] overflow-hidden rounded-[10px] bg-semantic-static-white">
        {logoImageUrl !== null && (
          <FadeInImage source={logoImageUrl} duration={300} className="size-[72px]" />
        )}
      </View>
      <View className="mt-5 h-[52px] w-full justify-center px-3">
        {description !== '' && (
          <Text
            numberOfLines={1}
            className={cn(
              'text-center text-caption1 text-semantic-text-neutral',
              isOnPicture && 'text-semantic-text-alternative',
            )}
          >
            {description}
          </Text>
        )}
        <Text
          numberOfLines={description === '' ? 2 : 1}
          className={cn('text-center font-semibold text-body2', isOnPicture && 'text-semantic-text-inverse')}
        >
          {title}
        </Text>
      </View>
      {timeRemaining !== null && <TimeRemainingTag>{timeRemaining}</TimeRemainingTag>}
      {isPartnership && (
        <Text className="absolute bottom-2 right-2.5 text-caption2 text-semantic-text-alternative">제휴</Text>
      )}
    </View>
  );
}

/**
 * Turns missing values into what Root expects. The opacity arrives as a percentage: 40 becomes
 * 0.4, and null counts as 100 and so becomes 1. A null subtitle becomes an empty description,
 * which gives the title its second line.
 */
function Container({ data }: { data: FragmentOf<typeof dashboardBenefitCardFragment> }) {
  const benefit = readFragment(dashboardBenefitCardFragment, data);
  // The time label is worked out on each render from this value and not from a clock read here, so
  // it moves on when the hook gives a new one.
  const now = useThisMinute();
  return (
    <Root
      title={benefit.title}
      description={benefit.subtitle ?? ''}
      isPartnership={isPartnerBenefit(benefit)}
      logoBackgroundImageUrl={benefit.logoBackgroundImageUrl}
      logoBackgroundImageOpacity={(benefit.logoBackgroundImageOpacity ?? 100) / 100}
      logoImageUrl={benefit.logoImageUrl}
      timeRemaining={getFormattedTimeRemaining(new Date(benefit.endDate), now)}
    />
  );
}

/** A benefit as the home dashboard shows it. It opens nothing by itself. */
export const DashboardBenefitCard = { Loading, Root, Container, fragment: dashboardBenefitCardFragment };

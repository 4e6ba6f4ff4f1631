/*
 * Draws the head of a benefit page: a picture or an icon in its place, chips for category and
 * partnership, the title and the period. Container flattens the fragment into plain values and
 * Root decides from nulls and flags what to leave out. Dates stay strings until they are shown,
 * because the end is first compared with a fixed marker and only then formatted.
 */
import { View } from 'react-native';

import { BenefitFillIcon } from '@/design/art/tab-icons';
import { cn } from '@/design/cn';
import { formatyyyyMMddWithDotsInTimezone } from '@/design/date/formats';
import { FadeInImage } from '@/design/fade-in-image';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';

import { isPartnerBenefit } from '../views/map-to-root-props';

/** The end of a benefit that always runs. */
const MAX_DATE = '9999-12-31T23:59:59.999Z';

const contentHeaderFragment = graphql(`
  fragment BenefitDetailContentHeaderFragment on BenefitV2 {
    id
    title
    benefitCategory {
      id
      name
    }
    type
    startDate
    endDate
    contentImageUrls
  }
`);

interface RootProps {
  title: string;
  /**
   * Null leaves out the chip. If the benefit is no partner's either, the whole row goes, so that
   * the column's gap does not leave an empty space above the title.
   */
  category: string | null;
  isPartnership: boolean;
  startDate: string;
  endDate: string;
  /**
   * Null puts the icon in a box of the same proportions, so the text below starts at the same
   * height.
   */
  imageUrl: string | null;
}

/**
 * The primary look marks the partnership chip; the plain one is for the category.
 */
function Chip({ isPrimary = false, children }: { isPrimary?: boolean; children: string }) {
  return (
    <View
      className={cn(
        'rounded-md px-2 py-1',
        isPrimary ? 'bg-semantic-fill-primary-subtle' : 'bg-semantic-fill-interactive-tertiary',
      )}
    >
      <Text
        className={cn(
          'font-semibold text-label2',
          isPrimary ? 'text-semantic-text-primary-strong' : 'text-semantic-text-neutral',
        )}
      >
        {children}
      </Text>
    </View>
  );
}

/**
 * Days are those of Korea wherever the device is: 2025-03-31T15:00:00.000Z gives 2025.04.01.
 */
const formatDay = (date: string) => formatyyyyMMddWithDotsInTimezone(date, TIMEZONE_KOREA);

function Root({ title, category, isPartnership, startDate, endDate, imageUrl }: RootProps) {
  // The comparison is between strings, not moments, so the end must match the marker to the last
  // character, milliseconds included. The start is not shown for a benefit that always runs.
  const period = endDate === MAX_DATE ? '상시' : `${formatDay(startDate)} ~ ${formatDay(endDate)}`;
  return (
    <View>
      <View className="aspect-[18/10] w-full justify-center bg-semantic-fill-primary-subtle">
        {imageUrl === null ? (
          <Icon as={BenefitFillIcon} className="size-[72px] self-center text-theme-brand-primary-90" />
        ) : (
          <FadeInImage
            source={imageUrl}
            duration={300}
            contentFit="cover"
            className="aspect-[18/10] w-full"
          />
        )}
      </View>
      <View className="gap-3 px-4 pb-2 pt-6">
        {(category !== null || isPartnership) && (
          <View className="flex-row flex-wrap gap-1.5">
            {category !== null && <Chip>{category}</Chip>}
            {isPartnership && <Chip isPrimary>브람벨트 혜택</Chip>}
          </View>
        )}
        <View className="gap-2">
          <Text role="heading" className="font-bold text-headline1">
            {title}
          </Text>
          <Text className="text-body2 text-semantic-text-alternative">혜택 기간: {period}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Only the first picture is used. A null list and an empty one both give null, and so the icon.
 */
function Container({ data }: { data: FragmentOf<typeof contentHeaderFragment> }) {
  const benefit = readFragment(contentHeaderFragment, data);
  return (
    <Root
      title={benefit.title}
      category={benefit.benefitCategory?.name ?? null}
      isPartnership={isPartnerBenefit(benefit)}
      startDate={benefit.startDate}
      endDate={benefit.endDate}
      imageUrl={benefit.contentImageUrls?.[0] ?? null}
    />
  );
}

export const BenefitDetailContentHeader = { Root, Container, fragment: contentHeaderFragment };

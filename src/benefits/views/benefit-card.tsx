/*
 * Draws a benefit as a narrow column: the logo with its tags above, the title and description
 * below. Container unmasks the fragment, takes the current minute and lets mapToRootProps turn
 * both into texts and flags, which Root merely lays out. Loading draws placeholders of the same
 * width.
 */
import { View } from 'react-native';

import { NewBadge } from '@/design/badge';
import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';
import { useThisMinute } from '@/frame/clock/use-this-minute';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { BenefitLogo } from './benefit-logo';
import { type BenefitTexts, mapToRootProps } from './map-to-root-props';
import { TimeRemainingTag } from './time-remaining-tag';

/**
 * Shared by Root and Loading, so a card keeps its width when data replaces the placeholder.
 */
const WIDTH = 148;

const benefitCardFragment = graphql(`
  fragment BenefitCardFragment on BenefitV2 {
    id
    logoImageUrl
    title
    subtitle
    createdAt
    type
    endDate
  }
`);

interface RootProps extends BenefitTexts {
  logoImageUrl: string;
}

/**
 * The optional props default to showing nothing. The tags lie over the logo in corners of their
 * own, time left at the top left, partnership at the bottom right and the new badge at the top
 * right, so all three can show at once.
 */
function Root({
  logoImageUrl,
  title,
  description,
  isNew = false,
  isPartnership = false,
  timeRemaining = null,
}: RootProps) {
  return (
    <View className="gap-2" style={{ width: WIDTH }}>
      <View>
        <BenefitLogo url={logoImageUrl} className="aspect-square w-full" />
        {timeRemaining !== null && <TimeRemainingTag>{timeRemaining}</TimeRemainingTag>}
        {isPartnership && (
          <View className="absolute bottom-0 right-0 rounded-br-[10px] rounded-tl-[10px] bg-semantic-fill-primary-subtle px-2 py-1">
            <Text className="font-semibold text-caption1 text-semantic-text-primary-strong">제휴</Text>
          </View>
        )}
        {isNew && (
          <NewBadge
            size={24}
            containerClassName="absolute -right-2 -top-2"
            textClassName="font-bold text-label2"
          />
        )}
      </View>
      {/* As high as the longest texts: a carousel that is loaded anew moves nothing below it. */}
      <View className="min-h-[70px] gap-0.5">
        <Text numberOfLines={2} className="font-semibold text-body1">
          {title}
        </Text>
        <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
          {description}
        </Text>
      </View>
    </View>
  );
}

/**
 * Two title lines of 24 and a description line of 18, with two gaps of 2, make 70: the least
 * height of the texts in Root.
 */
function Loading() {
  return (
    <View className="gap-2" style={{ width: WIDTH }}>
      <Placeholder.Square width={WIDTH} height={WIDTH} borderRadius={10} />
      <View className="gap-0.5">
        <Placeholder.Text width={WIDTH} fontSize={16} lineHeight={24} />
        <Placeholder.Text width={40} fontSize={16} lineHeight={24} />
        <Placeholder.Text width={110} fontSize={14} lineHeight={18} />
      </View>
    </View>
  );
}

function Container({ data }: { data: FragmentOf<typeof benefitCardFragment> }) {
  const benefit = readFragment(benefitCardFragment, data);
  // One moment serves both the new badge and the time left, so the two cannot disagree.
  const now = useThisMinute();
  return <Root logoImageUrl={benefit.logoImageUrl} {...mapToRootProps(benefit, now)} />;
}

/** A benefit as a card of a carousel. It opens nothing by itself. */
export const BenefitCard = { Root, Loading, Container, fragment: benefitCardFragment };

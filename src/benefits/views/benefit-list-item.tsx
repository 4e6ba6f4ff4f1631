/*
 * Draws a benefit as a full-width row: logo, two lines of text, the time left and a chevron.
 * Container unmasks the fragment and passes it with the current minute through mapToRootProps,
 * whose result Root lays out. Root and Loading share Row, and with it the padding and gaps.
 */
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Badge, BadgeText, NewBadge } from '@/design/badge';
import { Icon } from '@/design/icon';
import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';
import { useThisMinute } from '@/frame/clock/use-this-minute';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { BenefitLogo } from './benefit-logo';
import { type BenefitTexts, mapToRootProps } from './map-to-root-props';

/**
 * Has to select whatever mapToRootProps reads: title, subtitle, createdAt, type and endDate. A
 * field that is newly needed there must be added here too.
 */
const benefitListItemFragment = graphql(`
  fragment BenefitListItemFragment on BenefitV2 {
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
  image: string;
}

const Row = ({ children }: { children: ReactNode }) => (
  <View className="w-full flex-row items-center gap-3 px-4 py-2.5">{children}</View>
);

function Root({
  image,
  title,
  description,
  isNew = false,
  isPartnership = false,
  timeRemaining = null,
}: RootProps) {
  // The text column takes the width that logo, badge and chevron leave. Inside it the description
  // may shrink and is cut to one line, while the partnership mark keeps its width, so a long
  // description does not push the mark out. The time badge goes by null alone.
  return (
    <Row>
      <View>
        <BenefitLogo url={image} className="size-[54px]" />
        {isNew && (
          <NewBadge
            size={16}
            containerClassName="absolute -right-1.5 -top-1.5"
            textClassName="font-bold text-caption2"
          />
        )}
      </View>
      <View className="flex-1 gap-0.5">
        <Text numberOfLines={1} className="font-semibold text-body1">
          {title}
        </Text>
        <View className="flex-row gap-1">
          <Text numberOfLines={1} className="shrink text-label2 text-semantic-text-alternative">
            {description}
          </Text>
          {isPartnership && (
            <Text className="shrink-0 text-label2 text-semantic-text-alternative">· 제휴</Text>
          )}
        </View>
      </View>
      {timeRemaining !== null && (
        <Badge variant="solid" state="important">
          <BadgeText>{timeRemaining}</BadgeText>
        </Badge>
      )}
      <Icon as={ChevronRightIcon} className="size-4 text-semantic-icon-assistive" />
    </Row>
  );
}

function Loading() {
  return (
    <Row>
      <Placeholder.Square width={56} height={56} borderRadius={10} />
      <View className="gap-0.5">
        <Placeholder.Text width={148} fontSize={16} lineHeight={24} />
        <Placeholder.Text width={110} fontSize={14} lineHeight={18} />
      </View>
    </Row>
  );
}

function Container({ data }: { data: FragmentOf<typeof benefitListItemFragment> }) {
  const benefit = readFragment(benefitListItemFragment, data);
  const now = useThisMinute();
  // The logo's address goes in as image, the one prop that mapToRootProps does not supply.
  return <Root image={benefit.logoImageUrl} {...mapToRootProps(benefit, now)} />;
}

/** A benefit as a row of a list. It opens nothing by itself. */
export const BenefitListItem = { Root, Loading, Container, fragment: benefitListItemFragment };

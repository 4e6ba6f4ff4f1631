/*
 * Draws the recommended benefits as a row of cards that scrolls sideways under a title with an
 * explaining tooltip. Container unmasks the data and passes Root what the list needs; Root and
 * Loading both draw inside Shell, so title and spacing stay the same when placeholders give way to
 * cards. A card is wrapped in the navigator, which makes it open its benefit.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FadeIn } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { CustomFlatList, type CustomFlatListProps } from '@/design/scroll/custom-flat-list';
import { SectionHeaderTitle } from '@/design/section-header';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { BenefitNavigator } from '../records/benefit-navigator';
import { useImpressions } from '../records/impressions';
import { BenefitCard } from '../views/benefit-card';

import { RecommendationTooltip } from './recommendation-tooltip';

const benefitCardSectionFragment = graphql(
  `
    fragment BenefitCardSectionFragment on BenefitV2 {
      id
      ...BenefitCardFragment
      ...BenefitNavigatorFragment
    }
  `,
  [BenefitCard.fragment, BenefitNavigator.fragment],
);

function Shell({ children }: { children: ReactNode }) {
  return (
    <View>
      <View className="flex-row items-center gap-1 px-4 pb-2 pt-3">
        <SectionHeaderTitle className="text-title1">브람벨트 추천</SectionHeaderTitle>
        <RecommendationTooltip />
      </View>
      {children}
      <View className="h-2 bg-semantic-background-neutral" />
    </View>
  );
}

// Room above the cards, since a browser cuts off the badges that stand out of them.
const contentClassName = 'gap-3 px-4 pb-3 pt-2';

/**
 * The given props are spread last, so a caller can override the defaults above them, the
 * horizontal layout included.
 */
function Root<Item>(props: CustomFlatListProps<Item>) {
  return (
    <Shell>
      <Animated.View entering={FadeIn}>
        <CustomFlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerClassName={contentClassName}
          {...props}
        />
      </Animated.View>
    </Shell>
  );
}

/**
 * Shares its padding and gap with the real list, so the placeholders stand where the cards will.
 * The row can't be scrolled, and what doesn't fit the width is clipped.
 */
function Loading() {
  return (
    <Shell>
      <View className={`flex-row overflow-hidden ${contentClassName}`}>
        <BenefitCard.Loading />
        <BenefitCard.Loading />
        <BenefitCard.Loading />
      </View>
    </Shell>
  );
}

function Container({ data }: { data: readonly FragmentOf<typeof benefitCardSectionFragment>[] }) {
  // The same placement is given to the navigator as its source below, so a card's views and
  // presses are recorded under one name. Change both together.
  const { viewabilityConfigCallbackPairs } = useImpressions('BENEFIT_CARD');
  return (
    <Root
      data={readFragment(benefitCardSectionFragment, data)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <BenefitNavigator.Container data={item} source="BENEFIT_CARD">
          <BenefitCard.Container data={item} />
        </BenefitNavigator.Container>
      )}
      viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
    />
  );
}

/** The recommended benefits above the tabs. */
export const BenefitCardSection = { Root, Loading, Container, fragment: benefitCardSectionFragment };

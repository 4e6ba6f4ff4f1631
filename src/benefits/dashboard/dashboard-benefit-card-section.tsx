/*
 * Draws a horizontal strip of recommended benefits from a single query. Container chooses between
 * placeholders, an error with a retry and the list; each item is handed masked to the navigator
 * around the card and to the card itself, which read their own fragments. Impressions start in the
 * list's viewability callbacks but also depend on whether the section is on screen, so visibility
 * comes in twice: as a ref for the callbacks and as a flag that starts the effect.
 */
import { type RefObject, useEffect } from 'react';
import { View } from 'react-native';

import { CustomFlatList, type CustomFlatListProps } from '@/design/scroll/custom-flat-list';
import { graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';

import { BenefitNavigator } from '../records/benefit-navigator';
import { useImpressions } from '../records/impressions';

import { CARD_HEIGHT, DashboardBenefitCard } from './dashboard-benefit-card';

const benefitCardSectionFragment = graphql(
  `
    fragment BenefitCardSectionFragment on BenefitV2 {
      id
      ...DashboardBenefitCardFragment
      ...BenefitNavigatorFragment
    }
  `,
  [DashboardBenefitCard.fragment, BenefitNavigator.fragment],
);

const getBenefitListInDashboardQuery = graphql(
  `
    query GetBenefitListInDashboard($data: GetBenefitListV2Input!) {
      getBenefitListV2(data: $data) {
        id
        ...BenefitCardSectionFragment
      }
    }
  `,
  [benefitCardSectionFragment],
);

/**
 * Shared by the list and its placeholder, so the cards keep the same gap and side padding when
 * loading ends.
 */
const contentClassName = 'gap-3 px-4';

/**
 * The props are spread last, so a caller can override any default set here,
 * contentContainerClassName included.
 */
function Root<Item>(props: CustomFlatListProps<Item>) {
  return (
    <CustomFlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      bounces={false}
      contentContainerClassName={contentClassName}
      {...props}
    />
  );
}

function Loading() {
  return (
    <View className={`flex-row overflow-hidden ${contentClassName}`}>
      <DashboardBenefitCard.Loading />
      <DashboardBenefitCard.Loading />
      <DashboardBenefitCard.Loading />
    </View>
  );
}

export interface SectionVisibility {
  /** Whether the section itself is on screen. */
  isViewable: boolean;
  /** The same, for the list's callbacks: set before the flag changes. */
  isViewableRef: RefObject<boolean>;
}

function Container({ isViewable, isViewableRef }: SectionVisibility) {
  const { data, loading, refetch } = useCustomQuery(getBenefitListInDashboardQuery, {
    variables: { data: { sortingType: 'RECOMMENDED' } },
  });
  const { viewabilityConfigCallbackPairs, sendHeldBack } = useImpressions('DASHBOARD_CARD', isViewableRef);
  // Runs on mount and when the flag turns true. The ref is set before the flag, so it already says
  // visible when sendHeldBack runs.
  useEffect(() => {
    if (isViewable) sendHeldBack();
  }, [isViewable, sendHeldBack]);

  // Must come before the check for data, or the first load would show the error.
  if (loading) return <Loading />;
  // The error takes the height of a card, so what lies below does not move when it replaces the
  // strip.
  if (!data) {
    return (
      <View className="items-center justify-center" style={{ height: CARD_HEIGHT }}>
        <CommonError type="none" onPress={() => refetch()} />
      </View>
    );
  }
  return (
    <Root
      data={readFragment(benefitCardSectionFragment, data.getBenefitListV2)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <BenefitNavigator.Container data={item} source="DASHBOARD_CARD">
          <DashboardBenefitCard.Container data={item} />
        </BenefitNavigator.Container>
      )}
      viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
    />
  );
}

export const DashboardBenefitCardSection = { Root, Loading, Container };

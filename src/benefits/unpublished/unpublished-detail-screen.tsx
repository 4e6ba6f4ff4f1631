/*
 * Loads one benefit by the id in the route and draws it as a list item, a dashboard card, a
 * benefit card and a sticker. The screen fetches, and the container hands the same benefit to each
 * view. One fragment gathers what they all ask for, so a single request serves them.
 */
import { useLocalSearchParams } from 'expo-router';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { parseRouteId } from '@/frame/routing/route-id';

import { DashboardBenefitCard } from '../dashboard/dashboard-benefit-card';
import {
  BenefitNavigator,
  useBenefitNavigator,
  useBenefitNavigatorFragment,
} from '../records/benefit-navigator';
import { StickerAd } from '../sticker/sticker-ad';
import { BenefitCard } from '../views/benefit-card';
import { BenefitListItem } from '../views/benefit-list-item';

/**
 * The spreads name the fragments and the array supplies them, so a shape added to the container
 * needs its fragment in both places.
 */
const unpublishedDetailScreenFragment = graphql(
  `
    fragment UnpublishedDetailScreenFragment on BenefitV2 {
      id
      ...DashboardBenefitCardFragment
      ...BenefitCardFragment
      ...BenefitListItemFragment
      ...StickerAdFragment
      ...BenefitNavigatorFragment
      ...UseBenefitNavigatorFragment
    }
  `,
  [
    DashboardBenefitCard.fragment,
    BenefitCard.fragment,
    BenefitListItem.fragment,
    StickerAd.fragment,
    BenefitNavigator.fragment,
    useBenefitNavigatorFragment,
  ],
);

const unpublishedBenefitQuery = graphql(
  `
    query BenefitDetailScreenQuery($id: Int!) {
      getBenefit(benefitId: $id) {
        id
        ...UnpublishedDetailScreenFragment
      }
    }
  `,
  [unpublishedDetailScreenFragment],
);

/**
 * Shared by the loaded benefit and the text shown without one, so both stand on the same
 * background.
 */
const Shell = ({ children }: { children: ReactNode }) => (
  <SafeAreaViewFixed className="bg-semantic-background-normal">{children}</SafeAreaViewFixed>
);

function Container({ data }: { data: FragmentOf<typeof unpublishedDetailScreenFragment> }) {
  const benefit = readFragment(unpublishedDetailScreenFragment, data);
  // The sticker takes a press handler instead of being wrapped in a navigator like the other
  // three, so the hook is called for it here. No `source` is passed, unlike in the food sticker.
  const { onPress } = useBenefitNavigator({ data: benefit });
  return (
    <Shell>
      <CustomScrollView contentContainerClassName="gap-4 py-4">
        <BenefitNavigator.Container data={benefit}>
          <BenefitListItem.Container data={benefit} />
        </BenefitNavigator.Container>
        <View className="items-center gap-4">
          <BenefitNavigator.Container data={benefit}>
            <DashboardBenefitCard.Container data={benefit} />
          </BenefitNavigator.Container>
          <BenefitNavigator.Container data={benefit}>
            <BenefitCard.Container data={benefit} />
          </BenefitNavigator.Container>
          <StickerAd.Container data={benefit} onPress={onPress} />
        </View>
      </CustomScrollView>
    </Shell>
  );
}

/** For staff: a benefit in every shape that the app gives it. Nothing here is counted. */
export function UnpublishedDetailScreen() {
  // An undefined id skips the query. The 0 only satisfies the non-null variable and isn't
  // requested in that case.
  const id = parseRouteId(useLocalSearchParams()['id']);
  const { data, loading } = useCustomQuery(unpublishedBenefitQuery, {
    variables: { id: id ?? 0 },
    skip: id === undefined,
  });
  // Data is looked at before `loading`, so a benefit that is already there stays on show during
  // another load. A finished request without a benefit, be it a null answer or a failure, reads as
  // an error.
  if (data?.getBenefit) return <Container data={data.getBenefit} />;
  return (
    <Shell>
      <Text>{loading ? 'Loading...' : 'Error'}</Text>
    </Shell>
  );
}

/*
 * Shows the benefit named by the route, as a header, content and a footer button in one shell. A
 * single query gathers the fragments of the three parts, and each part reads its own from the
 * masked result. Until there is a benefit, the same shell holds fallbacks around a loading or
 * error view. Body mounts only once the benefit is there, which is why the page view is counted in
 * it.
 */
import { useLocalSearchParams } from 'expo-router';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { parseRouteId } from '@/frame/routing/route-id';

import { useAddBenefitStat } from '../records/benefit-stat';

import { BenefitDetailContent } from './content';
import { BenefitDetailFooterButton } from './footer-button';
import { useRouteSource } from './route-source';
import { BenefitDetailScreenHeader } from './screen-header';

const benefitDetailScreenFragment = graphql(
  `
    fragment BenefitDetailScreenFragment on BenefitV2 {
      id
      ...BenefitDetailScreenHeaderFragment
      ...BenefitDetailContentFragment
      ...BenefitDetailFooterButtonFragment
    }
  `,
  [BenefitDetailScreenHeader.fragment, BenefitDetailContent.fragment, BenefitDetailFooterButton.fragment],
);

const benefitDetailScreenQuery = graphql(
  `
    query BenefitDetailScreenQuery($id: Int!) {
      getBenefit(benefitId: $id) {
        id
        ...BenefitDetailScreenFragment
      }
    }
  `,
  [benefitDetailScreenFragment],
);

const Shell = ({ children }: { children: ReactNode }) => (
  <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
    {children}
  </SafeAreaViewFixed>
);

function Body({ data }: { data: FragmentOf<typeof benefitDetailScreenFragment> }) {
  const benefit = readFragment(benefitDetailScreenFragment, data);
  const source = useRouteSource();
  const addStat = useAddBenefitStat();
  // As an effect event it sees the current source and benefit without being a dependency. With no
  // source nothing is counted.
  const countView = useEffectEvent(() => {
    if (source) addStat(benefit.id, source, 'DETAIL_VIEW_COUNT');
  });
  // The empty list makes this once per mount, so a refetch that hands Body new data does not count
  // another view.
  useEffect(() => countView(), []);

  return (
    <Shell>
      <BenefitDetailScreenHeader.Container data={benefit} />
      <BenefitDetailContent.Container data={benefit} />
      <BenefitDetailFooterButton.Container data={benefit} />
    </Shell>
  );
}

/** One benefit as a page of its own. */
export function BenefitDetailScreen() {
  const id = parseRouteId(useLocalSearchParams()['id']);
  // The 0 only satisfies the type of the variable; without an id the query is skipped and it is
  // never sent.
  const { data, loading, refetch } = useCustomQuery(benefitDetailScreenQuery, {
    variables: { id: id ?? 0 },
    skip: id === undefined,
  });
  // Data goes before loading, so a benefit at hand stays on screen, with Body mounted, while it is
  // fetched again.
  if (data?.getBenefit) return <Body data={data.getBenefit} />;
  // A retry is offered only when there is an id, since no request could succeed without one.
  return (
    <Shell>
      <BenefitDetailScreenHeader.Fallback />
      <View className="flex-1">
        <NotThereYet isLoading={loading} {...(id !== undefined && { onRetry: () => refetch() })} />
      </View>
      <BenefitDetailFooterButton.Fallback />
    </Shell>
  );
}

/*
 * Builds the benefit catalogue: recommended cards on top, tabs below. Container runs three
 * queries, for the cards, the categories and the partner benefits, shows placeholders or an error
 * until it has what it needs, then hands routes and a header renderer to its children. Root takes
 * these and keeps track of the chosen tab. The card query's reload is shared through
 * BenefitTabContext, so that a list deep inside a tab can start it and show its progress.
 */
import { NetworkStatus } from '@apollo/client';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { FullScreenCentered } from '@/design/full-screen-centered';
import { type TabRoute, TabBarLoading } from '@/design/tab/tab-bar';
import { useThisMinute } from '@/frame/clock/use-this-minute';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';

import { TabWithHeader } from '../tab-with-header/tab-with-header';

import { BenefitCardSection } from './benefit-card-section';
import { BenefitList } from './benefit-list';
import { BenefitTabContext } from './benefit-tab-context';
import { Config } from './benefit-tab-config';

const getBenefitSlotListQuery = graphql(
  `
    query GetBenefitSlotList($data: GetBenefitSlotListInput!) {
      getBenefitSlotList(data: $data) {
        id
        ...BenefitCardSectionFragment
      }
    }
  `,
  [BenefitCardSection.fragment],
);

const hasActiveBenefitsFragment = graphql(`
  fragment HasActiveBenefitsFragment on BenefitCategory {
    id
    name
    benefits {
      id
      endDate
    }
  }
`);

const getCategoryRouteFragment = graphql(`
  fragment GetCategoryRouteFragment on BenefitCategory {
    id
    name
  }
`);

const getBenefitCategoryListQuery = graphql(
  `
    query GetBenefitCategoryList {
      benefitCategoryList {
        id
        ...HasActiveBenefitsFragment
        ...GetCategoryRouteFragment
      }
    }
  `,
  [hasActiveBenefitsFragment, getCategoryRouteFragment],
);

/**
 * Asked only to learn whether there are any partner benefits, so the ids are enough. The partner
 * tab loads its own rows.
 */
const getPartnerBenefitsQuery = graphql(`
  query GetBenefitListQuery {
    getBenefitListV2(data: { types: [BASIC, PREMIUM] }) {
      id
    }
  }
`);

/**
 * The end is exclusive: a benefit that ends exactly at now is over. Null entries are skipped, a
 * category without benefits gives false, and so does a date that can't be parsed, since NaN is
 * greater than nothing.
 */
function hasActiveBenefits(data: FragmentOf<typeof hasActiveBenefitsFragment>, now: number) {
  return readFragment(hasActiveBenefitsFragment, data).benefits.some(
    (benefit) => benefit !== null && Date.parse(benefit.endDate) > now,
  );
}

/**
 * The id becomes the key as text, which Config.renderScene turns back into a number for the query.
 */
function mapCategoryToTabRoute(data: FragmentOf<typeof getCategoryRouteFragment>): TabRoute {
  const { id, name } = readFragment(getCategoryRouteFragment, data);
  return { key: String(id), title: name };
}

function Loading() {
  return (
    <View className="flex-1">
      <BenefitCardSection.Loading />
      <TabBarLoading />
      <BenefitList.Loading />
    </View>
  );
}

type RootProps = Pick<ComponentProps<typeof TabWithHeader.Root>, 'renderHeader' | 'renderScene'> & {
  routes: TabRoute[];
};

function Root({ routes, ...props }: RootProps) {
  // Keeps the choice as made, even when it points past the end: with index 4 chosen and three
  // routes left, the last one, 2, is shown, and 4 applies again if the tabs return. Routes must
  // not be empty, or the index would be -1.
  const [chosenIndex, setChosenIndex] = useState(0);
  // A reload may have taken tabs away.
  const index = Math.min(chosenIndex, routes.length - 1);
  return (
    <TabWithHeader.Root
      navigationState={{ index, routes }}
      onIndexChange={setChosenIndex}
      containerPadding={16}
      innerPadding={12}
      isAutoWidth
      isScrollEnabled
      renderLazyPlaceholder={() => <BenefitList.Loading />}
      {...props}
    />
  );
}

interface ContainerProps {
  children: (props: { routes: TabRoute[]; renderHeader: () => ReactNode }) => ReactNode;
}

function Container({ children }: ContainerProps) {
  const carousel = useCustomQuery(getBenefitSlotListQuery, {
    variables: { data: { benefitCount: 1, partnerBenefitCount: 1, randomBenefitCount: 1 } },
    // A third of it is drawn by lot.
    fetchPolicy: 'network-only',
  });
  const categories = useCustomQuery(getBenefitCategoryListQuery);
  const partners = useCustomQuery(getPartnerBenefitsQuery);
  // Time is an input to the routes: when this value moves on, a category whose last benefit has
  // ended loses its tab without a new request.
  const now = useThisMinute();

  // A reload that fails takes nothing away.
  const recommended = carousel.data ?? carousel.previousData;

  // The cards may reload while their earlier answer is shown. Without that exception, a pull to
  // refresh would swap the whole page for placeholders and unmount the very list that was pulled.
  if ((carousel.loading && !recommended) || categories.loading || partners.loading) return <Loading />;
  // A failed partner query doesn't count here: its length falls back to 0 below, and just the
  // partner tab is missing.
  if (!recommended || !categories.data) {
    return (
      <View className="flex-1">
        <FullScreenCentered className="z-0">
          <CommonError onPress={() => Promise.all([carousel.refetch(), categories.refetch()])} />
        </FullScreenCentered>
      </View>
    );
  }

  const isRefetching = carousel.networkStatus === NetworkStatus.refetch;
  const routes = Config.buildRoutes(
    categories.data.benefitCategoryList
      .filter((category) => hasActiveBenefits(category, now))
      .map(mapCategoryToTabRoute),
    (partners.data?.getBenefitListV2.length ?? 0) > 0,
  );
  // While the cards are refetched, placeholders hide the earlier ones. If the reload fails, those
  // earlier cards come back, because recommended still holds them.
  const renderHeader = () =>
    isRefetching ? (
      <BenefitCardSection.Loading />
    ) : (
      <BenefitCardSection.Container data={recommended.getBenefitSlotList} />
    );
  return (
    <BenefitTabContext value={{ refetch: () => void carousel.refetch(), isRefetching }}>
      {children({ routes, renderHeader })}
    </BenefitTabContext>
  );
}

/** The catalogue: recommended benefits above one list for each kind. */
export const BenefitTab = { Loading, Root, Container, Config };

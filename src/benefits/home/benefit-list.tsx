/*
 * Loads the benefits of one tab and passes them, as ready list props, to a render function.
 * Container owns the chosen order, runs the query with it and provides both to Filter, which Root
 * puts above the rows. A change of order flows back from Filter through the context, changes the
 * query's variables and remounts the list. A pull to refresh also reloads the recommended
 * benefits, which belong to the surrounding tab context.
 */
import { NetworkStatus } from '@apollo/client';
import { type ComponentProps, Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { Spinner } from '@/design/spinner';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';

import { BenefitNavigator } from '../records/benefit-navigator';
import { useImpressions } from '../records/impressions';
import { TabWithHeader } from '../tab-with-header/tab-with-header';
import { BenefitListItem } from '../views/benefit-list-item';

import { useBenefitTabContext } from './benefit-tab-context';
import { type BenefitSortingType, ContainerContext, Filter } from './filter';

const benefitListFragment = graphql(
  `
    fragment BenefitListFragment on BenefitV2 {
      id
      ...BenefitListItemFragment
      ...BenefitNavigatorFragment
    }
  `,
  [BenefitListItem.fragment, BenefitNavigator.fragment],
);

const getBenefitListQuery = graphql(
  `
    query GetBenefitListQuery($data: GetBenefitListV2Input!) {
      getBenefitListV2(data: $data) {
        id
        ...BenefitListFragment
      }
    }
  `,
  [benefitListFragment],
);

/**
 * A row stays masked for the two components that draw and open it; only the id is readable here,
 * for the key.
 */
type Row = FragmentOf<typeof BenefitListItem.fragment> &
  FragmentOf<typeof BenefitNavigator.fragment> & { id: number };

/**
 * The header is left out because Root fills it with Filter, which works only inside the
 * ContainerContext that Container provides.
 */
export type BenefitListProps = Omit<
  ComponentProps<typeof TabWithHeader.FlatList<Row>>,
  'ListHeaderComponent'
>;

function Loading() {
  return (
    <View className="items-center py-10">
      <Spinner />
    </View>
  );
}

const Root = (props: BenefitListProps) => <TabWithHeader.FlatList ListHeaderComponent={Filter} {...props} />;

const keyExtractor = ({ id }: Row) => String(id);

const renderItem = ({ item }: { item: Row }) => (
  <BenefitNavigator.Container data={item} source="BENEFIT_LIST">
    <BenefitListItem.Container data={item} />
  </BenefitNavigator.Container>
);

interface ContainerProps {
  categoryIds?: number[];
  isPartnership?: boolean;
  children: (props: BenefitListProps) => ReactNode;
}

function Container({ categoryIds, isPartnership = false, children }: ContainerProps) {
  const [sortingType, setSortingType] = useState<BenefitSortingType>('RECOMMENDED');
  // A filter that isn't given is left out of the input altogether. With categoryIds [3] the input
  // is { sortingType: 'RECOMMENDED', categoryIds: [3] }; with neither filter it holds the order
  // alone.
  const { data, loading, networkStatus, refetch } = useCustomQuery(getBenefitListQuery, {
    variables: {
      data: {
        sortingType,
        ...(categoryIds && { categoryIds }),
        ...(isPartnership && { types: ['BASIC', 'PREMIUM'] }),
      },
    },
  });
  const carousel = useBenefitTabContext();
  const { viewabilityConfigCallbackPairs, startAnew } = useImpressions('BENEFIT_LIST');

  // Spinner and error stand in only while there is no data at all. Once rows are there, a running
  // or failed reload doesn't replace them with either.
  if (!data) {
    return (
      <TabWithHeader.ScrollSyncView>
        {loading ? (
          <Loading />
        ) : (
          <View className="py-10">
            <CommonError type="none" onPress={() => refetch()} />
          </View>
        )}
      </TabWithHeader.ScrollSyncView>
    );
  }

  const handleSortingTypeChange = (next: BenefitSortingType) => {
    // Choosing the present order again must do nothing: the key below would stay the same, so
    // startAnew would run for a list that is still the old one.
    if (next === sortingType) return;
    startAnew();
    setSortingType(next);
  };
  return (
    <ContainerContext value={{ sortingType, handleSortingTypeChange }}>
      {/* Another order is another list: it begins at its top, and its rows are seen anew. */}
      <Fragment key={sortingType}>
        {children({
          data: readFragment(benefitListFragment, data.getBenefitListV2),
          renderItem,
          keyExtractor,
          refreshing: networkStatus === NetworkStatus.refetch || carousel.isRefetching,
          // Reloads this tab's rows and the shared cards together. The refresh indicator stays on
          // until neither of the two is refetching.
          onRefresh: () => {
            void refetch();
            carousel.refetch();
          },
          viewabilityConfigCallbackPairs,
        })}
      </Fragment>
    </ContainerContext>
  );
}

/** The benefits of one tab. */
export const BenefitList = { Loading, Root, Container };

/*
 * Lists the benefits that the server returns for isPublished false, as pressable rows. The query
 * spreads this screen's fragment, which in turn spreads the row's: the screen reads the id for
 * itself and hands the rest, still masked, to BenefitListItem.Container. A press opens the path
 * built from that id.
 */
import { FlatList, type FlatListProps, Pressable } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { BenefitListItem } from '../views/benefit-list-item';

const unpublishedScreenFragment = graphql(
  `
    fragment UnpublishedScreenFragment on BenefitV2 {
      id
      ...BenefitListItemFragment
    }
  `,
  [BenefitListItem.fragment],
);

const getBenefitListWithoutSortQuery = graphql(
  `
    query GetBenefitListWithoutSortQuery {
      getBenefitListWithoutSort(data: { isPublished: false }) {
        id
        ...UnpublishedScreenFragment
      }
    }
  `,
  [unpublishedScreenFragment],
);

function Root<Item>(props: FlatListProps<Item>) {
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <FlatList {...props} />
    </SafeAreaViewFixed>
  );
}

/** For staff: the benefits that nobody else sees yet. */
export function UnpublishedScreen() {
  const { data } = useCustomQuery(getBenefitListWithoutSortQuery);
  const openScreen = useOpenScreen();
  // Until the query has a result the list gets [] and stays empty. The index keeps keys distinct
  // even if an id came twice: 0-7 and 1-7.
  return (
    <Root
      data={readFragment(unpublishedScreenFragment, data?.getBenefitListWithoutSort ?? [])}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      renderItem={({ item }) => (
        <Pressable role="button" onPress={() => openScreen(`/benefit/unpublished/${item.id}`)}>
          <BenefitListItem.Container data={item} />
        </Pressable>
      )}
    />
  );
}

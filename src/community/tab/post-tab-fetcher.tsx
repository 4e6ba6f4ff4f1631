/*
 * Loads the categories of the selected board and turns them into the routes of the post tab. Until
 * there is a main category to show, it draws a loading or retry view in place of the tab.
 */
import { View } from 'react-native';

import { ChipLoading } from '@/design/chip';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { isLounge } from '../records/community-group';

import { useSelectedCommunityGroupId } from './header-tab-bar-store';
import { PostListLoading } from './post-list-loading';
import { PostTab } from './post-tab';

const getMainCategoryListQuery = graphql(`
  query GetMainCategoryList($isPublic: Boolean!) {
    getMainCategoryList(isPublic: $isPublic) {
      id
      subCategories {
        id
        name
      }
    }
  }
`);

export function PostTabFetcher() {
  const group = useSelectedCommunityGroupId();
  const { data, loading, refetch } = useCustomQuery(getMainCategoryListQuery, {
    variables: { isPublic: isLounge(group) },
  });
  // Just the first main category is used. An empty list leaves this undefined, as missing data
  // does, so both end in the view with the retry.
  const mainCategory = data?.getMainCategoryList[0];
  if (!mainCategory) {
    return (
      <View className="flex-1">
        <NotThereYet isLoading={loading} onRetry={() => refetch()} placeholder={<PostTabLoading />} />
      </View>
    );
  }
  const routes = mainCategory.subCategories.map(({ id, name }) => ({ key: String(id), title: name }));
  // The key makes a change of board mount a new tab, which starts again on the page of all posts
  // with no list handles left from the board before.
  return <PostTab key={group} routes={routes} />;
}

function PostTabLoading() {
  return (
    <>
      <View className="h-14 flex-row items-center gap-2 overflow-hidden border-b border-semantic-line-normal px-4">
        {Array.from({ length: 10 }, (_, index) => (
          <ChipLoading key={index} size="lg" />
        ))}
      </View>
      <PostListLoading />
    </>
  );
}

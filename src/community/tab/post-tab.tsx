/*
 * Shows the pages of one board as swipeable tabs under a bar of chips. The shown page is kept by
 * key, and mounted lists register a handle under that same key. Pressing the active chip, or the
 * app's own tab button, looks up the handle, scrolls that list to the top and refetches it.
 */
import { useNavigation } from 'expo-router';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import { Tab } from '@/design/tab/tab';
import type { TabRoute } from '@/design/tab/tab-bar';

import { ChipTabBar } from '@/design/tab/chip-tab-bar';
import type { CommunityGroup } from '../records/community-group';

import { useSelectedCommunityGroupId } from './header-tab-bar-store';
import type { PostListHandle } from './post-list';
import { PostListLoading } from './post-list-loading';
import { AllCategoryPostList, GeneralCategoryPostList, HotCategoryPostList } from './post-lists';

/**
 * Category keys are ids turned into strings, so these two words can't collide with them.
 */
const ALL = 'all';
const HOT = 'hot';

/** A board's posts: all of them, the popular ones, and those of each category. */
export function PostTab({ routes }: { routes: readonly TabRoute[] }) {
  const communityGroupId = useSelectedCommunityGroupId();
  const pages = [{ key: ALL, title: '전체' }, { key: HOT, title: '인기' }, ...routes];
  // Holds a key, not a position, so the choice survives a change in the categories. With
  // categories 5 and 8 the keys are all, hot, 5, 8, and "8" gives index 3; without category 8 the
  // index falls back to 0.
  const [shown, setShown] = useState(ALL);
  // A category can be gone when the board is loaded again.
  const index = Math.max(
    pages.findIndex(({ key }) => key === shown),
    0,
  );
  // A ref, since registering a list needs no new render.
  const lists = useRef(new Map<string, PostListHandle>());

  // React calls a ref callback with null when the list goes away; deleting the entry then keeps
  // refresh from reaching an unmounted list.
  const setList = (key: string, list: PostListHandle | null) => {
    if (list) lists.current.set(key, list);
    else lists.current.delete(key);
  };
  // A page that hasn't been drawn yet has no handle, and then nothing happens. The rejection is
  // swallowed because nobody awaits the refetch here.
  const refresh = (key: string) => {
    const list = lists.current.get(key);
    list?.scrollToOffset({ offset: 0, animated: true });
    list?.refetchAll().catch(() => undefined);
  };
  // Reads the latest pages and index when the event fires, so the listener below needn't be added
  // again whenever the page changes.
  const refreshShown = useEffectEvent(() => refresh(pages[index]?.key ?? ALL));
  const navigation = useNavigation();
  // The name of the event is known to the tabs alone.
  useEffect(() => navigation.addListener('tabPress' as 'focus', () => refreshShown()), [navigation]);

  return (
    <Tab
      navigationState={{ index, routes: pages }}
      onIndexChange={(next) => setShown(pages[next]?.key ?? ALL)}
      renderLazyPlaceholder={() => <PostListLoading />}
      renderTabBar={({ tabBarProps }) => (
        <ChipTabBar
          tabBarProps={tabBarProps}
          onActivePress={({ key }) => refresh(key)}
          line={<View className="absolute inset-x-0 bottom-0 h-px bg-semantic-line-normal" />}
        />
      )}
      renderScene={({ route: { key } }) => (
        <Page routeKey={key} communityGroupId={communityGroupId} setList={setList} />
      )}
    />
  );
}

interface PageProps {
  routeKey: string;
  communityGroupId: CommunityGroup;
  setList: (key: string, list: PostListHandle | null) => void;
}

// The tab view draws all its pages again for each change of page.
const Page = memo(function Page({ routeKey, communityGroupId, setList }: PageProps) {
  const props = { communityGroupId, ref: (list: PostListHandle | null) => setList(routeKey, list) };
  if (routeKey === ALL) return <AllCategoryPostList {...props} />;
  if (routeKey === HOT) return <HotCategoryPostList {...props} />;
  // Turns the route key back into the numeric id from which the fetcher made it.
  return <GeneralCategoryPostList {...props} categoryId={Number(routeKey)} />;
});

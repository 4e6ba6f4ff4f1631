import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import { Tab } from '@/design/tab/tab';
import type { TabRoute } from '@/design/tab/tab-bar';

import { ChipTabBar } from '../chip-tab-bar';

import { useSelectedCommunityGroupId } from './header-tab-bar-store';
import type { PostListHandle } from './post-list';
import { PostListLoading } from './post-list-loading';
import { AllCategoryPostList, GeneralCategoryPostList, HotCategoryPostList } from './post-lists';

const ALL = 'all';
const HOT = 'hot';

/** A board's posts: all of them, the popular ones, and those of each category. */
export function PostTab({ routes }: { routes: readonly TabRoute[] }) {
  const communityGroupId = useSelectedCommunityGroupId();
  const pages = [{ key: ALL, title: '전체' }, { key: HOT, title: '인기' }, ...routes];
  const [shown, setShown] = useState(ALL);
  // A category can be gone when the board is loaded again.
  const index = Math.max(
    pages.findIndex(({ key }) => key === shown),
    0,
  );
  const lists = useRef(new Map<string, PostListHandle>());

  const refresh = (key: string) => {
    const list = lists.current.get(key);
    list?.scrollToOffset({ offset: 0, animated: true });
    list?.refetchAll().catch(() => undefined);
  };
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
      renderScene={({ route: { key } }) => {
        const ref = (list: PostListHandle | null) => {
          if (list) lists.current.set(key, list);
          else lists.current.delete(key);
        };
        const props = { ref, communityGroupId };
        if (key === ALL) return <AllCategoryPostList {...props} />;
        if (key === HOT) return <HotCategoryPostList {...props} />;
        return <GeneralCategoryPostList {...props} categoryId={Number(key)} />;
      }}
    />
  );
}

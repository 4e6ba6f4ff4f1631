import { memo, useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { Tab } from '@/design/tab/tab';

import { ChipTabBar } from '@/design/tab/chip-tab-bar';

import { SearchResultList } from './search-result-list';
import { SearchType, SearchTypeLabelMap } from './search-type';
import { useIsScrolled } from './search-type-tab-store';

const routes = Object.values(SearchType).map((key) => ({ key, title: SearchTypeLabelMap[key] }));

/** What is found on one board: in whole posts, and in titles only. */
export const SearchTypeTab = memo(function SearchTypeTab({ isPublic }: { isPublic: boolean }) {
  const [index, setIndex] = useState(0);
  return (
    <Tab
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderTabBar={({ tabBarProps }) => (
        <ChipTabBar
          tabBarProps={tabBarProps}
          line={<Line searchType={routes[index]?.key ?? SearchType['글+제목']} />}
        />
      )}
      renderScene={({ route }) => <SearchResultList isPublic={isPublic} selectedSearchType={route.key} />}
    />
  );
});

/** Parts the chips from a list that has slid under them. */
function Line({ searchType }: { searchType: SearchType }) {
  const isScrolled = useIsScrolled(searchType);
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(isScrolled ? 1 : 0)), [isScrolled, opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View className="absolute inset-x-0 bottom-0 h-px bg-semantic-line-normal" style={style} />;
}

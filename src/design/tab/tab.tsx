import { cssInterop } from 'nativewind';
import type { ReactNode } from 'react';
import { TabView, type TabViewProps } from 'react-native-tab-view';

import { windowSize } from '../window-size';
import { Scene } from './scene';
import { TabBar, type TabBarArguments, type TabBarLayout, type TabRoute } from './tab-bar';
import { TabContext } from './tab-context';

cssInterop(TabView, { className: 'style' });

const indicatorPaddings = {
  sm: { isAutoWidth: true, innerPadding: 4, outerPadding: 8 },
  md: { isAutoWidth: true, innerPadding: 8, outerPadding: 4 },
};

interface TabProps<Route extends TabRoute>
  extends Partial<TabBarLayout>, Omit<TabViewProps<Route>, 'renderTabBar'> {
  size?: 'md' | 'sm';
  className?: string;
  /** Makes the tabs as wide as their content, with an indicator that reaches a little beyond it. */
  indicatorSize?: keyof typeof indicatorPaddings | undefined;
  renderTabBar?: (settings: { tabBarProps: TabBarArguments<Route> } & TabBarLayout) => ReactNode;
  onTabBarItemPress?: () => void;
}

/** Pages side by side under a bar of tabs. A page is built when it is first shown. */
export function Tab<Route extends TabRoute>({
  size = 'md',
  indicatorSize,
  containerPadding = 0,
  innerPadding = 0,
  outerPadding = 0,
  isAutoWidth = false,
  isScrollEnabled = false,
  renderTabBar,
  onTabBarItemPress,
  navigationState,
  renderScene,
  ...props
}: TabProps<Route>) {
  const layout = {
    containerPadding,
    innerPadding,
    outerPadding,
    isAutoWidth,
    isScrollEnabled,
    ...(indicatorSize && indicatorPaddings[indicatorSize]),
  };
  return (
    <TabContext value={{ size }}>
      <TabView
        lazy
        // Left to itself it would also take the keyboard from a screen that has just covered it.
        keyboardDismissMode="on-drag"
        initialLayout={{ width: windowSize.width }}
        renderTabBar={(tabBarProps) =>
          renderTabBar ? (
            renderTabBar({ tabBarProps, ...layout })
          ) : (
            <TabBar {...tabBarProps} {...layout} onTabBarItemPress={onTabBarItemPress} />
          )
        }
        renderScene={(scene) => (
          <Scene isActive={scene.route.key === navigationState.routes[navigationState.index]?.key}>
            {renderScene(scene)}
          </Scene>
        )}
        navigationState={navigationState}
        {...props}
      />
    </TabContext>
  );
}

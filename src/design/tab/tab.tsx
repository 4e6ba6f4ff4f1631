import { cssInterop } from 'nativewind';
import { type ReactNode, useRef } from 'react';
import { TabView, type TabViewProps } from 'react-native-tab-view';

import { cn } from '../cn';
import { windowSize } from '../window-size';
import { Arrival } from './arrival';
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
  className,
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
  onIndexChange,
  onSwipeStart,
  onSwipeEnd,
  ...props
}: TabProps<Route>) {
  // In a browser the swiped pages take a second to rest, and only then would the new one be told and take touches.
  const isSwinging = useRef(false);
  const changeIndex = (index: number) => {
    isSwinging.current = false;
    onIndexChange(index);
  };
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
        // A browser scrolls a hidden overflow to what the keyboard reaches while its page slides in, and never back.
        className={cn('web:overflow-clip', className)}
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
        renderScene={(scene) => {
          const index = navigationState.routes.indexOf(scene.route);
          return (
            <Scene isActive={index === navigationState.index}>
              <Arrival
                index={index}
                position={scene.position}
                onArrive={() => {
                  if (isSwinging.current && index !== navigationState.index) changeIndex(index);
                }}
              />
              {renderScene(scene)}
            </Scene>
          );
        }}
        onIndexChange={changeIndex}
        onSwipeStart={() => {
          isSwinging.current = false;
          onSwipeStart?.();
        }}
        onSwipeEnd={() => {
          isSwinging.current = true;
          onSwipeEnd?.();
        }}
        navigationState={navigationState}
        {...props}
      />
    </TabContext>
  );
}

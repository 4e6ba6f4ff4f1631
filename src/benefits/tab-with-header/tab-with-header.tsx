import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { Tab } from '@/design/tab/tab';
import { TabBar, type TabRoute } from '@/design/tab/tab-bar';

import { type RestingPoint, RootContext, TabKeyContext, useRootContext } from './contexts';
import { FlatList } from './flat-list';
import { useHeaderDrag } from './header-drag';
import { HeaderDragArea } from './header-drag-area';

function useMeasureHeight() {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // A browser tells 0 while another screen hides this one, and the lists would lose their places.
    if (nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height);
  };
  return [height, measure] as const;
}

interface RootProps extends ComponentProps<typeof Tab<TabRoute>> {
  renderHeader?: () => ReactNode;
}

function Root({
  renderHeader,
  renderScene,
  renderLazyPlaceholder,
  navigationState,
  onIndexChange,
  ...props
}: RootProps) {
  const { routes, index } = navigationState;
  const [tabHeight, measureTab] = useMeasureHeight();
  const [headerHeight, measureHeader] = useMeasureHeight();
  const [tabBarHeight, measureTabBar] = useMeasureHeight();
  const focusedKey = routes[index]?.key;
  const focusedTabKey = useSharedValue(focusedKey);
  // Other tabs at hand, another one may stand at the same index.
  useEffect(() => focusedTabKey.set(focusedKey), [focusedTabKey, focusedKey]);
  const currentScrollY = useSharedValue(0);
  const draggedTo = useSharedValue(0);
  const refreshPulls = useSharedValue(0);
  const drag = useHeaderDrag({ currentScrollY, draggedTo, refreshPulls });
  const context = {
    tabHeight,
    headerHeight,
    tabBarHeight,
    contentInset: headerHeight + tabBarHeight,
    currentScrollY,
    focusedTabKey,
    restingPoint: useSharedValue<RestingPoint>({ tabKey: focusedKey, y: 0 }),
    draggedTo,
    refreshPulls,
  };

  const layerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(currentScrollY.get(), headerHeight) }],
  }));

  return (
    <RootContext value={context}>
      <View className="flex-1" onLayout={measureTab}>
        <Tab
          {...props}
          navigationState={navigationState}
          onIndexChange={(next) => {
            focusedTabKey.set(routes[next]?.key);
            onIndexChange(next);
          }}
          renderTabBar={({ tabBarProps, ...layout }) => (
            <Animated.View
              className="absolute inset-x-0 top-0 z-10 bg-semantic-static-white"
              style={layerStyle}
            >
              <HeaderDragArea drag={drag}>
                {renderHeader && <View onLayout={measureHeader}>{renderHeader()}</View>}
                <View onLayout={measureTabBar}>
                  <TabBar {...tabBarProps} {...layout} />
                </View>
              </HeaderDragArea>
            </Animated.View>
          )}
          renderScene={(scene) => <TabKeyContext value={scene.route.key}>{renderScene(scene)}</TabKeyContext>}
          renderLazyPlaceholder={(scene) => <ScrollSyncView>{renderLazyPlaceholder?.(scene)}</ScrollSyncView>}
        />
      </View>
    </RootContext>
  );
}

/** Stands where a list that is made now would begin. */
function ScrollSyncView({ style, ...props }: ComponentProps<typeof Animated.View>) {
  const { contentInset, headerHeight, currentScrollY } = useRootContext();
  const syncStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: contentInset - Math.min(currentScrollY.get(), headerHeight) }],
  }));
  return <Animated.View style={[style, syncStyle]} {...props} />;
}

/**
 * Tabs under a header that slides away as the shown page's list scrolls, until only the tab bar is left. The lists of
 * the other pages follow, so that none contradicts the header when it is shown.
 */
export const TabWithHeader = { Root, FlatList, ScrollSyncView };

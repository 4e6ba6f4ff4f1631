import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TabBar } from 'react-native-tab-view';

import { arrowKeys } from '@/design/arrow-keys';
import { Chip, ChipText } from '@/design/chip';
import type { TabBarArguments, TabRoute } from '@/design/tab/tab-bar';
import { colorOf } from '@/design/tokens/colors';

interface ChipTabBarProps<Route extends TabRoute> {
  tabBarProps: TabBarArguments<Route>;
  /** A press on the chip of the page that is shown. */
  onActivePress?: (route: Route) => void;
  /** The line along the bottom. */
  line: ReactNode;
}

/** Chips in place of a tab view's tabs. */
export function ChipTabBar<Route extends TabRoute>({
  tabBarProps,
  onActivePress,
  line,
}: ChipTabBarProps<Route>) {
  return (
    <View className="z-10">
      <TabBar
        {...tabBarProps}
        scrollEnabled
        bounces={false}
        gap={8}
        style={barStyle}
        contentContainerStyle={contentStyle}
        tabStyle={tabStyle}
        renderIndicator={() => null}
        renderTabBarItem={({ key, route, navigationState, onLayout, onPress }) => {
          const isActive = navigationState.routes[navigationState.index]?.key === route.key;
          return (
            <Chip
              key={key}
              role="tab"
              aria-pressed={undefined}
              variant="solid"
              size="lg"
              isActive={isActive}
              hitSlop={{ top: 8, bottom: 8 }}
              onPress={() => (isActive ? onActivePress?.(route) : onPress())}
              {...(onLayout && { onLayout })}
              {...arrowKeys(isActive)}
            >
              <ChipText>{route.title}</ChipText>
            </Chip>
          );
        }}
      />
      {line}
    </View>
  );
}

export const CHIP_TAB_BAR_HEIGHT = 56;

const barStyle = {
  height: CHIP_TAB_BAR_HEIGHT,
  backgroundColor: colorOf('semantic-background-normal'),
  elevation: 0,
  // Else it covers the line.
  zIndex: 0,
  boxShadow: 'none',
};
const contentStyle = { height: CHIP_TAB_BAR_HEIGHT, paddingHorizontal: 16, alignItems: 'center' } as const;
const tabStyle = { width: 'auto' } as const;

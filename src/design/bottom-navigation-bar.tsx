/*
 * Sets up the router's tabs with the app's bar, labels and scene style, and supplies the icons to
 * go with them. The router tells each label whether its tab is focused, and the caller passes the
 * same fact to the icon helpers; both turn it into a colour through `colorClass`, so label and
 * icon match.
 */
import { type BottomTabBarButtonProps, Tabs } from 'expo-router/js-tabs';
import type { ComponentProps } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PushBadge } from './badge';
import { cn } from './cn';
import { type Glyph, Icon, type IconProps } from './icon';
import { sceneStyle } from './scene-style';
import { Text } from './text/text';

/**
 * Leaves out the safe area; the bar adds the bottom inset to it, so 34 gives a bar 84 high.
 */
export const BOTTOM_NAVIGATION_BAR_HEIGHT = 50;
export const ACTIVE_TEXT_COLOR = 'text-theme-brand-secondary-40';
export const INACTIVE_TEXT_COLOR = 'text-theme-neutral-70';

const colorClass = (isFocused: boolean) => (isFocused ? ACTIVE_TEXT_COLOR : INACTIVE_TEXT_COLOR);

// Without the address a tab is no link in a browser, which would load the whole page anew.
function TabButton({ android_ripple, ref, href, ...props }: BottomTabBarButtonProps) {
  // The ripple and the ref are held back along with the address; everything else, the press
  // handlers included, goes on to the `Pressable`.
  return <Pressable {...props} />;
}

/**
 * The caller's props are spread last, so passing `screenOptions` replaces this whole set of
 * options and does not merge with it.
 */
export function BottomNavigationBar(props: ComponentProps<typeof Tabs>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Tabs
      screenOptions={({ route, navigation }) => {
        // These options are worked out for each route, so comparing its key with that of the
        // selected route tells `sceneStyle` whether this is the scene in front.
        const { routes, index } = navigation.getState();
        return {
          sceneStyle: sceneStyle(routes[index]?.key === route.key),
          headerShown: false,
          popToTopOnBlur: true,
          tabBarLabelPosition: 'below-icon',
          tabBarLabel: ({ focused, children }) => (
            <Text
              numberOfLines={1}
              className={cn('mb-[5px] shrink-0 font-medium text-[10px] leading-3', colorClass(focused))}
            >
              {children}
            </Text>
          ),
          tabBarStyle: {
            height: BOTTOM_NAVIGATION_BAR_HEIGHT + bottom,
            paddingTop: 1,
            borderTopWidth: 0.5,
            borderTopColor: '#ebebeb',
            elevation: 0,
          },
          tabBarButton: TabButton,
        };
      }}
      {...props}
    />
  );
}

// Lets callers declare their tabs through this component without importing `Tabs` themselves.
BottomNavigationBar.Screen = Tabs.Screen;

interface BottomNavigationBarIconProps extends IconProps {
  isFocused: boolean;
}

export function BottomNavigationBarIcon({ isFocused, className, ...props }: BottomNavigationBarIconProps) {
  return <Icon className={cn(colorClass(isFocused), className)} {...props} />;
}

interface TabIcon {
  isFocused: boolean;
  activeIcon: Glyph;
  inactiveIcon: Glyph;
  isDot?: boolean;
}

/**
 * A plain function that uses no hooks, so it can be called directly where an element is wanted.
 * Focus picks both the glyph and its colour. The dot shows whether or not the tab is focused, and
 * its absolute position keeps it from changing the icon's size.
 */
export function getBottomNavigationBarIcon({ isFocused, activeIcon, inactiveIcon, isDot = false }: TabIcon) {
  return (
    <View>
      <BottomNavigationBarIcon isFocused={isFocused} as={isFocused ? activeIcon : inactiveIcon} />
      {isDot && <PushBadge variant="dot" className="absolute -right-0.5 -top-0.5" />}
    </View>
  );
}

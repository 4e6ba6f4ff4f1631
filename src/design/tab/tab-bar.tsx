import { Pressable, View } from 'react-native';
import {
  type NavigationState,
  type SceneRendererProps,
  TabBar as PlatformTabBar,
  type TabBarProps as PlatformTabBarProps,
  TabBarIndicator,
} from 'react-native-tab-view';

import { arrowKeys } from '../arrow-keys';
import { usePress } from '../button/press';
import { cn } from '../cn';
import { type Glyph, Icon } from '../icon';
import { Placeholder } from '../placeholder';
import { Text, TextClassContext } from '../text/text';
import { colorOf } from '../tokens/colors';
import { useTabContext } from './tab-context';

/** Height of a bar of size sm. */
export const TAB_BAR_HEIGHT = 44;
export const TAB_BAR_ITEM_MD_HEIGHT = 48;

export interface TabRoute {
  key: string;
  title: string;
  leftIcon?: Glyph;
  leftIconClassName?: string;
  isDisabled?: boolean;
}

export interface TabBarLayout {
  /** Room beside the bar's content. */
  containerPadding: number;
  /** The part of a tab's side padding that the indicator covers. */
  innerPadding: number;
  /** The part that it leaves free. */
  outerPadding: number;
  /** Each tab as wide as its content, in place of an equal share. */
  isAutoWidth: boolean;
  isScrollEnabled: boolean;
}

/** What the tab view hands to its bar. */
export type TabBarArguments<Route extends TabRoute> = SceneRendererProps & {
  navigationState: NavigationState<Route>;
  options?: PlatformTabBarProps<Route>['options'];
};

interface TabBarProps<Route extends TabRoute> extends TabBarLayout, PlatformTabBarProps<Route> {
  onTabBarItemPress?: (() => void) | undefined;
}

export function TabBar<Route extends TabRoute>({
  containerPadding,
  innerPadding,
  outerPadding,
  isAutoWidth,
  isScrollEnabled,
  onTabBarItemPress,
  ...props
}: TabBarProps<Route>) {
  useTabContext();
  return (
    <PlatformTabBar
      {...props}
      bounces={false}
      scrollEnabled={isScrollEnabled}
      style={barStyle}
      contentContainerStyle={{ paddingHorizontal: containerPadding }}
      indicatorContainerStyle={indicatorLayerStyle}
      tabStyle={isAutoWidth && { width: 'auto' }}
      renderTabBarItem={({ key, route, navigationState, defaultTabWidth, onLayout, onPress }) => (
        <TabBarItem
          key={key}
          route={route}
          isActive={navigationState.routes.indexOf(route) === navigationState.index}
          style={
            isAutoWidth ? { paddingHorizontal: innerPadding + outerPadding } : { width: defaultTabWidth }
          }
          onLayout={onLayout}
          onPress={() => {
            onPress();
            onTabBarItemPress?.();
          }}
        />
      )}
      renderIndicator={({ style, ...indicator }) => (
        <>
          <View className="absolute inset-x-0 bottom-0 h-[1.5px] bg-semantic-line-normal" />
          <TabBarIndicator
            {...indicator}
            style={[style, indicatorStyle, isAutoWidth && { marginHorizontal: outerPadding }]}
          />
        </>
      )}
    />
  );
}

const barStyle = {
  backgroundColor: colorOf('semantic-background-normal'),
  elevation: 0,
  shadowOpacity: 0,
  boxShadow: 'none',
};
// A bar that scrolls is given the width of its tabs, which may be less than the bar's.
const indicatorLayerStyle = { zIndex: 1, minWidth: '100%' } as const;
const indicatorStyle = { backgroundColor: colorOf('semantic-line-primary') };

const itemSizes = {
  sm: { item: 'h-11 gap-1', icon: 'size-4', title: 'text-body2' },
  md: { item: 'h-12 gap-1.5', icon: 'size-5', title: 'text-body1-reading' },
};

interface TabBarItemProps extends Pick<React.ComponentProps<typeof Pressable>, 'style' | 'onLayout'> {
  route: TabRoute;
  isActive: boolean;
  onPress: () => void;
}

function TabBarItem({ route, isActive, onPress, ...props }: TabBarItemProps) {
  const classes = itemSizes[useTabContext().size];
  const isDisabled = route.isDisabled ?? false;
  const { isPressed, pressProps } = usePress({ isDisabled, onPress });
  const color = isDisabled
    ? 'text-semantic-text-disable'
    : isActive
      ? 'text-semantic-text-normal'
      : 'text-semantic-text-alternative';
  return (
    <TextClassContext value={color}>
      <Pressable
        role="tab"
        aria-selected={isActive}
        className={cn(
          'flex-row items-center justify-center bg-semantic-background-normal',
          classes.item,
          isPressed && 'bg-semantic-fill-interactive-quaternary',
        )}
        {...arrowKeys(isActive)}
        {...pressProps}
        {...props}
      >
        {route.leftIcon && (
          <Icon as={route.leftIcon} className={cn(color, classes.icon, route.leftIconClassName)} />
        )}
        <Text numberOfLines={1} className={cn('shrink font-semibold', classes.title)}>
          {route.title}
        </Text>
      </Pressable>
    </TextClassContext>
  );
}

export function TabBarLoading() {
  return (
    <View className="h-12 flex-row items-center gap-3 overflow-hidden border-b border-semantic-line-normal px-4">
      {Array.from({ length: 10 }, (_, index) => (
        <Placeholder.Text key={index} width={48} fontSize={20} lineHeight={24} />
      ))}
    </View>
  );
}

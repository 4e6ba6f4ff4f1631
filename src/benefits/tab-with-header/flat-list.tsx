import { type ComponentProps, type Ref, useEffect, useState } from 'react';
import type { FlatList as PlatformList } from 'react-native';
import {
  cancelAnimation,
  FadeIn,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Animated } from '@/design/animated';
import { CustomFlatList, type CustomFlatListProps } from '@/design/scroll/custom-flat-list';
import { RefreshControl } from '@/design/scroll/refresh-control';

import { useRootContext, useTabKeyContext } from './contexts';

const AnimatedList = Animated.createAnimatedComponent(CustomFlatList) as <Item>(
  props: CustomFlatListProps<Item>,
) => React.ReactElement;

/** How long a list must rest before the others follow it. */
const REST_MS = 150;

interface FlatListProps<Item> extends Omit<CustomFlatListProps<Item>, 'ref' | 'onScroll' | 'refreshControl'> {
  refreshing?: boolean;
  onRefresh?: () => void;
}

/** The list of one page. */
export function FlatList<Item>({
  refreshing = false,
  onRefresh,
  contentContainerStyle,
  ...props
}: FlatListProps<Item>) {
  const { tabHeight, headerHeight, contentInset, currentScrollY, focusedTabKey, ...root } = useRootContext();
  const { restingPoint, draggedTo, refreshPulls } = root;
  const tabKey = useTabKeyContext();
  const ref = useAnimatedRef<PlatformList>();
  const [startY] = useState(() => Math.min(currentScrollY.get(), headerHeight));
  const ownScrollY = useSharedValue(startY);
  const restTimer = useSharedValue<ReturnType<typeof setTimeout> | undefined>(undefined);

  // The list before may have been scrolled farther.
  useEffect(() => {
    if (focusedTabKey.get() === tabKey) currentScrollY.set(startY);
  }, [currentScrollY, focusedTabKey, startY, tabKey]);

  const onScroll = useAnimatedScrollHandler((event) => {
    const { y } = event.contentOffset;
    ownScrollY.set(y);
    // The others scroll too, when they follow or still swing: the header must not listen to them.
    if (focusedTabKey.get() !== tabKey) return;
    currentScrollY.set(y);
    clearTimeout(restTimer.get());
    restTimer.set(setTimeout(() => restingPoint.set({ tabKey, y }), REST_MS));
  });

  // A new list begins where the header stands. What follows runs once at its start, with movements of long ago:
  // those without a value `before` are left out.
  useAnimatedReaction(
    () => restingPoint.get(),
    (point, before) => {
      if (before === null || point.tabKey === tabKey) return;
      // Beyond the header every list keeps its own place.
      if (point.y > headerHeight && ownScrollY.get() > headerHeight) return;
      scrollTo(ref, 0, Math.min(point.y, headerHeight), false);
    },
  );

  useAnimatedReaction(
    () => focusedTabKey.get() === tabKey,
    (isFocused, wasFocused) => {
      if (wasFocused === null || isFocused === wasFocused) return;
      clearTimeout(restTimer.get());
      // A list that had no time to follow brings the header to where it stands itself.
      const isAstray =
        Math.min(ownScrollY.get(), headerHeight) !== Math.min(currentScrollY.get(), headerHeight);
      if (isFocused && isAstray) currentScrollY.set(withTiming(ownScrollY.get()));
    },
  );

  useAnimatedReaction(
    () => draggedTo.get(),
    (y, before) => {
      if (before !== null && focusedTabKey.get() === tabKey) scrollTo(ref, 0, y, false);
    },
  );

  const refresh = () => onRefresh?.();
  useAnimatedReaction(
    () => refreshPulls.get(),
    (pulls, before) => {
      if (before !== null && pulls !== before && focusedTabKey.get() === tabKey) scheduleOnRN(refresh);
    },
  );

  return (
    <Animated.View entering={FadeIn} className="flex-1" onTouchStart={() => cancelAnimation(draggedTo)}>
      <AnimatedList
        {...props}
        ref={ref as unknown as Ref<PlatformList<Item>>}
        onScroll={onScroll as ComponentProps<typeof CustomFlatList>['onScroll']}
        scrollEventThrottle={16}
        // Sideways the finger moves the pages: a browser that waited for it to scroll would tell its moves late.
        className="web:touch-pan-y"
        contentOffset={{ x: 0, y: startY }}
        contentContainerStyle={[
          // High enough to scroll the header away, however few the rows.
          { paddingTop: contentInset, minHeight: headerHeight + tabHeight },
          contentContainerStyle,
        ]}
        refreshControl={
          onRefresh && (
            <RefreshControl refreshing={refreshing} onRefresh={onRefresh} progressViewOffset={contentInset} />
          )
        }
      />
    </Animated.View>
  );
}

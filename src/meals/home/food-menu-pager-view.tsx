/*
 * Lays the meals side by side as pages of the window's width, with sliding dots below. The scroll
 * offset lives in an animated value that moves the dots without a render, while the settled page
 * is plain state that tells each scene whether it is active.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';

import { Pager } from '@/design/scroll/pager';
import { SlidingDot } from '@/design/sliding-dot';
import { Scene } from '@/design/tab/scene';
import { useWindowSize } from '@/design/window-size';

import type { MenuLists } from '../records/menu-lists';

import { MenuPage } from './menu-page';

interface FoodMenuPagerViewProps {
  /**
   * The position in this list is the page number and also the key of the page.
   */
  processedMenuLists: readonly MenuLists[];
  /**
   * Read only on mount; to jump to another page later, the parent has to give the view a new key.
   */
  initialPage: number;
}

/** One page for each meal, with dots below. */
export function FoodMenuPagerView({ processedMenuLists, initialPage }: FoodMenuPagerViewProps) {
  const { width } = useWindowSize();
  // Starts where the pager starts, else the dots would begin at the first page: page 2 at a width
  // of 400 is 800.
  const [scrollX] = useState(() => new Animated.Value(initialPage * width));
  // Changes only when the scroll has come to rest, so a page passed on the way never becomes
  // active.
  const [page, setPage] = useState(initialPage);
  return (
    <>
      <Pager
        data={processedMenuLists}
        keyExtractor={(_, index) => String(index)}
        pageWidth={width}
        initialPage={initialPage}
        renderPage={(data, index) => (
          <View className="overflow-hidden" style={{ width }}>
            <Scene isActive={index === page}>
              <MenuPage data={data} menuListIndex={index} />
            </Scene>
          </View>
        )}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: false,
        })}
        onMomentumScrollEnd={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      />
      <View className="h-7 justify-center">
        <SlidingDot
          data={processedMenuLists}
          scrollX={scrollX}
          dotSize={6}
          containerStyle={{ position: 'relative', bottom: 0 }}
        />
      </View>
    </>
  );
}

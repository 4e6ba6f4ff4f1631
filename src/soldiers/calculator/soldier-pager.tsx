import { type ReactElement, useState } from 'react';
import { Animated, type ViewToken } from 'react-native';

import { Pager } from '@/design/scroll/pager';
import { useWindowSize } from '@/design/window-size';

import { CONFETTI_FADE_DURATION } from './confetti';
import { useCalculatorScreenPageContext } from './page-context';

const VIEWABILITY = {
  itemVisiblePercentThreshold: 50,
  // Pages that a quick swipe passes over never become current.
  minimumViewTime: CONFETTI_FADE_DURATION,
};

/** How far the pager is scrolled, for the page dots; it starts where the pager opens. */
export function usePagerScroll() {
  const { page } = useCalculatorScreenPageContext();
  const { width } = useWindowSize();
  return useState(() => new Animated.Value(page * width))[0];
}

interface SoldierPagerProps<Soldier> {
  data: readonly Soldier[];
  scrollX: Animated.Value;
  renderPage: (soldier: Soldier, index: number) => ReactElement;
}

/** One page as wide as the window for each soldier. */
export function SoldierPager<Soldier extends { id: number }>({
  data,
  scrollX,
  renderPage,
}: SoldierPagerProps<Soldier>) {
  const { page, setPage } = useCalculatorScreenPageContext();
  // The list accepts no other handler later on.
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const indexes = viewableItems.flatMap(({ index }) => index ?? []);
    if (indexes.length > 0) setPage(Math.min(...indexes));
  });

  return (
    <Pager
      testID="soldier-pager"
      data={data}
      pageWidth={useWindowSize().width}
      initialPage={page}
      renderPage={renderPage}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={onViewableItemsChanged}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
        useNativeDriver: false,
      })}
    />
  );
}

import { type PropsWithChildren, type ReactElement, useDeferredValue, useState } from 'react';
import { Animated, View, type ViewToken } from 'react-native';

import { CustomFlatList } from '@/design/scroll/custom-flat-list';

import { CONFETTI_FADE_DURATION } from './confetti';
import { CALCULATOR_WIDTH } from './layout-constants';
import { useCalculatorScreenPageContext } from './page-context';

const VIEWABILITY = {
  itemVisiblePercentThreshold: 50,
  // Pages that a quick swipe passes over never become current.
  minimumViewTime: CONFETTI_FADE_DURATION,
};

/** How far the pager is scrolled, for the page dots; it starts where the pager opens. */
export function usePagerScroll() {
  const { page } = useCalculatorScreenPageContext();
  return useState(() => new Animated.Value(page * CALCULATOR_WIDTH))[0];
}

/** The list adds the next neighbour as soon as a swipe begins. Drawn bit by bit, it doesn't hold up the finger. */
function Deferred({ isAtOnce, children }: PropsWithChildren<{ isAtOnce: boolean }>) {
  const isShown = useDeferredValue(true, isAtOnce);
  return isShown ? children : <View style={{ width: CALCULATOR_WIDTH }} />;
}

interface SoldierPagerProps<Soldier> {
  data: readonly Soldier[];
  scrollX: Animated.Value;
  renderPage: (soldier: Soldier, index: number) => ReactElement;
}

/** One page as wide as the window for each soldier. Only the current one and its neighbours are mounted. */
export function SoldierPager<Soldier extends { id: number }>({
  data,
  scrollX,
  renderPage,
}: SoldierPagerProps<Soldier>) {
  const { page, setPage } = useCalculatorScreenPageContext();
  const [initialPage] = useState(page);
  // The list accepts no other handler later on.
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const indexes = viewableItems.flatMap(({ index }) => index ?? []);
    if (indexes.length > 0) setPage(Math.min(...indexes));
  });

  return (
    <CustomFlatList
      testID="soldier-pager"
      horizontal
      data={data}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      renderItem={({ item, index }) => (
        <Deferred isAtOnce={index === initialPage}>{renderPage(item, index)}</Deferred>
      )}
      getItemLayout={(_, index) => ({ length: CALCULATOR_WIDTH, offset: CALCULATOR_WIDTH * index, index })}
      initialScrollIndex={initialPage}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={3}
      pagingEnabled
      snapToInterval={CALCULATOR_WIDTH}
      snapToAlignment="start"
      decelerationRate="fast"
      disableIntervalMomentum
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={onViewableItemsChanged}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
        useNativeDriver: false,
      })}
      scrollEventThrottle={16}
    />
  );
}

import { type PropsWithChildren, type ReactElement, useDeferredValue, useState } from 'react';
import { View } from 'react-native';

import { CustomFlatList, type CustomFlatListProps } from './custom-flat-list';

interface PagerProps<Item> extends Omit<CustomFlatListProps<Item>, 'renderItem' | 'initialScrollIndex'> {
  pageWidth: number;
  initialPage: number;
  renderPage: (item: Item, index: number) => ReactElement;
}

/** The list adds the next neighbour as soon as a swipe begins. Drawn bit by bit, it doesn't hold up the finger. */
function Deferred({ isAtOnce, width, children }: PropsWithChildren<{ isAtOnce: boolean; width: number }>) {
  const isShown = useDeferredValue(true, isAtOnce);
  return isShown ? children : <View style={{ width }} />;
}

/** Pages side by side, one for each swipe. Only the current one and its neighbours are mounted. */
export function Pager<Item>({ pageWidth, initialPage, renderPage, ...props }: PagerProps<Item>) {
  const [openingPage] = useState(initialPage);
  return (
    <CustomFlatList
      horizontal
      renderItem={({ item, index }) => (
        <Deferred isAtOnce={index === openingPage} width={pageWidth}>
          {renderPage(item, index)}
        </Deferred>
      )}
      getItemLayout={(_, index) => ({ length: pageWidth, offset: pageWidth * index, index })}
      initialScrollIndex={openingPage}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={3}
      pagingEnabled
      snapToInterval={pageWidth}
      snapToAlignment="start"
      decelerationRate="fast"
      disableIntervalMomentum
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...props}
    />
  );
}

import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Sortable, { type SortableGridProps } from 'react-native-sortables';

import { Animated } from '../animated';

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

type SortableListProps<Row> = Pick<SortableGridProps<Row>, 'renderItem' | 'onDragEnd' | 'sortEnabled'> & {
  data: readonly Row[];
  /** Another one makes the rows anew, in the order of their data. */
  listId?: string;
  header?: ReactNode;
  footer?: ReactNode;
};

/** Rows to be dragged into order by the `Sortable.Handle` in each. A dragged one scrolls the list at its edges. */
export function SortableList<Row extends { id: number }>({
  data,
  listId,
  header,
  footer,
  ...props
}: SortableListProps<Row>) {
  const { bottom } = useSafeAreaInsets();
  const scrollableRef = useAnimatedRef<ScrollView>();
  return (
    <AnimatedScrollView
      ref={scrollableRef}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      {header}
      <Sortable.Grid
        key={listId}
        data={data as Row[]}
        keyExtractor={({ id }) => String(id)}
        customHandle
        scrollableRef={scrollableRef}
        overDrag="none"
        itemEntering={null}
        itemExiting={null}
        dimensionsAnimationType="worklet"
        inactiveItemOpacity={1}
        activeItemScale={1}
        activeItemShadowOpacity={0}
        {...props}
      />
      {footer}
    </AnimatedScrollView>
  );
}

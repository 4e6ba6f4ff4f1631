import { type ReactNode, useRef } from 'react';
import { type AccessibilityActionEvent, AccessibilityInfo, ScrollView, View } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Sortable from 'react-native-sortables';

import { Animated } from '../animated';
import { orderKeys } from '../arrow-keys';
import { LiftedShadow } from '../lifted-shadow';

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

interface SortableListProps<Row> {
  data: readonly Row[];
  renderRow: (row: Row) => ReactNode;
  /** The other rows keep their places. */
  canMove: (row: Row) => boolean;
  /** Gets the rows in their new order, and which one was moved. */
  onMove: (rows: readonly Row[], id: number) => void;
  /** Another one makes the rows anew, in the order of their data. */
  listId?: string;
  header?: ReactNode;
  footer?: ReactNode;
}

const placeText = (index: number, count: number) => `${index + 1} / ${count}`;

/** Makes a row a slider for keys and screen readers, which know how to move one and read its new value out. */
const slider = (name: string, index: number, count: number, move: (step: number) => void) => ({
  accessible: true,
  tabIndex: 0 as const,
  role: 'slider' as const,
  'aria-label': name,
  'aria-orientation': 'vertical',
  'aria-valuemin': 1,
  'aria-valuemax': count,
  // The top is the most.
  'aria-valuenow': count - index,
  'aria-valuetext': placeText(index, count),
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    move(nativeEvent.actionName === 'increment' ? -1 : 1),
  ...orderKeys(move),
});

/** Rows to be pressed, held and dragged into order. A dragged one scrolls the list at its edges. */
export function SortableList<Row extends { id: number; name: string }>({
  data,
  renderRow,
  canMove,
  onMove,
  listId,
  header,
  footer,
}: SortableListProps<Row>) {
  const { bottom } = useSafeAreaInsets();
  const scrollableRef = useAnimatedRef<ScrollView>();
  // Rows made anew, as after a refused order, would else lose the keys.
  const focusedId = useRef<number>(null);

  const swap = (index: number, target: number) => {
    const [row, other] = [data[index], data[target]];
    if (!row || !other || !canMove(other)) return;
    onMove(
      data.map((each) => (each === row ? other : each === other ? row : each)),
      row.id,
    );
    AccessibilityInfo.announceForAccessibility(placeText(target, data.length));
  };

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
        renderItem={({ item, index }) => (
          <View>
            <LiftedShadow />
            <Sortable.Handle mode={canMove(item) ? 'draggable' : 'fixed-order'}>
              <View
                ref={(view) => {
                  if (item.id === focusedId.current) view?.focus();
                }}
                onFocus={() => (focusedId.current = item.id)}
                onBlur={() => (focusedId.current = null)}
                {...(canMove(item) &&
                  slider(item.name, index, data.length, (step) => swap(index, index + step)))}
              >
                {renderRow(item)}
              </View>
            </Sortable.Handle>
          </View>
        )}
        onDragEnd={({ key, data: moved, fromIndex, toIndex }) => {
          if (fromIndex !== toIndex) onMove(moved, Number(key));
        }}
        customHandle
        scrollableRef={scrollableRef}
        overDrag="none"
        itemEntering={null}
        itemExiting={null}
        dimensionsAnimationType="worklet"
        inactiveItemOpacity={1}
        activeItemScale={1}
        activeItemShadowOpacity={0}
      />
      {footer}
    </AnimatedScrollView>
  );
}

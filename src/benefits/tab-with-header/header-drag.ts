import { cancelAnimation, type SharedValue, useSharedValue, withDecay } from 'react-native-reanimated';

/** How far the header is pulled down to refresh the list. */
const REFRESH_DISTANCE = 80;

interface HeaderDragTargets {
  currentScrollY: SharedValue<number>;
  draggedTo: SharedValue<number>;
  refreshPulls: SharedValue<number>;
}

/** The header lies over the lists, so a finger on it would move nothing: it scrolls the shown list from here. */
export function useHeaderDrag({ currentScrollY, draggedTo, refreshPulls }: HeaderDragTargets) {
  const startY = useSharedValue(0);
  const isPulled = useSharedValue(false);

  return {
    touch: () => {
      'worklet';
      cancelAnimation(draggedTo);
    },
    begin: () => {
      'worklet';
      startY.set(currentScrollY.get());
      draggedTo.set(startY.get());
      isPulled.set(false);
    },
    /** Points since the drag began; downwards is positive. */
    move: (distance: number) => {
      'worklet';
      const y = startY.get() - distance;
      draggedTo.set(Math.max(y, 0));
      if (y > -REFRESH_DISTANCE || isPulled.get()) return;
      isPulled.set(true);
      refreshPulls.set(refreshPulls.get() + 1);
    },
    turnWheel: (distance: number) => {
      'worklet';
      draggedTo.set(currentScrollY.get());
      draggedTo.set(Math.max(currentScrollY.get() + distance, 0));
    },
    /** The list swings on with this many points a second. */
    end: (velocity: number) => {
      'worklet';
      if (velocity !== 0) draggedTo.set(withDecay({ velocity: -velocity, clamp: [0, Infinity] }));
    },
  };
}

export type HeaderDrag = ReturnType<typeof useHeaderDrag>;

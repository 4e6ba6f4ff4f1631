/*
 * Lets a finger on the header scroll the shown list by passing a vertical pan on to `drag`. A mere
 * touch already stops a list that swings on, while begin, move and end follow only once the pan is
 * active.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import type { HeaderDrag } from './header-drag';

/** A finger that goes this far sideways first means the carousel or the tab bar. */
const SLOP = 10;

export interface HeaderDragAreaProps {
  drag: HeaderDrag;
  children: ReactNode;
}

export function HeaderDragArea({ drag, children }: HeaderDragAreaProps) {
  const pan = Gesture.Pan()
    .activeOffsetY([-SLOP, SLOP])
    .failOffsetX([-SLOP, SLOP])
    .onBegin(drag.touch)
    .onStart(drag.begin)
    .onUpdate(({ translationY }) => drag.move(translationY))
    .onEnd(({ velocityY }) => drag.end(velocityY));
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false}>{children}</View>
    </GestureDetector>
  );
}

/*
 * Gives the browser the same header drag through DOM listeners, and adds the wheel. They are
 * attached once per mount and reach the latest `drag` through an effect event, so a new render
 * needn't attach them again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { watchVerticalDrag } from '@/design/scroll/vertical-drag';

import type { HeaderDragAreaProps } from './header-drag-area';

export function HeaderDragArea({ drag, children }: HeaderDragAreaProps) {
  const ref = useRef<View>(null);
  const current = useEffectEvent(() => drag);
  useEffect(() => {
    const node = ref.current as unknown as HTMLElement;
    const turnWheel = ({ deltaX, deltaY }: WheelEvent) => {
      if (Math.abs(deltaY) > Math.abs(deltaX)) current().turnWheel(deltaY);
    };
    node.addEventListener('wheel', turnWheel, { passive: true });
    const stop = watchVerticalDrag(node, {
      onTouch: () => current().touch(),
      accepts: () => {
        // The start offset must be set before the first move, which is measured from it.
        current().begin();
        return true;
      },
      onMove: (distance) => current().move(distance),
      // In a frame of its own: the animation's first step would else lead back.
      onEnd: (velocity) => requestAnimationFrame(() => current().end(velocity)),
    });
    return () => {
      node.removeEventListener('wheel', turnWheel);
      stop();
    };
  }, []);
  return <View ref={ref}>{children}</View>;
}

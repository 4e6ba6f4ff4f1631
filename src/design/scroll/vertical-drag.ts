interface VerticalDrag {
  /** Any finger that comes down. */
  onTouch?: () => void;
  /** Whether this drag is ours; otherwise the browser scrolls. */
  accepts: (distance: number) => boolean;
  /** Points since the drag began; downwards is positive. */
  onMove: (distance: number) => void;
  /** Points a second. */
  onEnd: (velocity: number) => void;
}

/** A finger that rests this long before it leaves gives no swing. */
const REST_MS = 50;

/** In a browser: takes vertical drags that begin on an element away from its scrolling. Answers the function that ends it. */
export function watchVerticalDrag(node: HTMLElement, { onTouch, accepts, onMove, onEnd }: VerticalDrag) {
  let isOurs: boolean | undefined;
  let first = { x: 0, y: 0 };
  let last = { y: 0, time: 0 };
  let velocity = 0;

  const listeners = {
    touchstart: ({ touches, timeStamp }: TouchEvent) => {
      const [touch] = touches;
      if (!touch) return;
      isOurs = touches.length > 1 ? false : undefined;
      first = { x: touch.clientX, y: touch.clientY };
      last = { y: touch.clientY, time: timeStamp };
      velocity = 0;
      onTouch?.();
    },
    touchmove: (event: TouchEvent) => {
      const [touch] = event.touches;
      if (!touch || isOurs === false) return;
      const { clientX: x, clientY: y } = touch;
      if (isOurs === undefined) {
        const distance = y - first.y;
        isOurs = event.cancelable && Math.abs(distance) > Math.abs(x - first.x) && accepts(distance);
        if (!isOurs) return;
        // The browser tells of the first move only after some way: that way would be a jump.
        first.y = y;
      }
      event.preventDefault();
      const elapsed = event.timeStamp - last.time;
      if (elapsed > 0) velocity = ((y - last.y) / elapsed) * 1000;
      last = { y, time: event.timeStamp };
      onMove(y - first.y);
    },
    touchend: ({ timeStamp }: TouchEvent) => {
      if (isOurs) onEnd(timeStamp - last.time < REST_MS ? velocity : 0);
      isOurs = false;
    },
    touchcancel: () => {
      if (isOurs) onEnd(0);
      isOurs = false;
    },
  };
  const names = Object.keys(listeners) as (keyof typeof listeners)[];
  for (const name of names) node.addEventListener(name, listeners[name], { passive: name !== 'touchmove' });
  return () => {
    for (const name of names) node.removeEventListener(name, listeners[name]);
  };
}

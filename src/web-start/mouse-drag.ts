/** From here on a pressed mouse drags, and its release presses nothing. */
const SLACK = 10;

interface Drag {
  scroller: Element;
  x: number;
  y: number;
  /** Where the scroller stood. */
  left: number;
}

let drag: Drag | undefined;
let isDragging = false;

/** What a finger at this place would move sideways. */
function findScroller(target: Element) {
  if (target.closest('input, textarea, [contenteditable]')) return undefined;
  for (let node: Element | null = target; node; node = node.parentElement) {
    const { overflowX, touchAction } = getComputedStyle(node);
    // Here something is dragged by itself.
    if (touchAction === 'none' || touchAction === 'pan-y') return undefined;
    if (node.scrollWidth > node.clientWidth && /auto|scroll/.test(overflowX)) return node;
  }
  return undefined;
}

const isPaged = (scroller: Element) => getComputedStyle(scroller).scrollSnapType !== 'none';

/** A mouse has no other way sideways: its wheel scrolls up and down only. */
const listeners = {
  mousedown: ({ target, button, clientX: x, clientY: y }) => {
    const scroller = button === 0 && target instanceof Element ? findScroller(target) : undefined;
    drag = scroller && { scroller, x, y, left: scroller.scrollLeft };
    isDragging = false;
  },
  mousemove: (event) => {
    // A scroll bar keeps the release to itself.
    if (!event.buttons) drag = undefined;
    if (!drag) return;
    const way = event.clientX - drag.x;
    if (!isDragging) {
      const height = Math.abs(event.clientY - drag.y);
      if (Math.max(Math.abs(way), height) <= SLACK) return;
      if (height >= Math.abs(way)) {
        drag = undefined;
        return;
      }
      isDragging = true;
      // What is pressed would else take a slow drag for a long press.
      event.target?.dispatchEvent(new MouseEvent('dragstart', event));
    }
    // What lies around the list must not move with it.
    event.stopPropagation();
    // Pages would jump back at once: they turn at the end.
    if (!isPaged(drag.scroller)) drag.scroller.scrollLeft = drag.left - way;
  },
  mouseup: ({ clientX }) => {
    const way = drag && isDragging ? clientX - drag.x : 0;
    // However short the way, the browser goes on to the next page.
    if (drag && Math.abs(way) > SLACK && isPaged(drag.scroller)) {
      drag.scroller.scrollBy({ left: -way, behavior: 'smooth' });
    }
    drag = undefined;
    // The click comes at once or, outside the window, never.
    setTimeout(() => (isDragging = false));
  },
  click: (event) => {
    if (!isDragging) return;
    event.preventDefault();
    event.stopPropagation();
  },
  selectstart: (event) => {
    if (drag) event.preventDefault();
  },
  // The browser would carry pictures and links off, and what they lie on could not be dragged.
  dragstart: (event) => {
    if (event.target instanceof Element) event.preventDefault();
  },
} satisfies Record<string, (event: MouseEvent) => void>;

for (const [name, listener] of Object.entries(listeners))
  window.addEventListener(name, listener as EventListener, true);

export {};

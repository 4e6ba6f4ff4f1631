import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';

import { cn } from '../cn';
import type { CustomScrollViewProps } from './custom-scroll-view';

const SCROLL_PAUSE_MS = 120;

/**
 * A browser knows no snapping to offsets, no start offset and no end of momentum.
 * Here invisible marks hold the scroller at the offsets, and the momentum ends with a short pause.
 */
export function CustomScrollView({
  ref,
  pagingEnabled = false,
  snapToInterval,
  snapToOffsets,
  disableIntervalMomentum = pagingEnabled,
  contentOffset,
  onScroll,
  onMomentumScrollEnd,
  onLayout,
  onContentSizeChange,
  className,
  children,
  ...props
}: CustomScrollViewProps) {
  const { horizontal } = props;
  const scrollRef = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scrollRef.current as ScrollView);

  const [viewLength, setViewLength] = useState(0);
  const [contentLength, setContentLength] = useState(0);
  const interval = snapToInterval ?? (pagingEnabled ? viewLength : 0);
  const offsets = snapOffsets(contentLength - viewLength, interval, snapToOffsets);

  useLayoutEffect(() => {
    if (!contentOffset) return;
    const node = scrollRef.current?.getScrollableNode() as HTMLElement;
    node.scrollLeft = contentOffset.x;
    node.scrollTop = contentOffset.y;
    // Only where it starts: afterwards the person scrolls.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // In a window of another width the page stays. By then the browser may have moved on already, so it is remembered.
  const restingPage = useRef(0);
  useLayoutEffect(() => {
    const node = scrollRef.current?.getScrollableNode() as HTMLElement;
    if (horizontal && restingPage.current > 0) node.scrollLeft = restingPage.current * interval;
  }, [horizontal, interval]);

  const endMomentum = useEffectEvent((node: HTMLElement) => {
    if (!isShown(node.offsetWidth)) return;
    if (interval > 0) restingPage.current = Math.round(node.scrollLeft / interval);
    onMomentumScrollEnd?.(scrollEvent(node));
  });
  useEffect(() => onScrollPause(scrollRef.current?.getScrollableNode() as HTMLElement, endMomentum), []);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      {...props}
      ref={scrollRef}
      className={cn(
        offsets.length > 0 && ['snap-mandatory', horizontal ? 'snap-x' : 'snap-y'].join(' '),
        className,
      )}
      onScroll={(event) => {
        if (isShown(event.nativeEvent.layoutMeasurement.width)) onScroll?.(event);
      }}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        setViewLength(horizontal ? width : height);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        setContentLength(horizontal ? width : height);
        onContentSizeChange?.(width, height);
      }}
    >
      {children}
      {offsets.map((offset, index) => (
        <View
          key={index}
          className={cn(
            'pointer-events-none absolute size-px snap-start',
            disableIntervalMomentum && 'snap-always',
          )}
          style={horizontal ? { left: offset } : { top: offset }}
        />
      ))}
    </ScrollView>
  );
}

/** The last events of a scroll come late: by then another screen may hide this one, whose offsets then read as 0. */
const isShown = (width: number) => width > 0;

function snapOffsets(end: number, interval: number, given: readonly number[] | undefined) {
  if (end <= 0 || (!given && interval <= 0)) return [];
  const offsets = given ?? Array.from({ length: Math.ceil(end / interval) }, (_, index) => index * interval);
  return [...offsets.filter((offset) => offset < end), end];
}

function onScrollPause(node: HTMLElement, onPause: (node: HTMLElement) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isMoving = false;
  let isHeld = false;
  const wait = () => {
    clearTimeout(timer);
    if (!isMoving || isHeld) return;
    timer = setTimeout(() => {
      isMoving = false;
      onPause(node);
    }, SCROLL_PAUSE_MS);
  };
  const listeners = {
    scroll: () => {
      isMoving = true;
      wait();
    },
    touchstart: () => {
      isHeld = true;
      wait();
    },
    touchend: () => {
      isHeld = false;
      wait();
    },
    touchcancel: () => {
      isHeld = false;
      wait();
    },
  };
  for (const [name, listener] of Object.entries(listeners))
    node.addEventListener(name, listener, { passive: true });
  return () => {
    clearTimeout(timer);
    for (const [name, listener] of Object.entries(listeners)) node.removeEventListener(name, listener);
  };
}

const scrollEvent = (node: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

import { useEffect, useState } from 'react';

import { watchForeground } from '@/device/foreground';

const INTERVAL = 50;

/** May end the loop from within. */
type Callback = (stop: () => void) => void;

function createLoop() {
  let callback: Callback = () => {};
  let frame: number | undefined;
  let lastFired = 0;
  let isStarted = false;
  let isAway = false;

  function step(time: number) {
    frame = requestAnimationFrame(step);
    const elapsed = time - lastFired;
    if (elapsed <= INTERVAL) return;
    // The remainder stays out, which keeps the rhythm on a grid whatever the frame rate.
    lastFired = time - (elapsed % INTERVAL);
    callback(stop);
  }

  function update() {
    if (isStarted && !isAway) {
      frame ??= requestAnimationFrame(step);
    } else if (frame !== undefined) {
      cancelAnimationFrame(frame);
      frame = undefined;
    }
  }

  function start() {
    isStarted = true;
    update();
  }

  function stop() {
    isStarted = false;
    update();
  }

  return {
    start,
    stop,
    setCallback: (value: Callback) => {
      callback = value;
    },
    setIsAway: (value: boolean) => {
      isAway = value;
      update();
    },
  };
}

/** Calls back at most twenty times a second, while started and while the app is in front. */
export function useThrottleRafLoop(callback: Callback, startsAtMount = false) {
  const [loop] = useState(createLoop);
  const [startsOnce] = useState(startsAtMount);

  useEffect(() => loop.setCallback(callback), [callback, loop]);

  useEffect(() => {
    if (startsOnce) loop.start();
    const stopWatching = watchForeground({
      onLeave: () => loop.setIsAway(true),
      onReturn: () => loop.setIsAway(false),
    });
    return () => {
      stopWatching();
      loop.stop();
    };
  }, [loop, startsOnce]);

  return [loop.stop, loop.start] as const;
}

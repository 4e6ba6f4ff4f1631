import { useEffect, useState } from 'react';

import { watchForeground } from '@/device/foreground';

const INTERVAL = 50;

/** May end the loop from within. */
type Callback = (stop: () => void) => void;

function createLoop() {
  let callback: Callback = () => {};
  let frame: number | undefined;
  let rest: ReturnType<typeof setTimeout> | undefined;
  let lastFired = 0;
  let isStarted = false;
  let isAway = false;

  function step(time: number) {
    const elapsed = time - lastFired;
    if (elapsed <= INTERVAL) return askForFrame();
    // The remainder stays out, which keeps the rhythm on a grid whatever the frame rate.
    const remainder = elapsed % INTERVAL;
    lastFired = time - remainder;
    // Each frame that is asked for wakes the whole screen, so none is while it can't be time yet.
    rest = setTimeout(askForFrame, INTERVAL - remainder);
    callback(stop);
  }

  function askForFrame() {
    frame = requestAnimationFrame(step);
  }

  function pause() {
    clearTimeout(rest);
    if (frame !== undefined) cancelAnimationFrame(frame);
    frame = undefined;
  }

  function update() {
    const isRunning = isStarted && !isAway;
    if (!isRunning) pause();
    else if (frame === undefined) askForFrame();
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

import type * as phone from './screen-arrival';

/** Nothing slides in a browser: the screen is there with the next frame. */
export const watchArrival: typeof phone.watchArrival = (_, listener) => {
  const frame = requestAnimationFrame(listener);
  return () => cancelAnimationFrame(frame);
};

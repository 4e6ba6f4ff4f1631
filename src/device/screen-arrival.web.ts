import type * as phone from './screen-arrival';

/** Nothing slides in a browser: the screen is there at once. */
export const watchArrival: typeof phone.watchArrival = (_, listener) => {
  listener();
  return () => undefined;
};

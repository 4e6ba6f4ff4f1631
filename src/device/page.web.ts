/*
 * Adds and removes one shared handler, since removal works only with the very function that was
 * added.
 */
import type * as phone from './page';

const hold = (event: Event) => event.preventDefault();

export const holdPage: typeof phone.holdPage = () => {
  window.addEventListener('beforeunload', hold);
  return () => {
    window.removeEventListener('beforeunload', hold);
    return undefined;
  };
};

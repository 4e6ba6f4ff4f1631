/*
 * Relies on the storage event, which a browser sends to other tabs than the writing one.
 */
import type * as phone from './other-tabs';

export const watchOtherTabs: typeof phone.watchOtherTabs = (key, onWrite) =>
  window.addEventListener('storage', (event) => {
    if (event.key === key) void onWrite();
  });

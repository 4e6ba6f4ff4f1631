import { useSyncExternalStore } from 'react';

import { formatRelativeTime } from '@/design/date/formats';

import { watchMinutes } from './use-this-minute';

/** How long ago, in Korean words. It draws anew when they change. */
export const useRelativeTime = (instant: Date | string) =>
  useSyncExternalStore(watchMinutes, () => formatRelativeTime(instant));

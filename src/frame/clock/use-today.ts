import { useSyncExternalStore } from 'react';

import { dayOnDevice, plusDays, startOnDevice } from '@/service-calendar/day-keys';

import { watchClock } from './watch-clock';

const getToday = () => dayOnDevice(Date.now());
const watchDays = watchClock(() => startOnDevice(plusDays(getToday(), 1)).getTime());

/** Today on the device's calendar as "yyyy-MM-dd". It draws anew at midnight. */
export const useToday = () => useSyncExternalStore(watchDays, getToday);

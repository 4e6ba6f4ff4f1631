import { useSyncExternalStore } from 'react';

import { watchClock } from './watch-clock';

const getThisHour = () => new Date().setMinutes(0, 0, 0);
const watchHours = watchClock(() => new Date().setMinutes(60, 0, 0));

/** The moment at which the current hour of the device's clock began. It draws anew with each hour. */
export const useThisHour = () => useSyncExternalStore(watchHours, getThisHour);

import { useEffect, useState } from 'react';

import { watchClock } from './watch-clock';

export const watchMinutes = watchClock(() => new Date().setSeconds(60, 0));

/** The time when the view first showed, then that of each whole minute of the device's clock. */
export function useThisMinute() {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => watchMinutes(() => setNow(Date.now())), []);
  return now;
}

import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { watchForeground } from '@/device/foreground';

import { useKoreaMidnightInterval } from './korea-midnight';

/**
 * Calls back whenever figures of the day may be old: over midnight in Korea, back on the screen, back in the app.
 * A new function counts as coming back to the screen.
 */
export function useDayRefresh(refresh: () => void) {
  useKoreaMidnightInterval(refresh);
  useFocusEffect(refresh);
  useEffect(() => watchForeground({ onReturn: refresh }), [refresh]);
}

const minuteOf = (date: Date) => Math.floor(date.getTime() / 60_000);

/** The time of the last refresh, for screens that work all their figures out for one moment. */
export function useTimeOfRefresh(): Date {
  const [now, setNow] = useState(() => new Date());
  const refresh = useCallback(() => {
    // The screen comes into focus just after it is drawn: nothing has changed then.
    setNow((shown) => (minuteOf(shown) === minuteOf(new Date()) ? shown : new Date()));
  }, []);
  useDayRefresh(refresh);
  return now;
}

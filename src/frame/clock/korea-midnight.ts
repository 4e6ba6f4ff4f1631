import { useEffect, useRef } from 'react';

import { addDays, startOfDay, TIMEZONE_KOREA } from '@/service-calendar/zone';

/** 00:00 of the day that Korea has at this instant. For the present; dates that somebody chose take `getKoreaMidnight`. */
export const getKoreaStartOfDay = (instant = new Date()) =>
  new Date(startOfDay(instant.getTime(), TIMEZONE_KOREA));

const untilKoreaMidnight = (now: Date) =>
  addDays(getKoreaStartOfDay(now).getTime(), 1, TIMEZONE_KOREA) - now.getTime();

/** Calls back at every midnight of Korea. */
export function useKoreaMidnightInterval(callback: () => void) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  }, [callback]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // One shot at a time: a phone's timers stand still while it sleeps, so a fixed interval would drift.
    const arm = () => {
      timer = setTimeout(() => {
        latest.current();
        arm();
      }, untilKoreaMidnight(new Date()));
    };
    arm();
    return () => clearTimeout(timer);
  }, []);
}

import { useEffect, useEffectEvent, useRef } from 'react';

import { dayInKorea } from '@/service-calendar/day-keys';
import { useTimeOfRefresh } from '@/frame/clock/day-refresh';

/**
 * Asks again for the day's scores when Korea has a new day: yesterday's would mix with the new cheers. After a failure
 * it asks whenever the screen is seen again.
 */
export function useReloadEachDay(reload: () => Promise<{ data?: unknown }>) {
  const now = useTimeOfRefresh();
  const loadedOn = useRef(dayInKorea(now));
  const update = useEffectEvent(async () => {
    const today = dayInKorea(now);
    if (loadedOn.current === today) return;
    const { data } = await reload();
    if (data) loadedOn.current = today;
  });
  useEffect(() => void update().catch(() => undefined), [now]);
}

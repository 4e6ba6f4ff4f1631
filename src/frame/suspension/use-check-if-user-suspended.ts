import { useEffect, useState } from 'react';

import { useCurrentUser } from '../session/current-user';

const LONGEST_TIMER_MS = 2 ** 31 - 1;

/** Whether the signed-in user may not take part in the community. Turns false by itself when the time is up. */
export function useCheckIfUserSuspended() {
  const suspensionEndDate = useCurrentUser()?.suspensionEndDate;
  const end = suspensionEndDate ? Date.parse(suspensionEndDate) : 0;
  const [now, setNow] = useState(Date.now);
  const isSuspended = now < end;

  useEffect(() => {
    if (!isSuspended) return;
    const left = Math.max(end - Date.now(), 0);
    const timer = setTimeout(() => setNow(Date.now()), Math.min(left, LONGEST_TIMER_MS));
    return () => clearTimeout(timer);
  }, [end, now, isSuspended]);

  return isSuspended;
}

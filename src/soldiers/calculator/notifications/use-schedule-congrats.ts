import { useEffect } from 'react';

import {
  cancelScheduledNotification,
  getScheduledNotifications,
  scheduleNotification,
} from '@/device/notifications';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';

import { planCongrats, type ScheduledCongratsSoldier } from './plan-congrats';

const NOTIFICATION_TYPE = 'CONGRATS';

let lastRun = 0;
let runs = Promise.resolve();

/**
 * Puts a new plan in place of the one that the phone holds.
 * Runs go one after the other, and only the newest schedules: two at once would leave duplicates.
 */
export function scheduleCongrats(soldiers: readonly ScheduledCongratsSoldier[]) {
  const run = ++lastRun;
  const replacePlan = async () => {
    if (run !== lastRun) return;
    const now = new Date();
    for (const { id, data } of await getScheduledNotifications()) {
      if (data['notificationType'] === NOTIFICATION_TYPE) await cancelScheduledNotification(id);
    }
    if (run !== lastRun) return;
    await Promise.allSettled(
      planCongrats(soldiers, now).map(({ trigger, title, body, type, soldierId }) => {
        const data = {
          pathname: '/soldiers',
          params: { soldierId },
          type,
          soldierId,
          notificationType: NOTIFICATION_TYPE,
        };
        return scheduleNotification({ title, body, data }, trigger);
      }),
    );
  };
  runs = runs.then(replacePlan).catch(() => undefined);
  return runs;
}

/** Keeps the phone's notifications about the soldiers in step with the list. */
export function useScheduleCongrats(soldiers: readonly ScheduledCongratsSoldier[]) {
  useEffect(() => void scheduleCongrats(soldiers), [soldiers]);

  // Signing out empties the phone's plan first, and a run may still have filled it again before this screen went.
  useEffect(
    () => () => {
      if (!useAuthTokenStore.getState().accessToken) void scheduleCongrats([]);
    },
    [],
  );
}

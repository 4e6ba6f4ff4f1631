import { router } from 'expo-router';
import { useEffect } from 'react';

import { appPathOf } from '@/device/app-path';
import {
  clearLastNotificationTap,
  getLastNotificationTap,
  type NotificationTap,
  watchNotificationTaps,
} from '@/device/notifications';
import { openLink } from '@/device/open-link';

import { LogEvent, logEvent } from '../analytics/log-event';
import { openTab } from '../routing/open-tab';

import { COMMUNITY_LINK, transformDeepLink } from './transform-deep-link';

const handledIds = new Set<string>();
let hasRoutedOpeningTap = false;

/** Whether a tap on a notification opened the app, and so decides what is shown first. */
export const isOpenedByNotification = () => hasRoutedOpeningTap || getLastNotificationTap() !== null;

function linksOf({ data, pushPayload }: NotificationTap) {
  const link = typeof data['link'] === 'string' ? data['link'] : pushPayload?.['link'];
  return typeof link === 'string' ? transformDeepLink(link) : null;
}

/** What can stand in an address. An empty part of a path would make another site's name of the next one. */
const readParams = (params: unknown) =>
  Object.fromEntries(
    Object.entries(params ?? {}).filter(
      (entry): entry is [string, string | number] =>
        typeof entry[1] === 'number' || (typeof entry[1] === 'string' && entry[1] !== ''),
    ),
  );

async function route(tap: NotificationTap) {
  if (handledIds.has(tap.id)) return;
  handledIds.add(tap.id);

  const links = linksOf(tap);
  if (links) {
    for (const link of links) {
      if (link === COMMUNITY_LINK) openTab('/community');
      else await openLink(link).catch(() => undefined);
    }
    return;
  }
  const { pathname: address, params, type } = tap.data;
  const pathname = typeof address === 'string' ? appPathOf(address) : undefined;
  if (pathname === undefined) return;
  router.push({ pathname, params: readParams(params) });
  void logEvent(LogEvent.cl.congratPushNoti, { type: typeof type === 'string' ? type : null });
}

/** Opens what a tapped notification points to: the one that opened the app, then every further one. */
export function useNotificationObserver() {
  useEffect(() => {
    const openingTap = getLastNotificationTap();
    if (openingTap) {
      // The phone also keeps a tap that was routed in a former session of this run.
      hasRoutedOpeningTap = !handledIds.has(openingTap.id);
      void route(openingTap);
      clearLastNotificationTap();
    }
    const stop = watchNotificationTaps((tap) => void route(tap));
    return () => {
      hasRoutedOpeningTap = false;
      stop();
    };
  }, []);
}

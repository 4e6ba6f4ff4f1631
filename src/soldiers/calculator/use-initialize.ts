import { router, useIsFocused, usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { appPathOf } from '@/device/app-path';
import { forgetLinkingAddress, useLinkingAddress } from '@/device/linking-address';
import { useShowPrimaryMainPopup } from '@/frame/ads/use-show-primary-main-popup';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { transformDeepLink } from '@/frame/push/transform-deep-link';
import { isOpenedByNotification } from '@/frame/push/use-notification-observer';
import { useCurrentUser } from '@/frame/session/current-user';
import { getRepresentativeSoldierQuery } from '@/frame/session/representative-soldier';
import { createSoldierInstance } from '@/soldiers/records/soldier-instance';
import { UserType } from '@/soldiers/records/user-type';

import {
  isCongratsDismissed,
  useCongratsDismissedDates,
  useHasCongratsDismissedDatesStoreHydrated,
} from './congrats/dismissed-dates-store';
import { getServiceMilestoneMessage } from './congrats/service-milestone';

/** What the home screen may begin with. After a reload it can lie above already. */
const isBeginning = (pathname: string) => /^\/soldiers\/(create|\d+\/congrats)$/.test(pathname);

/**
 * Decides once what the home screen begins with: what a notification or link leads to, else the first soldier's
 * form, the day's congratulations or an ad.
 */
export function useInitialize() {
  const address = useLinkingAddress();
  const pathname = usePathname();
  const isFocused = useIsFocused();
  const userType = useCurrentUser()?.userType;
  const { data, loading } = useCustomQuery(getRepresentativeSoldierQuery);
  const soldier = data?.user?.representativeSoldier;
  const dismissedDates = useCongratsDismissedDates();
  const hasHydrated = useHasCongratsDismissedDatesStoreHydrated();
  const showMainPopup = useShowPrimaryMainPopup();
  const isDone = useRef(false);

  /** True once there is nothing more to decide. */
  const decide = useEffectEvent(() => {
    if (isOpenedByNotification()) return true;

    const links = address === null ? null : transformDeepLink(address);
    if (links) {
      for (const path of links.map(appPathOf)) {
        // The router has followed it already, unless there was nobody signed in.
        if (path !== undefined && path.split('?')[0] !== pathname) router.push(path);
      }
      return true;
    }
    if (isBeginning(pathname)) return true;

    // Under another screen, such as the choice of user type, it isn't shown yet.
    if (loading || !isFocused) return false;
    if (!soldier) {
      if (userType != null && UserType.isMilitary(userType)) router.push('/soldiers/create');
      else showMainPopup();
      return true;
    }

    if (!hasHydrated) return false;
    if (
      isCongratsDismissed(dismissedDates, soldier.id) ||
      !getServiceMilestoneMessage(createSoldierInstance(soldier), soldier.name)
    ) {
      showMainPopup();
    } else {
      router.push({ pathname: '/soldiers/[id]/congrats', params: { id: soldier.id } });
    }
    return true;
  });

  useEffect(() => {
    // The next turn: the screens around this one have to be there before one is pushed.
    const timer = setTimeout(() => {
      isDone.current ||= decide();
      // What was opened once must not open again when somebody signs in anew.
      if (isDone.current && address !== null) forgetLinkingAddress();
    });
    return () => clearTimeout(timer);
  }, [address, isFocused, userType, soldier, loading, hasHydrated, dismissedDates]);
}

import { useEffect, useRef } from 'react';

import { createPrimaryPopupAd, type PrimaryPopupAd } from '@/device/primary-ads';
import { isInKorea } from '@/device/region';

import { useHasVisitedSelectUserTypeScreen } from '../user-type/has-visited-store';

import { PrimaryUnitIds } from './unit-ids';

/** Answers what brings up the popup ad, in Korea and not for those who are just settling in. */
export function useShowPrimaryMainPopup() {
  const popup = useRef<PrimaryPopupAd>(null);
  const isNewcomer = useHasVisitedSelectUserTypeScreen();

  useEffect(() => {
    const ad = createPrimaryPopupAd(PrimaryUnitIds.popup.main, { onReceived: () => ad.show() });
    popup.current = ad;
    return () => {
      popup.current = null;
      ad.destroy();
    };
  }, []);

  return () => {
    if (isInKorea && !isNewcomer) popup.current?.load();
  };
}

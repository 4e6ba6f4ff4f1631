import { useEffect } from 'react';

import { createAppOpenAd } from '@/device/admob';
import { isInKorea } from '@/device/region';

import { AdmobUnitIds } from './unit-ids';

/** Shows an ad once for each time that the home screen opens, outside Korea. */
export function useGoogleAppOpeningAd() {
  useEffect(() => {
    const ad = createAppOpenAd(AdmobUnitIds.appOpen.opening);
    const stop = ad.watch((event) => {
      if (event !== 'loaded' || isInKorea) return;
      stop();
      ad.show().catch(() => undefined);
    });
    ad.load();
    return stop;
  }, []);
}

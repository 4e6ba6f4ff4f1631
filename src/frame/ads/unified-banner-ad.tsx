/*
 * Reserves a box of fixed height and shows one network's banner in it at a time, so that the
 * layout around it stays still when the networks change.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AdmobBanner } from '@/device/admob';

import { PrimaryBannerAd } from './primary-banner-ad';

/**
 * The primary banner is 52 high by default and is centred, which leaves 6 above and below it.
 */
export const UNIFIED_BANNER_AD_HEIGHT = 64;

interface UnifiedBannerAdProps {
  primaryUnitId: string;
  admobUnitId: string;
}

/** The banner of most screens: AdMob fills it once the primary network has no ad. */
export function UnifiedBannerAd({ primaryUnitId, admobUnitId }: UnifiedBannerAdProps) {
  // Is never set back to false, so after one failure AdMob keeps the place until the component
  // unmounts.
  const [hasFallenBack, setHasFallenBack] = useState(false);
  return (
    <View
      className="items-center justify-center overflow-hidden rounded-xl bg-semantic-background-neutral"
      style={{ height: UNIFIED_BANNER_AD_HEIGHT }}
    >
      {hasFallenBack ? (
        <AdmobBanner unitId={admobUnitId} />
      ) : (
        <PrimaryBannerAd unitId={primaryUnitId} onAdFailedToReceive={() => setHasFallenBack(true)} />
      )}
    </View>
  );
}

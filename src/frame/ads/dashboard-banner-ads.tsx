/*
 * Places the banners of the dashboard's home. Two of them mount their ad view unseen, because it
 * has to exist to load anything; its callbacks then move `useAdArrival` from waiting to received,
 * which shows the banner, or to failed, which removes it. The remaining one keeps its margins in
 * any case and leaves the choice of network to `UnifiedBannerAd`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useWindowSize } from '@/design/window-size';

import { useCurrentUser } from '../session/current-user';
import { UserType } from '../user-type/user-type';

import { BasePrimaryBannerAd } from './primary-banner-ad';
import { UnifiedBannerAd } from './unified-banner-ad';
import { AdmobUnitIds, PrimaryUnitIds } from './unit-ids';

/** Shows nothing of itself until its ad is there, and goes away for good where there is none. */
function useAdArrival() {
  // A failure after an earlier success removes the banner too. Since the ad view goes with it,
  // only mounting the component anew starts over.
  const [state, setState] = useState<'waiting' | 'received' | 'failed'>('waiting');
  return {
    isReceived: state === 'received',
    hasFailed: state === 'failed',
    handlers: {
      onAdReceived: () => setState('received'),
      onAdFailedToReceive: () => setState('failed'),
    },
  };
}

export const DashboardHomeBannerAd = () => (
  <View className="mb-3 px-4 py-3">
    <UnifiedBannerAd
      primaryUnitId={PrimaryUnitIds.banner.dashboardHome}
      admobUnitId={AdmobUnitIds.banner.dashboardHome}
    />
  </View>
);

export function DashboardHomeCpaBannerAd() {
  const width = useWindowSize().width - 32;
  // Keeps the ratio of 375 to 80: a window 407 wide gives a width of 375, a height of 80 and, once
  // received, an outer box of 136.
  const height = (width * 80) / 375;
  const isFan = useCurrentUser()?.userType === UserType.팬;
  const { isReceived, hasFailed, handlers } = useAdArrival();
  // Stands below the hooks, which must run in every render. A user not known yet isn't taken for a
  // fan, so the ad view may mount before the user is there.
  if (isFan || hasFailed) return null;
  return (
    <View
      className="items-center justify-center overflow-hidden"
      style={isReceived ? { height: height + 56 } : { height: 0, opacity: 0 }}
    >
      <View className="overflow-hidden rounded-xl">
        <BasePrimaryBannerAd
          unitId={PrimaryUnitIds.banner.dashboardHomeCPA}
          style={{ width, height }}
          {...handlers}
        />
      </View>
    </View>
  );
}

export function DashboardHomeFabBannerAd() {
  // Waiting makes this one transparent but leaves its size, so `pointerEvents` has to let touches
  // through to what lies beneath.
  const { isReceived, hasFailed, handlers } = useAdArrival();
  if (hasFailed) return null;
  return (
    <View
      className="absolute bottom-4 right-4 size-12 items-center justify-center rounded-xl border border-semantic-line-normal bg-semantic-background-normal shadow-sm"
      style={{ opacity: isReceived ? 1 : 0 }}
      pointerEvents={isReceived ? 'auto' : 'none'}
    >
      <View className="overflow-hidden rounded-lg">
        <BasePrimaryBannerAd
          unitId={PrimaryUnitIds.banner.dashboardHomeFAB}
          style={{ width: 40, height: 40 }}
          {...handlers}
        />
      </View>
    </View>
  );
}

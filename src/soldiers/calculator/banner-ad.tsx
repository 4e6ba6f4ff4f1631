import { View } from 'react-native';

import { UnifiedBannerAd } from '@/frame/ads/unified-banner-ad';
import { AdmobUnitIds, PrimaryUnitIds } from '@/frame/ads/unit-ids';

export function BannerAd() {
  return (
    <View className="mx-2.5">
      <UnifiedBannerAd
        primaryUnitId={PrimaryUnitIds.banner.soldierHome}
        admobUnitId={AdmobUnitIds.banner.soldierHome}
      />
    </View>
  );
}

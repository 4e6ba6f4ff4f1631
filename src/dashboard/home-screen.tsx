import { View } from 'react-native';

import { MainAppBar, MainAppBarDivider } from '@/design/app-bar/main-app-bar';
import { Wordmark } from '@/design/art/wordmark';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { AndroidExitAdModal } from '@/frame/ads/android-exit-ad-modal';
import { DashboardHomeFabBannerAd } from '@/frame/ads/dashboard-banner-ads';
import { useGoogleAppOpeningAd } from '@/frame/ads/use-google-app-opening-ad';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { useInitialize } from '@/soldiers/calculator/use-initialize';

import { SoldierListFetcher } from './soldier-list';

export function HomeScreen() {
  useGoogleAppOpeningAd();
  usePageView(LogEvent.pv.home);
  useInitialize();

  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <MainAppBar>
        <Wordmark width={120} height={26} label="브람벨트" />
        <MainAppBarDivider />
      </MainAppBar>
      <View className="flex-1">
        <SoldierListFetcher />
        <DashboardHomeFabBannerAd />
      </View>
      <AndroidExitAdModal />
    </SafeAreaViewFixed>
  );
}

/*
 * Puts the home screen together from the header, the dashboard list, a banner ad and the exit ad.
 * The hooks run for their effects alone, as nothing they return is used here.
 */
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { AndroidExitAdModal } from '@/frame/ads/android-exit-ad-modal';
import { DashboardHomeFabBannerAd } from '@/frame/ads/dashboard-banner-ads';
import { useGoogleAppOpeningAd } from '@/frame/ads/use-google-app-opening-ad';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { useInitialize } from '@/soldiers/calculator/use-initialize';

import { DashboardList } from './dashboard-list';
import { Header } from './header';
import { useShowToastNotice } from './notice/use-show-toast-notice';

export function HomeScreen() {
  useGoogleAppOpeningAd();
  usePageView(LogEvent.pv.home);
  useShowToastNotice();
  useInitialize();

  // The list and the banner ad share the box that fills the height below the header. The bottom
  // edge isn't among the edges, so no inset is asked for there.
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <Header />
      <View className="flex-1">
        <DashboardList />
        <DashboardHomeFabBannerAd />
      </View>
      <AndroidExitAdModal />
    </SafeAreaViewFixed>
  );
}

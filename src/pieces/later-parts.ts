/* eslint-disable @typescript-eslint/no-require-imports */

/** Parts of the first screens that aren't seen at once, for `later`. Each runs when it is first drawn. */
export const laterParts = {
  PrimaryNativeInterAd: () =>
    (require('@/frame/ads/primary-native-inter-ad') as typeof import('@/frame/ads/primary-native-inter-ad'))
      .PrimaryNativeInterAd,
  VacationDashboardDataFetcher: () =>
    (require('@/leave/week-card/vacation-dashboard') as typeof import('@/leave/week-card/vacation-dashboard'))
      .VacationDashboardDataFetcher,
};

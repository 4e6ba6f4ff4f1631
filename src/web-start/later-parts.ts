/* eslint-disable @typescript-eslint/no-require-imports */

/** Parts of the first screens that aren't seen at once, for `later`. Each runs when it is first drawn. */
export const laterParts = {
  PrimaryNativeInterAd: () =>
    (require('@/frame/ads/primary-native-inter-ad') as typeof import('@/frame/ads/primary-native-inter-ad'))
      .PrimaryNativeInterAd,
  LowerDashboardCard: () =>
    (require('@/dashboard/lower-cards') as typeof import('@/dashboard/lower-cards')).LowerCard,
  SoldierBottomSheets: () =>
    (
      require('@/dashboard/soldier-card/sheets/soldier-bottom-sheets') as typeof import('@/dashboard/soldier-card/sheets/soldier-bottom-sheets')
    ).SoldierBottomSheets,
};

/* eslint-disable @typescript-eslint/no-require-imports */

/** What the first screens don't show at once. Each runs when it is first wanted. */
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
  /** The upload of what the previous generation of the app left: few people ever need it. */
  uploadFormerRecords: () =>
    (require('@/migration/upload-former-records') as typeof import('@/migration/upload-former-records'))
      .uploadFormerRecords,
};

type Parts = typeof laterParts;

// Screens that pick a part know its type by this, without an import of ours.
declare module '@/frame/start/later' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface LaterParts extends Parts {}
}

import { z } from 'zod';

import { isDev } from '../env';

const unit = (testId: string) => z.string().default(testId);
const group = <Units extends Record<string, z.ZodType>>(units: Units) =>
  z.object(units).prefault({} as never);

const ADMOB_TEST_BANNER = 'ca-app-pub-3940256099942544/6300978111';
const ADMOB_TEST_REWARD = 'ca-app-pub-3940256099942544/5224354917';
const ADMOB_TEST_APP_OPEN = 'ca-app-pub-3940256099942544/9257395921';

const primaryUnitIds = z.object({
  popup: group({ main: unit('test-popup-main') }),
  banner: group({
    dashboardHome: unit('test-320x50-dashboard-home'),
    dashboardHomeCPA: unit('test-375x80-dashboard-home-cpa'),
    dashboardHomeFAB: unit('test-320x100-dashboard-home-fab'),
    soldierHome: unit('test-320x50-soldier-home'),
    soldierEdit: unit('test-320x50-soldier-edit'),
    setting: unit('test-320x50-setting'),
    communityPostDetail: unit('test-320x50-community-post-detail'),
  }),
  // One id for each: prepared ads are kept by it.
  native: group({
    soldierEditEnd: unit('test-native-soldier-edit-end'),
    promotionCongratsEnd: unit('test-native-promotion-congrats-end'),
    dDayCongratsEnd: unit('test-native-d-day-congrats-end'),
    dischargeCongratsEnd: unit('test-native-discharge-congrats-end'),
    profileEditEnd: unit('test-native-profile-edit-end'),
    androidBack: unit('test-native-android-back'),
  }),
});

const admobUnitIds = z.object({
  banner: group({
    dashboardHome: unit(ADMOB_TEST_BANNER),
    soldierHome: unit(ADMOB_TEST_BANNER),
    soldierEdit: unit(ADMOB_TEST_BANNER),
    setting: unit(ADMOB_TEST_BANNER),
    communityPostDetail: unit(ADMOB_TEST_BANNER),
  }),
  reward: group({
    soldierAdd: unit(ADMOB_TEST_REWARD),
    celebrityProfileDownload: unit(ADMOB_TEST_REWARD),
    freeThemePurchase: unit(ADMOB_TEST_REWARD),
  }),
  appOpen: group({ opening: unit(ADMOB_TEST_APP_OPEN) }),
});

/** The ids that the networks issued are JSON in the shape above; a development build never asks for real ads. */
const settingOf = (json: string | undefined): unknown => (isDev || !json ? {} : JSON.parse(json));

export const PrimaryUnitIds = primaryUnitIds.parse(settingOf(process.env.EXPO_PUBLIC_PRIMARY_UNIT_IDS));
export const AdmobUnitIds = admobUnitIds.parse(settingOf(process.env.EXPO_PUBLIC_ADMOB_UNIT_IDS));

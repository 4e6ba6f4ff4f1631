import { isDev } from '../env';

const ADMOB_TEST_BANNER = 'ca-app-pub-3940256099942544/6300978111';
const ADMOB_TEST_REWARD = 'ca-app-pub-3940256099942544/5224354917';
const ADMOB_TEST_APP_OPEN = 'ca-app-pub-3940256099942544/9257395921';

type Groups = Record<string, Record<string, string>>;

/**
 * The ids that a network issued are JSON in the shape of the test ids, which stand in for those that it lacks. A
 * development build never asks for real ads. By hand, since every start does it.
 */
function unitIds<Ids extends Groups>(json: string | undefined, testIds: Ids): Ids {
  const issued = (isDev || !json ? {} : JSON.parse(json)) as Partial<Groups>;
  const groups = Object.entries(testIds).map(([group, ids]) => [
    group,
    Object.fromEntries(
      Object.entries(ids).map(([name, testId]) => {
        const id = issued[group]?.[name];
        if (id !== undefined && typeof id !== 'string') throw new Error(`${group}.${name} is no ad unit`);
        return [name, id ?? testId];
      }),
    ),
  ]);
  return Object.fromEntries(groups) as Ids;
}

export const PrimaryUnitIds = unitIds(process.env.EXPO_PUBLIC_PRIMARY_UNIT_IDS, {
  popup: { main: 'test-popup-main' },
  banner: {
    dashboardHome: 'test-320x50-dashboard-home',
    dashboardHomeCPA: 'test-375x80-dashboard-home-cpa',
    dashboardHomeFAB: 'test-320x100-dashboard-home-fab',
    soldierHome: 'test-320x50-soldier-home',
    soldierEdit: 'test-320x50-soldier-edit',
    setting: 'test-320x50-setting',
    communityPostDetail: 'test-320x50-community-post-detail',
  },
  // One id for each: prepared ads are kept by it.
  native: {
    soldierEditEnd: 'test-native-soldier-edit-end',
    promotionCongratsEnd: 'test-native-promotion-congrats-end',
    dDayCongratsEnd: 'test-native-d-day-congrats-end',
    dischargeCongratsEnd: 'test-native-discharge-congrats-end',
    profileEditEnd: 'test-native-profile-edit-end',
    androidBack: 'test-native-android-back',
  },
});

export const AdmobUnitIds = unitIds(process.env.EXPO_PUBLIC_ADMOB_UNIT_IDS, {
  banner: {
    dashboardHome: ADMOB_TEST_BANNER,
    soldierHome: ADMOB_TEST_BANNER,
    soldierEdit: ADMOB_TEST_BANNER,
    setting: ADMOB_TEST_BANNER,
    communityPostDetail: ADMOB_TEST_BANNER,
  },
  reward: {
    soldierAdd: ADMOB_TEST_REWARD,
    celebrityProfileDownload: ADMOB_TEST_REWARD,
    freeThemePurchase: ADMOB_TEST_REWARD,
  },
  appOpen: { opening: ADMOB_TEST_APP_OPEN },
});

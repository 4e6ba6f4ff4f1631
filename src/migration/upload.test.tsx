/*
 * Tests the upload from the drawn signed-in area down to the storage, with the back-end's answers
 * given by each test. The former keys are stored first, then open checks the storage and draws the
 * screen, whose hook starts the upload. The tests then look at what was sent, which keys are left,
 * and whether shouldMigrate has become false. The stores and AsyncStorage are shared by the tests
 * and are therefore reset before each one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { createInstance } from 'i18next';
import { I18nextProvider, initReactI18next } from 'react-i18next';

import { reportMessage } from '@/device/crash-reports';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { checkShouldMigrate, useMigrationStateStore } from '@/frame/migration/migration-state-store';
import { useMigrateToV4 } from '@/frame/migration/use-migrate-to-v4';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';
import { useCurrentUser } from '@/frame/session/current-user';
import { type Answers, draw, never } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';
import { useTemporaryProfileImageStore } from '@/soldiers/records/temporary-profile-image';

import { decompressData } from './compress-data';

jest.mock('@/device/crash-reports', () => ({ reportMessage: jest.fn() }));
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { warning: jest.fn() } }));
// A fixed height makes the offset of the notice predictable.
jest.mock('@/frame/ads/unified-banner-ad', () => ({ UNIFIED_BANNER_AD_HEIGHT: 64 }));

/**
 * The date lies before the start of service in 2023, so the order is broken and the promotions are
 * reset.
 */
const promotions = { customedClsPromotionDates: [null, '2020-01-01', null] };
/**
 * Without a photo the field is undefined, and JSON.stringify leaves it out of the stored record.
 */
const soldier = (name: string, options: object = {}, profileImageUrl?: string) => ({
  name,
  profileImageUrl,
  soldier: {
    soldierKind: 'GeneralSoldier',
    soldierType: 'Army',
    soldierOptions: { startDate: '2023-05-10T00:00:00', ...options },
  },
});
/**
 * The three differ on purpose: reset promotions with a photo, reset promotions without one, and
 * neither.
 */
const soldiers = [soldier('민준', promotions, 'file:///a.jpg'), soldier('서연', promotions), soldier('도윤')];

function Main() {
  useMigrateToV4();
  return null;
}

/** The signed-in area opens once the user's record is there. */
const SignedIn = () => useCurrentUser() && <Main />;

/**
 * Other keys in the same storage don't count as former records.
 */
const formerKeys = async () => (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith('key:'));

/**
 * The stored keys have to be in place before this is called, because it looks for them before
 * drawing.
 */
async function open(migrate: Answers['migrate'], language = 'ko', user = testUser(1)) {
  const i18n = createInstance();
  const sentence = '진급일이 진급일 순서 오류로 인해 기존 진급일로 변경됐어요.';
  // The translation key is a whole sentence that ends in a full stop, which i18next would take for
  // a separator between nested keys. Only English needs a resource, as the Korean notice doesn't
  // go through t.
  await i18n.use(initReactI18next).init({
    lng: language,
    keySeparator: false,
    nsSeparator: false,
    resources: { en: { translation: { [sentence]: 'Promotions were reset.' } } },
  });
  await checkShouldMigrate();
  return draw(
    <I18nextProvider i18n={i18n}>
      <SignedIn />
    </I18nextProvider>,
    { user, ...(migrate !== undefined && { migrate }) },
  );
}
/**
 * Says only that the screens may open; it holds after a failed upload as well as after a good one.
 */
const isReady = () => waitFor(() => expect(useMigrationStateStore.getState().shouldMigrate).toBe(false));

// The user id matches the cache entry User:7 that a later test changes.
beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  useTemporaryProfileImageStore.setState({ temporaryProfileImage: new Map() });
  useAuthTokenStore.setState({ accessToken: 'a', refreshToken: 'b', currentUserId: '7' });
});

// A key with an empty list is still sent and then removed, while the former session alone starts
// no upload and stays.
test.each([
  ['nothing', null, false],
  ['only the former session', 'key:login_info', false],
  ['an empty list', 'key:vacations', true],
])('a device that holds %s', async (_, key, isSent) => {
  if (key) await AsyncStorage.setItem(key, '[]');
  const { sent } = await open([]);
  await isReady();
  const empty = {
    soldiers: [],
    allergyCodes: [],
    deliciousMenuKeywords: [],
    vacations: [],
    vacationSchedules: [],
  };
  expect(sent('Migrate')).toEqual(isSent ? [{ data: empty }] : []);
  expect(await formerKeys()).toEqual(key && !isSent ? [key] : []);
});

test.each([
  ['ko', '민준, 서연의 진급일이 진급일 순서 오류로 인해 기존 진급일로 변경됐어요.'],
  ['en', 'Promotions were reset. (민준, 서연)'],
])(
  'soldiers keep their photos, and a notice in "%s" names those with reset promotions',
  async (language, title) => {
    await AsyncStorage.setItem('key:user_v3', JSON.stringify(soldiers));
    // More than was sent must do no harm.
    const { sent } = await open([{ id: 41 }, { id: 42 }, { id: 43 }, { id: 44 }], language);
    await isReady();
    const [{ data } = {}] = sent('Migrate') as { data: { soldiers: { name: string }[] } }[];
    // The upload carries no photo address, not even for the soldier who has one on the device.
    expect(data?.soldiers).toMatchObject(soldiers.map(({ name }) => ({ name, profileImageUrl: null })));
    // Of the four ids only 41 belongs to a soldier with a photo; 42 and 43 have none, and 44 has
    // no soldier.
    expect([...useTemporaryProfileImageStore.getState().temporaryProfileImage]).toEqual([
      ['41', 'file:///a.jpg'],
    ]);
    // The offset of 114 is the mocked banner's 64 plus 50 for the inset and the header.
    expect(AlertDialog.warning).toHaveBeenCalledWith({
      title,
      position: 'top',
      topOffset: 114,
      visibilityTime: 10_000,
    });
  },
);

// Only one key is stored, so the other four entries of the report have to be null. The emoji shows
// that the compression keeps characters beyond the basic plane.
test('a failed upload is reported, keeps everything, and lets the screens open', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await AsyncStorage.setItem('key:selectedFoodKeywords', '["김치 🥬"]');
  await open(new Error('offline'));
  await isReady();
  expect(await AsyncStorage.getItem('key:selectedFoodKeywords')).toBe('["김치 🥬"]');
  const [text, extra] = jest.mocked(reportMessage).mock.lastCall ?? [];
  expect(text).toBe('failed to migrate');
  expect(extra).toMatchObject({ soldier: null, allergyCode: null, vacationSchedule: null, vacation: null });
  expect(extra).toHaveProperty('email', testUser(1).email);
  expect(decompressData(extra?.['deliciousMenuKeyword'] as string)).toBe('["김치 🥬"]');
  expect(AlertDialog.warning).not.toHaveBeenCalled();
});

test('a new user chooses a user type before anything is uploaded', async () => {
  await AsyncStorage.setItem('key:vacations', '[]');
  const { sent, client } = await open([], 'ko', testUser(null));
  // Lets pending effects and promises run, so that an upload started too early would be seen.
  await act(async () => undefined);
  expect(sent('Migrate')).toEqual([]);
  act(() => {
    // Writes the chosen type straight into the Apollo cache, which is enough to set the upload
    // going.
    client.cache.modify({ id: 'User:7', fields: { userType: () => 1 } });
  });
  await isReady();
  expect(sent('Migrate')).toHaveLength(1);
});

test('the screens wait for what the upload has changed, but not without end', async () => {
  await AsyncStorage.setItem('key:vacations', '[]');
  // The first answer opens the signed-in area; the second request for the user never gets one.
  const answer = jest.fn().mockResolvedValueOnce(testUser(1)).mockReturnValue(never());
  jest.useFakeTimers();
  try {
    await checkShouldMigrate();
    await draw(<SignedIn />, { user: answer, migrate: [] });
    // After 9 seconds the user has been asked for again and the screens still wait; one second
    // more, 10 in all, ends the waiting.
    await act(() => jest.advanceTimersByTimeAsync(9000));
    expect(answer).toHaveBeenCalledTimes(2);
    expect(useMigrationStateStore.getState().shouldMigrate).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(useMigrationStateStore.getState().shouldMigrate).toBe(false);
  } finally {
    // Stands in finally so that a failed expectation doesn't leave the fake clock to the tests
    // after it.
    jest.useRealTimers();
  }
});

// One rejected read is enough: nothing is sent, the key stays for another attempt, and the screens
// open all the same.
test('a storage that cannot be read does not lock anybody out', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await AsyncStorage.setItem('key:vacations', '[]');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('broken'));
  const { sent } = await open([]);
  await isReady();
  expect(sent('Migrate')).toEqual([]);
  expect(await formerKeys()).toEqual(['key:vacations']);
});

test('signing out and in again during the upload starts no second one', async () => {
  await AsyncStorage.setItem('key:vacations', '[]');
  // Filled in once the mutation is asked for, so the test decides when the first upload ends.
  let finish: (created: []) => void = () => undefined;
  const first = await open(() => new Promise<[]>((resolve) => (finish = resolve)));
  await waitFor(() => expect(first.sent('Migrate')).toHaveLength(1));
  // Signing out is played by removing the screen and emptying the store while the request is still
  // open.
  screen.unmount();
  await act(() => first.client.clearStore());

  const second = await open([]);
  // The first upload hasn't finished, so the second session has to wait for it.
  expect(useMigrationStateStore.getState().shouldMigrate).toBe(true);
  // The answer to the first client opens the screens of the second, which has sent nothing itself,
  // and the keys are removed.
  finish([]);
  await isReady();
  expect(second.sent('Migrate')).toEqual([]);
  expect(await formerKeys()).toEqual([]);
});

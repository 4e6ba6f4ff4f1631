/*
 * Draws the edit screen for soldier 7 with prepared answers and presses its save button. One test
 * holds back the device's stored photos to see that the form waits for them; the others check what
 * is remembered of an edit, depending on the screen below and on the outcome. The photo store and
 * the edited soldier's id are module state, so they outlive a single drawing.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { type Answers, draw } from '@/frame/testing/draw';

import { useTemporaryProfileImageStore } from '../temporary-profile-image';

import { useEditedSoldierId } from './edited-soldier';
import { SoldierEditScreen } from './soldier-edit-screen';

/**
 * Jest hoists the mock above this line and lets its factory use an outer variable only because the
 * name begins with "mock". It is read when the state is asked for, so each test can still change
 * it.
 */
let mockScreenBelow = '(tabs)';
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  router: { canGoBack: () => true, back: jest.fn() },
  useLocalSearchParams: () => ({ id: '7' }),
  useNavigation: () => ({
    isFocused: () => true,
    // The edit screen is the last route, which makes the mocked one the second from the end, where
    // saving looks.
    getState: () => ({ routes: [{ name: mockScreenBelow }, { name: 'soldiers/[id]/edit' }] }),
  }),
}));
jest.mock('@/frame/ads/primary-native-ad-store', () => ({ useLoadNativeAd: () => ({ isAdLoaded: false }) }));
jest.mock('@/frame/ads/unified-banner-ad', () => ({ UnifiedBannerAd: () => null }));
jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: () => undefined }));

const PHOTO = 'file:///data/user/0/photo.jpg';
const soldier = {
  __typename: 'SoldierV2' as const,
  id: 7,
  name: '김민준',
  startDate: '2025-03-14T15:00:00.000Z',
  endDate: '2026-09-13T15:00:00.000Z',
  clsPromotionDates0: null,
  clsPromotionDates1: null,
  clsPromotionDates2: null,
  customedCls: null,
  soldierType: 'Army',
  soldierKind: 'GeneralSoldier',
  themeId: 'MAIN',
  profileImageUrl: null,
  userSoldier: { __typename: 'UserSoldier' as const, id: 3, isCongratsNotificationOn: false },
};

const save = () => act(async () => fireEvent.press(screen.getByRole('button', { name: '수정' })));

test("opened before the device's photos are read, the form still keeps the only copy of one", async () => {
  const kept = JSON.stringify({ state: { temporaryProfileImage: { 7: PHOTO } }, version: 0 });
  // Storage answers only once `answer` is called, so the screen is first drawn while the photos
  // are still unread.
  let answer = (_: string | null) => {};
  jest.mocked(AsyncStorage.getItem).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const reading = useTemporaryProfileImageStore.persist.rehydrate();

  const { sent } = await draw(<SoldierEditScreen />, { getSoldier: soldier, updateSoldierV2: soldier });
  expect(AsyncStorage.getItem).toHaveBeenLastCalledWith(ASYNC_STORAGE_KEYS.calculator.temporaryProfileImage);
  await act(async () => {
    answer(kept);
    await reading;
  });
  await save();

  // The file is no address to send, and nothing is stored, so null goes out while the device keeps
  // its copy.
  expect(sent('UpdateSoldierV2')).toEqual([
    { data: expect.objectContaining({ soldierId: 7, profileImageUrl: null }) },
  ]);
  expect(useTemporaryProfileImageStore.getState().temporaryProfileImage.get('7')).toBe(PHOTO);
});

// Each row gives the title, the screen below, the mutation's answer and the id expected
// afterwards. An Error as the answer makes the save fail, and the id set beforehand must be gone
// again.
test.each<[string, string, Answers['updateSoldierV2'], number | null]>([
  ['begun on the calculator', 'soldiers/index', soldier, 7],
  ['that failed', 'soldiers/index', new Error('offline'), null],
  ['begun elsewhere', 'soldiers/[id]/view-details', soldier, null],
])('the calculator knows of an edit %s: %s', async (_, screenBelow, updateSoldierV2, expected) => {
  mockScreenBelow = screenBelow;
  await draw(<SoldierEditScreen />, { getSoldier: soldier, updateSoldierV2 });
  await save();
  expect(renderHook(useEditedSoldierId).result.current).toBe(expected);
});

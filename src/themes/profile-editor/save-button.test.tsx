/*
 * Tests the save button inside the real form provider, while the router, the ad hook, analytics
 * and the upload are mocked. The helper that opens the editor draws the button beside a probe that
 * hands out the form, so a test can set values the way the editor's controls do and then press
 * save. The checks look at the request sent, the cached soldier, the store of temporary photos and
 * whether the screen was left. That store lives outside the drawn tree, so it is emptied before
 * each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { useEffect } from 'react';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { cache } from '@/frame/data/cache';
import { draw, refusal } from '@/frame/testing/draw';
import { uploadImage } from '@/frame/upload/upload-image';
import { useTemporaryProfileImageStore } from '@/soldiers/records/temporary-profile-image';

import { NO_PHOTO, ProfileEditFormProvider, type ProfileFormValues, useProfileForm } from './profile-form';
import { SaveButton } from './save-button';

jest.mock('expo-router', () => ({
  // The calls of back tell the tests whether the editor was left.
  useNavigation: () => ({ isFocused: () => true }),
  router: { canGoBack: () => true, back: jest.fn(), push: jest.fn() },
}));
// With no ad loaded, a successful save ends in the success dialog and never pushes the ad screen.
jest.mock('@/frame/ads/primary-native-ad-store', () => ({ useLoadNativeAd: () => ({ isAdLoaded: false }) }));
jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));
jest.mock('@/frame/upload/upload-image', () => ({ uploadImage: jest.fn() }));

const STORED = 'https://example.com/stored';
const LOCAL = 'file:///local.jpg';
const frame = {
  id: 4,
  imageUrl: 'https://example.com/frame',
  defaultImageUrl: 'https://example.com/worn',
  isPurchased: true,
  name: '테마 4',
  enName: 'Theme 4',
  price: 40,
};

type Form = ReturnType<typeof useProfileForm>;
function Probe({ onForm }: { onForm: (form: Form) => void }) {
  const form = useProfileForm();
  // Hands the form out after the commit, and again whenever the form object changes, so that later
  // changes go through the current one.
  useEffect(() => onForm(form), [form, onForm]);
  return null;
}

interface Soldier {
  profileImageUrl: string | null;
  profileProduct: typeof frame | null;
}

/**
 * An Error given as the answer becomes the result of the mutation. Otherwise the reply echoes the
 * data that was sent, laid over empty defaults.
 */
async function open(soldier: Soldier, answer: object | Error = {}) {
  // Filled by the probe's effect while the drawing is awaited, so it is set before the change
  // helper can be called.
  let form!: Form;
  const keep = (opened: Form) => void (form = opened);
  const result = await draw(
    <ProfileEditFormProvider data={{ id: 7, ...soldier } as never}>
      <SaveButton soldierId={7} />
      <Probe onForm={keep} />
    </ProfileEditFormProvider>,
    {
      updateSoldierProfileImageUrl: ({ data }: { data: object }) =>
        answer instanceof Error ? answer : { id: 7, profileImageUrl: null, profileProductId: null, ...data },
    },
  );
  return {
    ...result,
    change: (values: Partial<ProfileFormValues>) =>
      act(async () => {
        if (values.profileImage) form.setValue('profileImage', values.profileImage);
        // Null is a real value here, meaning no frame, so only undefined counts as not given. A
        // photo is never null, as even its absence is the NO_PHOTO object, and a plain truth check
        // does for it.
        if (values.profileTheme !== undefined) form.setValue('profileTheme', values.profileTheme);
      }),
  };
}

const button = () => screen.getByRole('button', { name: '저장' });
const save = () => act(async () => fireEvent.press(button()));
const temporary = () => useTemporaryProfileImageStore.getState();

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks forgets their calls but keeps their implementations. Setting this one anew
  // keeps a rejecting upload from one test out of the next.
  jest.mocked(uploadImage).mockImplementation(async (_, uri) => `https://images/${uri.length}`);
  temporary().actions.deleteTemporaryProfileImage('7');
});

/**
 * Mirrors the mocked upload, whose address ends in the length of what was uploaded: 26 for the
 * stored photo, 17 for the local one. The expected address thus shows which photo was sent.
 */
const uploaded = (uri: string) => `https://images/${uri.length}`;

// Each row holds a name, the soldier as loaded, a temporary photo on the device, the changes made,
// the data expected in the request, and whether the temporary photo is still there afterwards.
test.each<[string, Soldier, string | null, Partial<ProfileFormValues>, object, boolean]>([
  [
    'a frame without a photo',
    { profileImageUrl: null, profileProduct: null },
    null,
    { profileTheme: frame },
    { profileImageUrl: null, profileProductId: 4 },
    false,
  ],
  [
    'a frame around the stored photo, which is sent again',
    { profileImageUrl: STORED, profileProduct: null },
    null,
    { profileTheme: frame },
    { profileImageUrl: uploaded(STORED), profileProductId: 4 },
    false,
  ],
  [
    "the device's own photo, which stays",
    { profileImageUrl: STORED, profileProduct: frame },
    LOCAL,
    { profileTheme: null },
    { profileImageUrl: uploaded(LOCAL), profileProductId: null },
    true,
  ],
  [
    "no photo any more, and the device's own goes",
    { profileImageUrl: STORED, profileProduct: frame },
    LOCAL,
    { profileImage: NO_PHOTO },
    { profileImageUrl: null, profileProductId: 4 },
    false,
  ],
])('saves %s', async (_, soldier, local, values, expected, staysLocal) => {
  if (local) temporary().actions.setTemporaryProfileImage('7', local);
  const { sent, change } = await open(soldier);
  expect(button()).toBeDisabled();
  await change(values);
  // Both presses happen within one act, before the first save can finish. The single request and
  // the single step back below show that the second press was dropped.
  await act(async () => {
    fireEvent.press(button());
    fireEvent.press(button());
  });
  expect(sent('UpdateSoldierProfileImageUrl')).toEqual([{ data: { soldierId: 7, ...expected } }]);
  expect(router.back).toHaveBeenCalledTimes(1);
  expect(temporary().temporaryProfileImage.has('7')).toBe(staysLocal);
  // The mutation selects no profileProduct, so the link to the frame has to come from the cache
  // update that runs with it.
  const { profileProduct } = cache.extract()['SoldierV2:7'] ?? {};
  expect(profileProduct).toEqual(values.profileTheme === null ? null : { __ref: 'ProfileProduct:4' });
});

test('only what has changed and is owned can be saved', async () => {
  const { change } = await open({ profileImageUrl: null, profileProduct: null });
  // The form has changed here, so it is the missing ownership alone that keeps the button
  // disabled.
  await change({ profileTheme: { ...frame, isPurchased: false } });
  expect(button()).toBeDisabled();
  await change({ profileTheme: frame });
  expect(button()).toBeEnabled();
  await change({ profileTheme: null, profileImage: { id: 'a', uri: LOCAL } });
  expect(button()).toBeEnabled();
  // The soldier was opened without a photo or a frame, so this returns the form to its starting
  // values and leaves nothing to save.
  await change({ profileImage: NO_PHOTO });
  expect(button()).toBeDisabled();
});

// The last column counts the requests that get out: a failed upload stops the save before the
// mutation, so 0, while a refusal by the server comes after it was sent, so 1.
test.each([
  [
    'an upload that is refused',
    new Error('res is not ok'),
    {},
    '문제가 발생했습니다. 나중에 다시 시도해 주세요.',
    0,
  ],
  ['a refusal of the server', null, refusal('ANY'), '시스템에 잠깐 문제가 생겼어요.', 1],
])('%s leaves the editor open', async (_, uploadFailure, answer, text, requests) => {
  const error = jest.spyOn(AlertDialog, 'error').mockImplementation(() => undefined);
  if (uploadFailure) jest.mocked(uploadImage).mockRejectedValue(uploadFailure);
  const { sent, change } = await open({ profileImageUrl: null, profileProduct: null }, answer);
  // A photo is needed for both rows, as a save without one skips the upload and could not fail
  // there.
  await change({ profileImage: { id: 'a', uri: LOCAL } });
  await save();
  expect(error.mock.lastCall?.[0].title).toContain(text);
  expect(sent('UpdateSoldierProfileImageUrl')).toHaveLength(requests);
  expect(router.back).not.toHaveBeenCalled();
  expect(button()).toBeEnabled();
});

/*
 * Checks what happens when two photos are chosen for one soldier in quick succession and their
 * uploads end in either order, or one fails. The test settles each upload by hand and then looks
 * at the picture shown, the requests sent and the dialogs. The real stores and turn-taking run;
 * the picker, the upload, the ads and the dialogs are mocked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { pickSquarePhoto } from '@/device/photo-picker';
import { draw } from '@/frame/testing/draw';
import { uploadImage } from '@/frame/upload/upload-image';

import {
  ProfileImageUploadActionContextProvider,
  useProfileImageUploadActionContext,
} from './profile-image-upload-action-context';
import {
  SelectedProfileImageStoreProvider,
  useSelectedProfileImageActions,
  useSelectedProfileImageTempUri,
} from './selected-profile-image-store';

jest.mock('expo-router', () => ({ router: {} }));
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { success: jest.fn(), error: jest.fn() } }));
jest.mock('@/device/photo-picker', () => ({ pickSquarePhoto: jest.fn() }));
// With no ad loaded, success is told by the dialog, so the empty `router` above is enough.
jest.mock('@/frame/ads/primary-native-ad-store', () => ({ useLoadNativeAd: () => ({ isAdLoaded: false }) }));
jest.mock('@/frame/ads/unit-ids', () => ({ PrimaryUnitIds: { native: {} } }));
jest.mock('@/frame/analytics/log-event', () => ({ LogEvent: { cl: {} }, logEvent: jest.fn() }));
jest.mock('@/frame/upload/upload-image', () => ({ uploadImage: jest.fn() }));

/**
 * Shows the address of the temporary photo, or `stored` once there is none.
 */
function Photo() {
  const { setSoldierId } = useSelectedProfileImageActions();
  const { uploadProfileImage } = useProfileImageUploadActionContext();
  const change = () => {
    setSoldierId(1);
    void uploadProfileImage(1);
  };
  return (
    <Pressable role="button" onPress={change}>
      <Text>{useSelectedProfileImageTempUri(1) ?? 'stored'}</Text>
    </Pressable>
  );
}

// `arrivals` is the order in which the uploads end, `shown` the picture after each, and `saved`
// the addresses sent to the server. In the second row the later photo is saved first, so the
// earlier one is dropped on arrival. In the last row the later photo fails, so the earlier one is
// still saved.
test.each([
  { arrivals: ['first', 'second'], shown: ['second', 'stored'], saved: ['first', 'second'] },
  { arrivals: ['second', 'first'], shown: ['stored', 'stored'], saved: ['second'] },
  { arrivals: ['first', 'broken'], shown: ['broken', 'stored'], saved: ['first'] },
  { arrivals: ['broken', 'first'], shown: ['stored', 'stored'], saved: ['first'] },
])('of two photos, arriving as $arrivals, the one chosen last stays', async ({ arrivals, shown, saved }) => {
  // Clears the calls counted in the row before. The turns live in a module-wide map and go on
  // counting: the first row uses 1 and 2, the second 3 and 4.
  jest.clearAllMocks();
  // Keeps, for each address, the function that ends its upload, so the test decides the order.
  const arrive = new Map<string, () => void>();
  jest.mocked(uploadImage).mockImplementation(
    (_, uri) =>
      new Promise((resolve, reject) => {
        arrive.set(uri, () => (uri === 'broken' ? reject(new Error('lost')) : resolve(uri)));
      }),
  );
  const { sent } = await draw(
    <SelectedProfileImageStoreProvider>
      <ProfileImageUploadActionContextProvider>
        <Photo />
      </ProfileImageUploadActionContextProvider>
    </SelectedProfileImageStoreProvider>,
    { updateSoldierProfileImageUrl: { id: 1, profileImageUrl: null } },
  );
  // `first` is always chosen first, whatever the order of arrival, and each choice shows before
  // its upload has ended.
  for (const uri of ['first', arrivals.find((each) => each !== 'first') ?? '']) {
    jest.mocked(pickSquarePhoto).mockResolvedValueOnce(uri);
    await act(async () => fireEvent.press(screen.getByRole('button')));
    expect(screen.getByText(uri)).toBeTruthy();
  }
  for (const [index, uri] of arrivals.entries()) {
    await act(async () => arrive.get(uri)?.());
    expect(screen.getByText(shown[index] ?? '')).toBeTruthy();
  }
  expect(sent('UpdateSoldierProfileImageUrl')).toEqual(
    saved.map((profileImageUrl) => ({ data: { soldierId: 1, profileImageUrl } })),
  );
  // The broken photo is the one chosen last, so its failure is reported and the earlier photo's
  // success is not. Otherwise the later photo alone reports success.
  const isBroken = arrivals.includes('broken');
  expect(AlertDialog.success).toHaveBeenCalledTimes(isBroken ? 0 : 1);
  expect(AlertDialog.error).toHaveBeenCalledTimes(isBroken ? 1 : 0);
});

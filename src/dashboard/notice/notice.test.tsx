/*
 * Follows a notice from the mocked answer through the toast to the stored key, and then checks
 * which links a notice may open. The first test is one sequence: its later steps rely on the key
 * that the first showing has left in the store. Real timers are used, so a toast that must not
 * appear is given a short wait before the check.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { AlertDialogAndToast } from '@/design/toast/alert-dialog-and-toast';
import { openInAppBrowser } from '@/device/browser';
import { openLink } from '@/device/open-link';
import { resetAllStores } from '@/frame/storage/create';
import { draw } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';

import { openToastNoticeUrl } from './toast-notice';
import { useShowToastNotice } from './use-show-toast-notice';

jest.mock('expo-router', () => ({ useSegments: () => [] }));
jest.mock('@/device/admob', () => ({}));
jest.mock('@/device/primary-ads', () => ({}));
jest.mock('@/device/browser', () => ({ openInAppBrowser: jest.fn(async () => undefined) }));
jest.mock('@/device/open-link', () => ({ openLink: jest.fn(async () => undefined) }));

const KEY = 'toastNotice:viewedToastNoticeIds';
const notice = { id: 3, type: 'NOTICE', title: '점검 안내', content: null, url: 'https://notice.example/' };

/**
 * The hook only asks for the toast; the component beside it is what draws it.
 */
function Home() {
  useShowToastNotice();
  return <AlertDialogAndToast />;
}

const drawHome = (shown: object | null) =>
  draw(<Home />, {
    user: { ...testUser(1), communityGroup: { id: 2, name: '곰신' } },
    getLatestToastNotice: shown as typeof notice,
  });

test('a notice shows once; another type with the same id is another notice', async () => {
  const { sent } = await drawHome(notice);
  fireEvent.press(await screen.findByText('확인하기'));
  expect(openInAppBrowser).toHaveBeenCalledWith(notice.url, expect.anything());
  await waitFor(() => expect(screen.queryByText('점검 안내')).toBeNull());
  // The group comes from the user, and outside test mode only published notices are asked for.
  expect(sent('GetLatestToastNotice').at(-1)).toEqual({ communityGroupId: 2, isPublished: true });
  // The set is stored as an array, and neither hasHydrated nor the actions are stored with it.
  expect(JSON.parse((await AsyncStorage.getItem(KEY)) ?? '')).toEqual({
    state: { viewedToastNoticeIds: ['NOTICE_3'] },
    version: 0,
  });
  screen.unmount();

  await drawHome(notice);
  // An absence can't be awaited, so this gives a wrong toast time to appear.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText('점검 안내')).toBeNull();
  screen.unmount();

  // EVENT_3 is a new key although the id is still 3. Without a url the toast has no button.
  await drawHome({ ...notice, type: 'EVENT', url: null });
  expect(await screen.findByText('점검 안내')).toBeVisible();
  expect(screen.queryByText('확인하기')).toBeNull();
  screen.unmount();

  // The reset empties the shown keys, but hasHydrated goes back to false with them, so the hook
  // stays silent.
  act(resetAllStores);
  await drawHome(notice);
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText('점검 안내')).toBeNull();
});

// Everything but the app's own scheme is handed to openBrowser. The intent, javascript and plain
// text cases must end there without reaching the in-app browser.
test.each([
  ['https://notice.example/a', 1, 0],
  ['bramvelt://benefit/3', 0, 1],
  ['intent://other-app', 0, 0],
  ['javascript:alert(1)', 0, 0],
  ['점검', 0, 0],
  [null, 0, 0],
])('%s opens %i pages and %i links of the app', (url, pages, links) => {
  // The mocks keep their calls from one case to the next, so they are cleared before counting.
  jest.mocked(openInAppBrowser).mockClear();
  jest.mocked(openLink).mockClear();
  openToastNoticeUrl(url);
  expect([openInAppBrowser, openLink].map((open) => jest.mocked(open).mock.calls.length)).toEqual([
    pages,
    links,
  ]);
});

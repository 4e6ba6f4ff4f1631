/*
 * Draws the account screen with its session, dialogs and analytics mocked, then checks what it
 * shows and how signing out and deleting end. The mocked `Alert.alert` opens nothing and merely
 * records its arguments, so `confirm` plays the person by running the handlers found there. Each
 * test passes the server's answer to `draw`, and `sent` tells how often an operation was asked
 * for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { Alert } from '@/device/alert';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useCurrentUser } from '@/frame/session/current-user';
import { logout } from '@/frame/session/logout';
import { draw, never, refusal } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';

import { MyAccountScreen } from './my-account-screen';

jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => true }) }));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: jest.fn() }));
jest.mock('@/device/analytics', () => ({ analytics: {} }));
jest.mock('@/device/alert', () => ({ Alert: { alert: jest.fn() } }));
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { error: jest.fn() } }));
jest.mock('@/frame/session/current-user', () => ({ useCurrentUser: jest.fn() }));
jest.mock('@/frame/session/logout', () => ({ logout: jest.fn() }));
// Answers that the user has not left, so the steps that follow a deletion's answer do run.
jest.mock('@/frame/session/auth-token-store', () => ({ rememberUser: () => () => false }));

const user = jest.mocked(useCurrentUser);
beforeEach(() => {
  jest.clearAllMocks();
  user.mockReturnValue(testUser(7));
  // Signing out fails by default, so the tests that reach it also check that the failure stays
  // silent. `clearAllMocks` forgets calls but not return values, which is why the user is set
  // again for each test.
  jest.mocked(logout).mockRejectedValue(new Error('The account is gone'));
});

/** Presses a button and confirms each of the dialogs that it has opened. */
async function confirm(name: string, presses = 1) {
  const button = screen.getByRole('button', { name });
  // The presses all come before the first confirmation, so two presses leave two dialogs waiting,
  // as with a quick double tap.
  for (let press = 0; press < presses; press += 1) fireEvent.press(button);
  await act(async () => {
    // `splice(0)` empties the record while reading it, so a later `confirm` doesn't answer old
    // dialogs again. Index 1 is the confirming button; index 0 cancels.
    for (const [, , buttons] of jest.mocked(Alert.alert).mock.calls.splice(0)) buttons?.[1]?.onPress?.();
  });
}

test.each([
  ['a loaded record', testUser(7), '지인', 'Google'],
  [
    'a fan of Apple without an address',
    { ...testUser(4), authProvider: 'APPLE' as const, email: null },
    '팬',
    'Apple',
  ],
  ['no record yet', undefined, 'NULL', null],
])('%s', async (_, record, type, provider) => {
  user.mockReturnValue(record);
  await draw(<MyAccountScreen />);
  expect(screen.getByText(type)).toBeVisible();
  expect(screen.queryAllByLabelText(/Google|Apple/).map((logo) => logo.props['aria-label'])).toEqual(
    provider === null ? [] : [provider],
  );
});

test('signing out ends quietly though the server says no', async () => {
  await draw(<MyAccountScreen />);
  await confirm('로그아웃');
  expect(logout).toHaveBeenCalledTimes(1);
  expect(AlertDialog.error).not.toHaveBeenCalled();
});

test('an account is deleted once, and its sign-out fails unheard', async () => {
  const { sent } = await draw(<MyAccountScreen />, { deleteUser: { id: 7 } });
  await confirm('계정 삭제', 2);
  // Both dialogs were confirmed, yet the second finds the deletion under way and sends nothing.
  expect(sent('DeleteUser')).toHaveLength(1);
  expect(logout).toHaveBeenCalledTimes(1);
  expect(AlertDialog.error).not.toHaveBeenCalled();
});

test('a refused deletion is told, keeps the session and can be tried again', async () => {
  const { sent } = await draw(<MyAccountScreen />, { deleteUser: refusal('ANY_ERROR') });
  await confirm('계정 삭제');
  await confirm('계정 삭제');
  // The second request shows that a refusal releases the guard.
  expect(sent('DeleteUser')).toHaveLength(2);
  expect(AlertDialog.error).toHaveBeenCalledTimes(2);
  expect(logout).not.toHaveBeenCalled();
});

test('nothing can be pressed while the deletion is under way', async () => {
  await draw(<MyAccountScreen />, { deleteUser: never });
  await confirm('계정 삭제');
  fireEvent.press(screen.getByText('계정 삭제', { includeHiddenElements: true }));
  // `confirm` has already emptied the record, so this counts only the press made while loading.
  expect(Alert.alert).not.toHaveBeenCalled();
  expect(logout).not.toHaveBeenCalled();
});

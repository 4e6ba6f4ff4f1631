/*
 * Renders the whole screen against prepared server answers and checks two things: how a missing
 * mailbox is created, and when the profile shows an enlistment date. Routing, device and analytics
 * modules are replaced, so only the screen's own logic and its requests are exercised. The
 * creation tests count the requests sent under an operation's name, since creating twice would not
 * show on the screen.
 */
import { act, screen } from '@testing-library/react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';
import { draw, never, refusal } from '@/frame/testing/draw';

import { MyMailboxScreen } from './my-mailbox-screen';

// Jest hoists these mocks above the imports, so the screen already receives the replacements when
// it is loaded.
jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => true }), useRoute: () => ({}) }));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: jest.fn() }));
jest.mock('@/device/analytics', () => ({ analytics: {} }));
jest.mock('@/frame/session/current-user', () => ({ useCurrentUser: () => ({ id: 7 }) }));
jest.mock('@/device/share', () => ({}));
jest.mock('@/device/capture', () => ({}));
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { error: jest.fn() } }));
// The sheets are closed.
jest.mock('@/design/sheet/bottom-sheet', () => ({
  ...jest.requireActual<object>('@/design/sheet/bottom-sheet'),
  // Rendering null means that the content passed to a sheet is never mounted and can't be matched
  // by the text queries.
  BottomSheet: () => null,
}));

/**
 * A null soldier stays null, and any other gets an id, which the query selects. The arrived count
 * is null on purpose or not at the reader's choice; the stage treats it as zero.
 */
const mailbox = (userType: number, soldier: object | null = null) => ({
  id: 1,
  secureId: 'a',
  name: '하늘',
  profileImageUrl: null,
  arrivedLettersCount: null,
  shippingLettersCount: 2,
  registeredLettersCount: 3,
  user: { id: 7, userType, representativeSoldier: soldier && { id: 9, ...soldier } },
});
const missing = refusal('MAILBOX_NOT_FOUND_ERROR');

test('a missing mailbox is created once and then shown', async () => {
  const { sent } = await draw(<MyMailboxScreen />, { getMyMailbox: missing, createMailbox: mailbox(7) });
  expect(await screen.findByText('하늘')).toBeVisible();
  expect(sent('CreateMailbox')).toHaveLength(1);
});

test('a mailbox that was being made when its user signed out holds up nobody', async () => {
  useAuthTokenStore.setState({ currentUserId: '7' });
  await draw(<MyMailboxScreen />, { getMyMailbox: missing, createMailbox: never });
  // The first user's creation never settles. The second user's screen can therefore show a mailbox
  // only if it doesn't wait for that one.
  screen.unmount();
  useAuthTokenStore.setState({ currentUserId: '8' });
  await draw(<MyMailboxScreen />, { getMyMailbox: missing, createMailbox: mailbox(7) });
  expect(await screen.findByText('하늘')).toBeVisible();
});

test('a creation that fails is told and not repeated, even when the mailbox is missed again', async () => {
  const { sent, client } = await draw(<MyMailboxScreen />, {
    getMyMailbox: missing,
    createMailbox: refusal('ANY_ERROR'),
  });
  // The refetch is refused again, and the catch swallows it. The next check makes sure that the
  // query really ran a second time, without which a single creation would prove nothing.
  await act(() => client.refetchQueries({ include: 'active' }).catch(() => undefined));
  expect(sent('GetMyMailbox').length).toBeGreaterThan(1);
  expect(sent('CreateMailbox')).toHaveLength(1);
  expect(AlertDialog.error).toHaveBeenCalledTimes(1);
  // The query still says that the mailbox is missing, so the screen stays in its waiting form with
  // disabled buttons.
  expect(screen.getByRole('button', { name: '편지 보내기' })).toBeDisabled();
  expect(screen.queryByRole('alert')).toBeNull();
});

// Late in the evening in UTC: already the next day in Korea.
const soldier = { soldierType: 'Army', startDate: '2025-03-02T15:00:00.000Z' };
// 15:00 UTC plus nine hours is midnight in Korea, so 2 March has to appear as 3 March. A null in
// the last column means that no enlistment line may appear at all.
test.each([
  ['a soldier', 1, soldier, '입대일 2025.03.03'],
  ['an officer', 6, { ...soldier, soldierType: 'ROTC' }, '입대일 2025.03.03'],
  ['a soldier without a record', 1, null, null],
  ["a partner, whose soldier it isn't about", 2, soldier, null],
])('the profile of %s', async (_, userType, representative, line) => {
  await draw(<MyMailboxScreen />, { getMyMailbox: mailbox(userType, representative) });
  if (line) expect(screen.getByText(line)).toBeVisible();
  else expect(screen.queryByText(/입대일/)).toBeNull();
});

/*
 * Opens the mailbox screen as user 7 with a mailbox whose owner each test chooses, and checks two
 * rules: one's own mailbox is left again without being recorded, and a second letter on the same
 * day is refused. The stores are the real ones; routing, session, the visited sheet and the device
 * modules are replaced.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';

import { draw } from '@/frame/testing/draw';

import { useLastSentLetterStore } from '../records/last-sent-letter';
import { useLastVisitedMailboxStore } from '../records/last-visited-mailbox';

import { OthersMailboxScreen } from './others-mailbox-screen';

// Going back is possible here, so leaving the screen shows up as a call of back.
jest.mock('expo-router', () => ({
  router: { push: jest.fn(), back: jest.fn(), canGoBack: () => true },
  useFocusEffect: () => undefined,
  useLocalSearchParams: () => ({ secureId: 'a' }),
  useNavigation: () => ({ isFocused: () => true, getState: () => undefined }),
}));
jest.mock('../visited-list/visited-mailbox-list-bottom-sheet', () => ({
  VisitedMailboxListBottomSheet: () => null,
}));
// Whether a mailbox is the user's own hangs on this id and the owner given to open.
jest.mock('@/frame/session/current-user', () => ({ useCurrentUser: () => ({ id: 7 }) }));
jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));
jest.mock('@/device/share', () => ({}));
jest.mock('@/device/capture', () => ({}));

/**
 * The mailbox's own id stays 1, so that it cannot be mistaken for the owner's.
 */
const open = (userId: number) =>
  draw(<OthersMailboxScreen />, {
    getMailboxBySecureId: {
      id: 1,
      userId,
      secureId: 'a',
      name: '별',
      profileImageUrl: null,
      arrivedLettersCount: 0,
      shippingLettersCount: 0,
      registeredLettersCount: 0,
      user: { id: userId, userType: 2, representativeSoldier: null },
    },
  });
/**
 * The addresses recorded for user 7; an empty list where there is no entry.
 */
const visits = () => [...(useLastVisitedMailboxStore.getState().lastVisitedMailbox.get('7')?.keys() ?? [])];

test("one's own mailbox is left at once, and is no visit", async () => {
  await open(7);
  expect(router.back).toHaveBeenCalledTimes(1);
  expect(visits()).toEqual([]);
});

test('who has written today is told so, in place of the editor', async () => {
  await open(8);
  expect(screen.getByText('별님의 편지함')).toBeVisible();
  expect(visits()).toEqual(['a']);
  const write = () => fireEvent.press(screen.getByRole('button', { name: '편지 작성하기' }));
  write();
  expect(router.push).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('작성하신 편지가 접수되었어요!')).toBeNull();

  // The first screen has to go, or its texts and button would be found beside those of the second.
  screen.unmount();
  // Stands for a letter sent just now, without going through the editor.
  useLastSentLetterStore.getState().actions.updateLastSentLetter('7', 'a', new Date().toISOString());
  await open(8);
  expect(screen.getByText('작성하신 편지가 접수되었어요!')).toBeVisible();
  write();
  expect(screen.getByText('같은 사람에게 하루 1회만 보낼 수 있어요.')).toBeVisible();
  // Still the one call from the first press: the second showed the message and did not navigate.
  expect(router.push).toHaveBeenCalledTimes(1);
});

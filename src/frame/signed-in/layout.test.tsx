/*
 * Draws the signed-in layout with a chosen address and a chosen answer for the user, and checks
 * which of its outcomes appears: the screens, a redirect, the error with its retry, or nothing
 * yet. The mocked router turns these into text, with a redirect showing its target.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { usePathname } from 'expo-router';

import { cache } from '../data/cache';
import { useMigrationStateStore } from '../migration/migration-state-store';
import { useAuthTokenStore } from '../session/auth-token-store';
import { type Answers, draw, never } from '../testing/draw';
import { testUser } from '../testing/test-user';

import { SignedInLayout } from './layout';

jest.mock('expo-router', () => {
  // A mock factory can't use the file's imports, so it fetches Text itself.
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  function Stack() {
    return <Text>the screens</Text>;
  }
  function Redirect({ href }: { href: string }) {
    return <Text>{href}</Text>;
  }
  return {
    Redirect,
    Stack: Object.assign(Stack, { Screen: () => null }),
    usePathname: jest.fn(),
  };
});
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { error: jest.fn() } }));
jest.mock('@/device/splash-screen', () => ({ hideSplashScreen: jest.fn() }));
jest.mock('../ads/primary-native-ad-store', () => ({
  PrimaryNativeAdStoreProvider: ({ children }: { children: React.ReactNode }) => children,
}));
// Without the tasks no upload runs, so shouldMigrate stays as a test sets it.
jest.mock('./use-session-tasks', () => ({ useSessionTasks: () => undefined }));

async function open(user: Answers['user'], path = '/') {
  jest.mocked(usePathname).mockReturnValue(path);
  return draw(<SignedInLayout />, { user });
}

beforeEach(() => {
  useAuthTokenStore.setState({ accessToken: 'a', refreshToken: 'b', currentUserId: '7' });
  useMigrationStateStore.setState({ shouldMigrate: false });
});

const choice = '/(authenticated)/onboarding/select-user-type';

// Only a loaded record without a type leads to the choice. On the choice itself the redirect must
// stop, or it would lead to itself again. A null record gives no user at all, which counts as not
// loaded and so shows the error.
test.each([
  ['a type', testUser(1), '/', 'the screens'],
  ['no type yet', testUser(null), '/soldiers', choice],
  ['no type yet, on the choice itself', testUser(null), '/onboarding/select-user-type', 'the screens'],
  ['a record that failed to load', new Error('offline'), '/', '오류가 발생했어요.'],
  ['an empty record', null, '/', '오류가 발생했어요.'],
])('a user with %s', async (_, user, path, text) => {
  await open(user, path);
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a user whose record is on its way waits, and a failed one can be asked for again', async () => {
  await open(never);
  expect(screen.queryByText(/./)).toBeNull();
  screen.unmount();
  // The first request fails and later ones succeed, so the screens can come only from the retry.
  await open(jest.fn().mockReturnValueOnce(new Error('offline')).mockReturnValue(testUser(1)));
  fireEvent.press(await screen.findByText('다시 시도하기'));
  expect(await screen.findByText('the screens')).toBeOnTheScreen();
});

test('a record lost for a moment leaves the screens where they are', async () => {
  // The first request is answered and the second never is, so the layout stays without a record
  // after the eviction.
  const { sent } = await open(jest.fn(never).mockReturnValueOnce(testUser(1) as never));
  await screen.findByText('the screens');
  act(() => {
    // Both must go: with the record still there, the cache would find it by the user's id and
    // nothing would be asked again.
    cache.evict({ id: 'ROOT_QUERY' });
    cache.evict({ id: 'User:7' });
  });
  await waitFor(() => expect(sent('CurrentUser')).toHaveLength(2));
  expect(screen.getByText('the screens')).toBeOnTheScreen();
});

test.each([
  ['/', 0],
  // The upload waits for the user type, so the choice of it must not wait for the upload.
  ['/onboarding/select-user-type', 1],
])('with records of the former app to upload, %s', async (path, screens) => {
  // At '/' the user has a type, so the spinner holds the screens back. On the choice the type is
  // null, and the stack is there from the first.
  useMigrationStateStore.setState({ shouldMigrate: true });
  const { sent } = await open(testUser(path === '/' ? 1 : null), path);
  await waitFor(() => expect(sent('CurrentUser')).toHaveLength(1));
  // Lets pending updates through, so that a count of zero doesn't merely come from looking too
  // early.
  await act(async () => undefined);
  expect(screen.queryAllByText('the screens')).toHaveLength(screens);
});

test('a session that lacks only its user is none', async () => {
  // Both tokens are still there; the missing id alone must lead to the redirect.
  useAuthTokenStore.setState({ currentUserId: null });
  await open(null);
  expect(screen.getByText('/(unauthenticated)/onboarding')).toBeOnTheScreen();
});

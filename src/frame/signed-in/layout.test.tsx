import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { usePathname } from 'expo-router';

import { cache } from '../data/cache';
import { useAuthTokenStore } from '../session/auth-token-store';
import { testUser } from '../session/test-user';

import { SignedInLayout } from './layout';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-router', () => {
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
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (text: string) => text }) }));
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { error: jest.fn() } }));
jest.mock('@/device/secure-storage');
jest.mock('../data/persistor', () => ({ createPersistor: () => ({ schedule: () => undefined }) }));
jest.mock('@/device/splash-screen', () => ({ hideSplashScreen: jest.fn() }));
jest.mock('../ads/primary-native-ad-store', () => ({
  PrimaryNativeAdStoreProvider: ({ children }: { children: React.ReactNode }) => children,
}));
jest.mock('./use-session-tasks', () => ({ useSessionTasks: () => undefined }));

const record = (userType: number | null) => ({ user: testUser(userType) });

/** Each request takes the next answer; none is a request that goes on. */
async function open(answers: (object | null | undefined)[], path = '/') {
  jest.mocked(usePathname).mockReturnValue(path);
  await cache.reset();
  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        const data = answers.shift();
        if (data === undefined) return;
        if (data === null) observer.error(new Error('no'));
        else observer.next({ data });
        observer.complete();
      }),
  );
  const client = new ApolloClient({ cache, link, devtools: { enabled: false } });
  render(
    <ApolloProvider client={client}>
      <SignedInLayout />
    </ApolloProvider>,
  );
  await act(async () => undefined);
}

beforeEach(() => useAuthTokenStore.setState({ accessToken: 'a', refreshToken: 'b', currentUserId: '7' }));

const choice = '/(authenticated)/onboarding/select-user-type';

test.each([
  ['a type', [record(1)], '/', 'the screens'],
  ['no type yet', [record(null)], '/soldiers', choice],
  ['no type yet, on the choice itself', [record(null)], '/onboarding/select-user-type', 'the screens'],
  ['a record that failed to load', [null], '/', '오류가 발생했어요.'],
  ['an empty record', [{ user: null }], '/', '오류가 발생했어요.'],
])('a user with %s', async (_, answers, path, text) => {
  await open(answers, path);
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a user whose record is on its way waits, and a failed one can be asked for again', async () => {
  await open([undefined]);
  expect(screen.queryByText(/./)).toBeNull();
  screen.unmount();
  await open([null, record(1)]);
  fireEvent.press(await screen.findByText('다시 시도하기'));
  expect(await screen.findByText('the screens')).toBeOnTheScreen();
});

test('a record lost for a moment leaves the screens where they are', async () => {
  await open([record(1), undefined]);
  await screen.findByText('the screens');
  await act(async () => {
    cache.evict({ id: 'ROOT_QUERY' });
    cache.evict({ id: 'User:7' });
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
  expect(screen.getByText('the screens')).toBeOnTheScreen();
});

test('a session that lacks only its user is none', async () => {
  useAuthTokenStore.setState({ currentUserId: null });
  await open([]);
  expect(screen.getByText('/(unauthenticated)/onboarding')).toBeOnTheScreen();
});

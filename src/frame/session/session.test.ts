/*
 * Runs the session's functions against the real token store and Apollo cache, with only the device
 * modules and the client that sends the mutations replaced. Each test decides through mockMutate
 * what the server answers and when, then looks at the store, the cache, the alerts or the names of
 * the mutations sent. All of them begin signed in as user 7, with the same old pair. The answers
 * held back by hand let a test act between a request and its reply.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { gql } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { type DocumentNode, getOperationAST } from 'graphql';

import { Alert } from '@/device/alert';

import { cache } from '../data/cache';

import { useAuthTokenStore } from './auth-token-store';
import { initializeAuth } from './initialize-auth';
import { logout } from './logout';
import { renewSession } from './renew-session';
import { testUser } from '../testing/test-user';
import { showSessionExpiredAlert } from './session-expired';
import { validateAuthTokens } from './validate-auth-tokens';

jest.mock('@/device/alert', () => ({ Alert: { alert: jest.fn() } }));
jest.mock('@/device/analytics', () => ({
  analytics: { setUserId: async () => undefined, setUserProperties: async () => undefined },
}));
jest.mock('@/device/notifications', () => ({ cancelAllScheduledNotifications: async () => undefined }));
jest.mock('@/device/push-messaging', () => ({ deletePushToken: async () => undefined }));
jest.mock('@/device/widget-feed', () => ({ setWidgetFeed: () => undefined }));
const mockMutate = jest.fn<Promise<unknown>, [{ mutation: DocumentNode; variables?: unknown }]>();
// The arrow function reads mockMutate only when a request is made: the factory runs while the
// imports load, before that constant has its value.
jest.mock('../data/auth-client', () => ({
  authGraphQLClient: { mutate: (options: { mutation: DocumentNode }) => mockMutate(options) },
}));

const V3_KEY = 'key:login_info';
/**
 * The store reads the user's id from the middle part: token(8) carries sub '8', and
 * initializeSession then sets currentUserId to '8'.
 */
const token = (userId: number) => `head.${btoa(JSON.stringify({ sub: String(userId) }))}.sign`;
const renewed = { accessToken: token(7), refreshToken: 'new refresh' };
const former = { accessToken: 'old', refreshToken: 'old refresh', currentUserId: '7' };
const signedOut = { accessToken: null, refreshToken: null, currentUserId: null };

const calls = () => mockMutate.mock.calls.map(([{ mutation }]) => getOperationAST(mutation)?.name?.value);
const success = async () => ({
  data: { authenticateV2: { ...renewed, user: testUser(1) } },
});
const refusal = (...codes: string[]) =>
  new CombinedGraphQLErrors({ errors: codes.map((code) => ({ message: code, extensions: { code } })) });
/**
 * The actions are functions, so they are left out to let toEqual compare the data alone.
 */
const session = () => {
  const { actions, ...rest } = useAuthTokenStore.getState();
  return rest;
};

beforeEach(async () => {
  jest.mocked(Alert.alert).mockReset();
  // A reset also drops answers that are queued but unused, which would otherwise reach the next
  // test.
  mockMutate.mockReset();
  await AsyncStorage.clear();
  await cache.reset();
  useAuthTokenStore.setState(former);
});

describe('the check at the start', () => {
  const all = { ...renewed, currentUserId: '7' };
  test.each([
    { answer: success, after: all, sent: ['AuthenticateV2'] },
    { answer: new Error('offline'), after: former, sent: ['AuthenticateV2'] },
    { answer: refusal('UNKNOWN_ERROR'), after: former, sent: ['AuthenticateV2'] },
    { answer: refusal('USER_NOT_FOUND_ERROR'), after: signedOut, sent: ['AuthenticateV2', 'Logout'] },
    { answer: refusal('REFRESH_TOKEN_EXPIRED_ERROR'), after: signedOut, sent: ['AuthenticateV2', 'Logout'] },
  ])('$answer leads to $after', async ({ answer, after, sent }) => {
    // The same answer serves every mutation, so a refusal that ends the session also meets the
    // Logout that follows it.
    mockMutate.mockImplementation(typeof answer === 'function' ? answer : () => Promise.reject(answer));
    // logout passes that second refusal on, and initializeAuth rejects with it; what counts here
    // is the state left behind.
    await initializeAuth().catch(() => undefined);
    expect(session()).toEqual(after);
    expect(calls()).toEqual(sent);
  });

  // Only the first entry fits: the second can't be parsed, and the third has its id as a string
  // where a number is required. The variables sent show which pair was used, and an entry that was
  // not taken must still be in storage.
  test.each([
    ['a session', JSON.stringify({ id: 7, accessToken: 'v3', refreshToken: 'v3 refresh', more: 1 }), true],
    ['no JSON', '{', false],
    ['something else', JSON.stringify({ id: '7', accessToken: 'v3', refreshToken: 'v3 refresh' }), false],
  ])('finds %s of the former generation', async (_, stored, isTaken) => {
    await AsyncStorage.setItem(V3_KEY, stored);
    mockMutate.mockImplementation(success);
    expect(await initializeAuth()).toEqual({ isSuccess: true });
    const data = isTaken
      ? { accessToken: 'v3', refreshToken: 'v3 refresh' }
      : { accessToken: 'old', refreshToken: 'old refresh' };
    expect(mockMutate.mock.lastCall?.[0].variables).toEqual({ data });
    expect(await AsyncStorage.getItem(V3_KEY)).toBe(isTaken ? null : stored);
  });
});

test('all who ask for a new pair at the same time share one request', async () => {
  mockMutate.mockImplementation(success);
  // The second call comes before the first has settled, so it gets the promise that is already
  // under way.
  expect(await Promise.all([validateAuthTokens(), validateAuthTokens()])).toEqual([renewed, renewed]);
  expect(calls()).toEqual(['AuthenticateV2']);
});

test('a renewal that ends after a sign-out brings neither session nor user back', async () => {
  let answer: () => void = () => undefined;
  // Signing out must wait until the mutation is sent. Before that, initializeAuth is still busy
  // with storage, and the exchange would find no tokens at all instead of losing them halfway. The
  // test goes on only after the mock has returned, so answer is set by then.
  const isAsked = new Promise<void>((resolve) =>
    mockMutate.mockImplementationOnce(() => {
      resolve();
      return new Promise((reply) => (answer = () => reply(success())));
    }),
  );
  // Second in the queue, this is the reply to Logout; the renewal has taken the first.
  mockMutate.mockResolvedValueOnce({});
  const start = initializeAuth();
  await isAsked;
  await logout();
  answer();
  expect(await start).toEqual({ isSuccess: false });
  expect(session()).toEqual(signedOut);
  // The exchange compares refresh tokens before it writes the user, so a late reply leaves no
  // record in the cache.
  expect(cache.extract()).toEqual({});
});

test('signing out without a network ends the session all the same', async () => {
  mockMutate.mockRejectedValue(new Error('offline'));
  await expect(logout()).rejects.toThrow('offline');
  expect(session()).toEqual(signedOut);
});

test('a sign-out that is told late leaves a newer session alone, not one that was only renewed', async () => {
  const { actions } = useAuthTokenStore.getState();
  const next = { accessToken: token(8), refreshToken: 'next refresh' };
  for (const isNewer of [true, false]) {
    let answer: (reply: object) => void = () => undefined;
    mockMutate.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const end = logout();
    // logout subscribes to the store before it first waits, so it sees this moment without a
    // session and spares the one that follows. In the second round the pair is replaced with no
    // such gap: that counts as a renewal, and the session is cleared.
    if (isNewer) actions.clearSession();
    actions.initializeSession(next);
    answer({});
    await end;
    expect(session()).toEqual(isNewer ? { ...next, currentUserId: '8' } : signedOut);
  }
});

test('that the session is over is told once, and never to whoever is signing out or has done so', async () => {
  // With two codes in one failure, each renewSession asks for the alert twice; the three calls
  // below ask six times and one alert appears.
  const refuse = () => Promise.reject(refusal('REFRESH_TOKEN_EXPIRED_ERROR', 'USER_NOT_FOUND_ERROR'));
  mockMutate.mockImplementation(refuse);
  await Promise.all([renewSession(), renewSession()]);
  await renewSession();
  expect(Alert.alert).toHaveBeenCalledTimes(1);

  let answer: (reply: object) => void = () => undefined;
  mockMutate.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  jest.mocked(Alert.alert).mock.lastCall?.[2]?.[0]?.onPress?.();
  // The sign-out is still waiting for its reply here, so the refresh token is there and only the
  // flag keeps the alert away.
  await renewSession();
  answer({});
  // Lets all the promise steps of the sign-out finish, the reset of the flag included. From then
  // on it is the lack of a refresh token that keeps the alert away.
  await new Promise(setImmediate);
  showSessionExpiredAlert();
  expect(Alert.alert).toHaveBeenCalledTimes(1);

  useAuthTokenStore.setState(former);
  await renewSession();
  expect(Alert.alert).toHaveBeenCalledTimes(2);
});

// No query has been answered here, only a record written. The variable userId '12' leads to it,
// although the query doesn't declare that variable; without it the cache has no answer and gives
// null.
test('the cached record of any reply answers for the signed-in user', () => {
  cache.writeFragment({
    fragment: gql('fragment F on User { id nickname }'),
    data: { __typename: 'User', id: 12, nickname: '곰' },
  });
  const query = gql('{ user { id nickname } }');
  expect(cache.readQuery({ query, variables: { userId: '12' } })).toMatchObject({ user: { nickname: '곰' } });
  expect(cache.readQuery({ query })).toBeNull();
});

import { ApolloLink, gql, Observable } from '@apollo/client';
import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { BaseHttpLink } from '@apollo/client/link/http';
import { firstValueFrom, NEVER, of, Subject, throwError } from 'rxjs';

import { Alert } from '@/device/alert';

import { useAuthTokenStore } from '../session/auth-token-store';
import { testUser } from '../testing/test-user';

import { endedSessionLink } from './ended-session-link';
import { authLink, timeLimitLink } from './links';
import { expiredAccessTokenErrorLink } from './renewal-link';
import { repeatLink, watchForms } from './repeat-link';
import { turnLink } from './turn-link';

jest.mock('@/device/alert', () => ({ Alert: { alert: jest.fn() } }));
jest.mock('../session/logout', () => ({ logout: jest.fn() }));
const mockMutate = jest.fn<Promise<unknown>, []>();
jest.mock('./auth-client', () => ({ authGraphQLClient: { mutate: () => mockMutate() } }));

const token = (userId: number) => `head.${btoa(JSON.stringify({ sub: String(userId) }))}.sign`;
const refused = (code: string) => ({ message: code, extensions: { code } });
const user = testUser(1);
const refetchQueries = jest.fn(() => ({ results: [] }));
const client = { refetchQueries } as unknown as ApolloLink.ExecuteContext['client'];

const execute = (link: ApolloLink, name: string, context = {}) =>
  firstValueFrom(ApolloLink.execute(link, { query: gql(`query ${name} { a }`), context }, { client }));

beforeEach(() => jest.clearAllMocks());

describe('requests whose access token has expired', () => {
  const sent: string[] = [];
  const link = (asStatus: boolean, onSent = () => {}) =>
    ApolloLink.from([
      expiredAccessTokenErrorLink,
      authLink,
      new ApolloLink((operation) => {
        const { headers } = operation.getContext() as { headers: { authorization: string } };
        const isNew = headers.authorization === `Bearer ${token(7)}`;
        sent.push(`${operation.operationName} ${isNew ? 'new' : 'old'}`);
        onSent();
        const errors = [refused('OTHER_ERROR'), refused('TOKEN_EXPIRED_ERROR')];
        return new Observable((observer) => {
          if (isNew) observer.next({ data: { a: operation.operationName } });
          else if (asStatus) {
            const response = new Response(null, { status: 401 });
            observer.error(new ServerError('401', { response, bodyText: JSON.stringify({ errors }) }));
          } else observer.next({ data: null, errors });
          observer.complete();
        });
      }),
    ]);

  beforeEach(() => {
    sent.length = 0;
    useAuthTokenStore.setState({ accessToken: 'old', refreshToken: 'old refresh', currentUserId: '7' });
  });

  test.each([false, true])('are sent again after one renewal (as a failing status: %s)', async (asStatus) => {
    const pair = { accessToken: token(7), refreshToken: 'new refresh' };
    mockMutate.mockResolvedValue({ data: { authenticateV2: { ...pair, user } } });
    const results = await Promise.all(['A', 'B', 'C'].map((name) => execute(link(asStatus), name)));
    expect(results.map(({ data }) => data)).toEqual([{ a: 'A' }, { a: 'B' }, { a: 'C' }]);
    expect(mockMutate).toHaveBeenCalledTimes(1);
    // Whoever began the renewal goes last.
    expect(sent).toEqual(['A old', 'B old', 'C old', 'B new', 'C new', 'A new']);
  });

  test('are sent again at once when others have renewed it meanwhile', async () => {
    const { updateAuthTokens } = useAuthTokenStore.getState().actions;
    const renew = () => updateAuthTokens({ accessToken: token(7), refreshToken: 'new refresh' });
    expect((await execute(link(false, renew), 'A')).data).toEqual({ a: 'A' });
    expect(sent).toEqual(['A old', 'A new']);
    expect(mockMutate).not.toHaveBeenCalled();
  });

  test('are not sent in the name of somebody else who has signed in meanwhile', async () => {
    const answer = execute(link(false), 'A');
    const { actions } = useAuthTokenStore.getState();
    actions.clearSession();
    actions.initializeSession({ accessToken: token(8), refreshToken: 'other refresh' });
    expect((await answer).data).toBeNull();
    expect(sent).toHaveLength(1);
    expect(mockMutate).not.toHaveBeenCalled();
  });

  test.each([
    {
      how: 'the refresh token has expired',
      answer: () =>
        Promise.reject(new CombinedGraphQLErrors({ errors: [refused('REFRESH_TOKEN_EXPIRED_ERROR')] })),
      alerts: 1,
      renewals: 2,
    },
    {
      how: 'the network is gone',
      answer: () => Promise.reject(new Error('offline')),
      alerts: 0,
      renewals: 2,
    },
    {
      how: 'the new token is unreadable',
      answer: async () => ({ data: { authenticateV2: { accessToken: 'x', refreshToken: 'y', user } } }),
      alerts: 0,
      renewals: 1,
    },
  ])('all end with their refusal when $how', async ({ answer, alerts, renewals }) => {
    mockMutate.mockImplementation(answer);
    const results = await Promise.all(['A', 'B', 'C'].map((name) => execute(link(false), name)));
    expect(results.every(({ errors }) => errors?.[1]?.extensions?.['code'] === 'TOKEN_EXPIRED_ERROR')).toBe(
      true,
    );
    await expect(execute(link(true), 'D')).rejects.toThrow('401');
    expect(sent).toEqual(['A old', 'B old', 'C old', 'D old']);
    // The later request tries anew, if there is still a session.
    expect(mockMutate).toHaveBeenCalledTimes(renewals);
    expect(Alert.alert).toHaveBeenCalledTimes(alerts);
  });
});

test.each([
  ['still there', '7', {}, 1],
  ['signed out', null, {}, 0],
  ['replaced by another', '8', {}, 0],
  ['signed out, but awaited all the same', null, { outlivesSession: true }, 1],
])('a change answered to a user who is %s', (_, currentUserId, context, times) => {
  useAuthTokenStore.setState({ currentUserId: '7' });
  const answer = new Subject<ApolloLink.Result>();
  const link = ApolloLink.from([endedSessionLink, new ApolloLink(() => answer)]);
  const take = jest.fn();
  ApolloLink.execute(link, { query: gql('mutation A { a }'), context }, { client }).subscribe(take);
  useAuthTokenStore.setState({ currentUserId });
  answer.next({ data: { a: 1 } });
  expect(take).toHaveBeenCalledTimes(times);
});

test('a change that makes a record keeps its key in the same form until it has succeeded', async () => {
  useAuthTokenStore.setState({ currentUserId: '7' });
  const keys: unknown[] = [];
  const send = (text: string, answer: ApolloLink.Result | Error, type = 'createReply') => {
    const server = new ApolloLink((operation) => {
      const { headers } = operation.getContext() as { headers?: Record<string, string> };
      keys.push(headers?.['idempotency-key']);
      return answer instanceof Error ? throwError(() => answer) : of(answer);
    });
    const query = gql(`mutation A($text: String!) { ${type}(text: $text) }`);
    const link = ApolloLink.from([repeatLink, server]);
    return firstValueFrom(ApolloLink.execute(link, { query, variables: { text } }, { client })).catch(
      () => 0,
    );
  };
  const made = { data: { a: 1 } };
  await send('a', new Error('silence'));
  await send('a', { data: null, errors: [refused('TOKEN_EXPIRED_ERROR')] });
  await send('b', made);
  await send('a', made);
  await send('a', new Error('silence'));
  await send('a', made, 'deleteReply');
  await send('a', new Error('silence'));
  await send('a', made, 'updateReply');
  await send('a', new Error('silence'));
  watchForms(() => 'another');
  await send('a', made);
  watchForms(() => undefined);
  await send('a', made);
  const [first, again, other, third, onPurpose, deletion, second, change, last, elsewhere, back] = keys;
  expect([again, third, back]).toEqual([first, first, last]);
  expect([deletion, change]).toEqual([undefined, undefined]);
  expect(new Set([first, other, onPurpose, second, last, elsewhere]).size).toBe(6);
});

test('changes of one thing are sent one after the other, and none once the user has signed out', async () => {
  useAuthTokenStore.setState({ currentUserId: '7' });
  const sent: string[] = [];
  const answers: Subject<ApolloLink.Result>[] = [];
  const server = new ApolloLink(({ operationName = '' }) => {
    sent.push(operationName);
    const answer = new Subject<ApolloLink.Result>();
    answers.push(answer);
    return answer;
  });
  const link = ApolloLink.from([turnLink, server]);
  const send = (name: string, inTurn: string) =>
    execute(link, name, { inTurn }).catch(() => undefined) as Promise<unknown>;
  const first = send('Like', 'like of 1');
  void send('Unlike', 'like of 1');
  void send('Late', 'like of 1');
  void send('Other', 'like of 2');
  await new Promise(setImmediate);
  expect(sent).toEqual(['Like', 'Other']);
  // A failure gives way, too.
  answers[0]?.error(new Error('offline'));
  await first;
  await new Promise(setImmediate);
  expect(sent).toEqual(['Like', 'Other', 'Unlike']);
  useAuthTokenStore.setState({ currentUserId: '8' });
  answers[2]?.complete();
  await new Promise(setImmediate);
  expect(sent).toHaveLength(3);
});

test('behind a silent change each has its time, and the last one is sent again when its answer got lost', async () => {
  jest.useFakeTimers();
  useAuthTokenStore.setState({ currentUserId: '7' });
  const sent: unknown[] = [];
  const server = new ApolloLink((operation) => {
    const { headers } = operation.getContext() as { headers: Record<string, string> };
    sent.push([operation.operationName, headers['idempotency-key']]);
    if (operation.operationName !== 'Last') return NEVER;
    return sent.length === 3 ? throwError(() => new Error('offline')) : of({ data: { a: 1 } });
  });
  const [, , last] = ['First', 'Second', 'Last'].map((name) =>
    execute(ApolloLink.from([turnLink, server]), name, { inTurn: 'like' }),
  );
  await jest.advanceTimersByTimeAsync(19_000);
  expect(sent).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await last).toEqual({ data: { a: 1 } });
  expect(sent).toHaveLength(4);
  expect(sent[3]).toEqual(sent[2]);
  expect(sent[1]).not.toEqual(sent[2]);
  jest.useRealTimers();
});

test.each([
  ['twice within a minute', {}, 2, 59_500],
  ['once, where nothing may be repeated', { isSentOnce: true }, 1, 29_000],
])(
  'a change in turn that meets silence is sent %s; then the server is asked',
  async (_, once, times, end) => {
    jest.useFakeTimers();
    const send = jest.fn(() => NEVER);
    const link = ApolloLink.from([turnLink, new ApolloLink(send)]);
    const answer = execute(link, 'Like', { inTurn: 'like of 3', ...once }).catch(() => 'failed');
    await jest.advanceTimersByTimeAsync(end - 1);
    expect(refetchQueries).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(refetchQueries).toHaveBeenCalledTimes(1);
    expect(await answer).toBe('failed');
    expect(send).toHaveBeenCalledTimes(times);
    jest.useRealTimers();
  },
);

test('a server that lets one request run out of time gets less of it until it answers', async () => {
  jest.useFakeTimers();
  const silent = ApolloLink.from([timeLimitLink, new ApolloLink(() => NEVER)]);
  const answering = ApolloLink.from([
    timeLimitLink,
    new ApolloLink(() => new Observable((observer) => observer.next({ data: {} }))),
  ]);
  const timeOf = async () => {
    const began = Date.now();
    const end = execute(silent, 'A', { timeLimitMs: 10_000 }).catch(() => Date.now() - began);
    await jest.advanceTimersByTimeAsync(20_000);
    return end;
  };
  const times = [await timeOf(), await timeOf()];
  await execute(answering, 'B');
  times.push(await timeOf());
  expect(times).toEqual([10_000, 2000, 10_000]);
  jest.useRealTimers();
});

test.each([
  ['query', 2, 45_000],
  ['mutation', 1, 60_000],
])('a %s that meets silence is sent %i times and ends after %i ms', async (type, times, end) => {
  jest.useFakeTimers();
  // As a browser does, it ends only what has been given up.
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(
    async (_, { signal } = {}) =>
      new Promise((_resolve, reject) => {
        if (signal?.aborted) reject(new Error('aborted'));
      }),
  );
  const fail = jest.fn();
  const link = ApolloLink.from([timeLimitLink, new BaseHttpLink({ uri: 'http://silent.test' })]);
  ApolloLink.execute(link, { query: gql(`${type} A { a }`) }, { client }).subscribe({ error: fail });
  await jest.advanceTimersByTimeAsync(end - 1);
  expect(fail).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(fail).toHaveBeenCalledTimes(1);
  expect(send).toHaveBeenCalledTimes(times);
  send.mockRestore();
  jest.useRealTimers();
});

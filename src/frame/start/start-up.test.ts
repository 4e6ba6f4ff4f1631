import type { ApolloClient } from '@apollo/client';

import { watchInternetReachability } from '@/device/network';

import { linkFor } from '../data/main-client';
import { initializeAuth } from '../session/initialize-auth';

import { startUp } from './start-up';

jest.mock('@/device/network', () => ({ watchInternetReachability: jest.fn() }));
jest.mock('../data/links', () => ({ REPLY_LIMIT_MS: 10_000 }));
jest.mock('../data/main-client', () => ({ linkFor: jest.fn() }));
jest.mock('../languages/initialize-i18n', () => ({ initializeI18n: async () => undefined }));
jest.mock('../session/initialize-auth', () => ({ initializeAuth: jest.fn() }));

const FOREVER = Infinity;

test.each([
  { name: 'online', answers: [true], renewalMs: 300, readyAfter: 300 },
  { name: 'offline', answers: [false], renewalMs: FOREVER, readyAfter: 0 },
  { name: 'with an unclear network', answers: [null], renewalMs: 300, readyAfter: 1000 },
  { name: 'soon online', answers: [null, true], renewalMs: 300, readyAfter: 300 },
  { name: 'with a silent back-end', answers: [true], renewalMs: FOREVER, readyAfter: 10_000 },
])('a start $name takes $readyAfter ms', async ({ answers, renewalMs, readyAfter }) => {
  jest.useFakeTimers();
  const setLink = jest.fn();
  jest.mocked(watchInternetReachability).mockImplementation((listener) => {
    answers.forEach(listener);
    return () => undefined;
  });
  jest.mocked(initializeAuth).mockImplementation(
    () =>
      new Promise((resolve) => {
        if (renewalMs !== FOREVER) setTimeout(() => resolve({ isSuccess: true }), renewalMs);
      }),
  );

  const began = Date.now();
  let time: number | undefined;
  void startUp(Promise.resolve({ setLink } as unknown as ApolloClient)).then(
    () => (time = Date.now() - began),
  );
  await jest.advanceTimersByTimeAsync(20_000);
  expect(time).toBe(readyAfter);
  expect(jest.mocked(linkFor).mock.lastCall).toEqual([answers.at(-1)]);
  jest.useRealTimers();
});

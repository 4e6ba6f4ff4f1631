import { gql, InMemoryCache } from '@apollo/client';

import { fastStorage } from '@/device/fast-storage';

import { useAuthTokenStore } from '../session/auth-token-store';

import { createPersistor } from './persistor';

jest.unmock('./persistor');

const query = gql('{ user { id } }');
const user = { user: { __typename: 'User', id: 7 } };

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('changes that follow one another are kept at once, and the next start of the same user finds them', async () => {
  useAuthTokenStore.setState({ currentUserId: '7' });
  const cache = new InMemoryCache();
  const persistor = createPersistor(cache);
  persistor.schedule();
  cache.writeQuery({ query, data: user });
  persistor.schedule();
  await jest.runAllTimersAsync();
  expect(fastStorage.set).toHaveBeenCalledTimes(1);

  const next = new InMemoryCache();
  // Another tab's user shares the device's storage.
  useAuthTokenStore.setState({ currentUserId: '8' });
  await createPersistor(next).restore();
  expect(next.extract()).toEqual({});
  useAuthTokenStore.setState({ currentUserId: '7' });
  await createPersistor(next).restore();
  expect(next.readQuery({ query })).toEqual(user);
});

test.each([
  ['still to come', 0],
  ['just begun', 1000],
])('a purge leaves nothing of a write that is %s', async (_, ms) => {
  const cache = new InMemoryCache();
  cache.writeQuery({ query, data: user });
  const persistor = createPersistor(cache);
  persistor.schedule();
  jest.advanceTimersByTime(ms);
  const purge = persistor.purge();
  await jest.runAllTimersAsync();
  await purge;
  expect(await fastStorage.get('graphql-cache')).toBeUndefined();
});

import { NetworkStatus } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { createTestClient } from '../testing/test-client';

import { askServer } from './ask-server';
import { graphql } from './graphql';
import { useOffsetList } from './use-offset-list';

const fansQuery = graphql(`
  query Fans($data: FanRankListInput!) {
    fanRankList(data: $data) {
      userId
    }
  }
`);

async function open(count: number) {
  const server = { count };
  const { client, sent } = createTestClient({
    fanRankList: async ({ data: { offset, limit } }: { data: { offset: number; limit: number } }) => {
      await new Promise((resolve) => setTimeout(resolve, 20));
      return Array.from({ length: server.count }, (_, index) => ({ userId: index + 1 })).slice(
        offset,
        offset + limit,
      );
    },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(
    () =>
      useOffsetList(fansQuery, {
        field: 'fanRankList',
        variables: { data: { celebrityId: 1, limit: 20, offset: 0 } },
      }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.loading).toBe(false));
  return {
    client,
    server,
    result,
    reachEnd: () => act(() => result.current.loadMore()),
    offsets: () => sent('Fans').map(({ data }) => (data as { offset: number }).offset),
  };
}

test.each([
  [19, [0]],
  [20, [0, 20]],
  [25, [0, 20]],
  [40, [0, 20, 40]],
])('of %d rows these pages are asked for: %j', async (count, offsets) => {
  const list = await open(count);
  for (let times = 0; times < 4; times += 1) await list.reachEnd();
  // An end that is reached while a page is still being taken in counts a moment later.
  await waitFor(() => expect(list.offsets()).toEqual(offsets));
  // Nor may it ask for a page too many.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(list.offsets()).toEqual(offsets);
  expect(list.result.current.rows.length).toBe(count);
});

test('a reload begins with the first page, and can go on behind a former end', async () => {
  const list = await open(20);
  await list.reachEnd();
  list.server.count = 22;
  await list.reachEnd();
  expect(list.result.current.rows.length).toBe(20);
  act(() => void list.result.current.refetch());
  await waitFor(() => expect(list.result.current.networkStatus).toBe(NetworkStatus.refetch), { interval: 1 });
  await waitFor(() => expect(list.result.current.networkStatus).toBe(NetworkStatus.ready));
  await list.reachEnd();
  await waitFor(() => expect(list.result.current.rows.length).toBe(22));
});

test('asking the server how things stand leaves a list its further pages', async () => {
  const list = await open(45);
  await list.reachEnd();
  await list.reachEnd();
  await waitFor(() => expect(list.result.current.rows.length).toBe(45));
  list.server.count = 44;
  await act(() => askServer(list.client));
  await waitFor(() => expect(list.result.current.rows.length).toBe(44));
});

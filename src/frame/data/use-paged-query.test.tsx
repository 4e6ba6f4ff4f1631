/*
 * Runs the paging hook against an in-memory Apollo client whose link answers from an array of
 * pages, then checks which rows show and which cursors were requested. `open` builds the link, the
 * client and the hook, waits for the first load to settle and hands back probes. A cursor is a
 * page index written as a string, and null stands for page 0. Each call to `open` makes its own
 * cache and counters, so no test depends on another.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { graphql } from './graphql';
import { usePagedQuery } from './use-paged-query';

const lettersQuery = graphql(`
  query GetSentLetterList($data: GetSentLetterListInput!) {
    getSentLetterList(dataV2: $data) {
      pageInfo {
        endCursor
        hasNextPage
      }
      letterList {
        id
        isDeletedBySender
      }
    }
  }
`);

type Row = { id: number; isHidden?: boolean };

/** Draws the hook against a server with these pages. */
async function open(pages: Row[][], { refusals = 0 } = {}) {
  const asked: (string | null)[] = [];
  // Starts at 0 to spare the first load; `failNext` raises it afterwards. `refusals` works from
  // the very first request.
  let failures = 0;
  const link = new ApolloLink(({ variables }) => {
    const cursor = (variables['data'] as { cursor?: string }).cursor ?? null;
    asked.push(cursor);
    return new Observable((observer) => {
      // The delay keeps a request under way while a test makes a second call that has to overlap
      // it.
      const timer = setTimeout(() => {
        // A failure breaks the request without a result, whereas a refusal below is a complete
        // GraphQL answer with null data. The hook meets them on different paths.
        if (failures > 0) {
          failures -= 1;
          observer.error(new Error('no'));
          return;
        }
        if (refusals > 0) {
          refusals -= 1;
          observer.next({ data: null, errors: [{ message: 'no' }] });
          observer.complete();
          return;
        }
        // With two pages, cursor '1' gives index 1, `endCursor` '2' and `hasNextPage` false, since
        // 2 < 2 fails.
        const index = Number(cursor ?? 0);
        // `__typename` and `id` together give a row its cache key, such as `Letter:1`, by which
        // tests edit it in place.
        observer.next({
          data: {
            getSentLetterList: {
              __typename: 'LetterList',
              pageInfo: {
                __typename: 'PageInfo',
                endCursor: String(index + 1),
                hasNextPage: index + 1 < pages.length,
              },
              letterList: (pages[index] ?? []).map(({ id, isHidden = false }) => ({
                __typename: 'Letter',
                id,
                isDeletedBySender: isHidden,
              })),
            },
          },
        });
        observer.complete();
      }, 5);
      return () => clearTimeout(timer);
    });
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link, devtools: { enabled: false } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(
    () =>
      usePagedQuery(
        lettersQuery,
        { variables: { data: { limit: 20 } }, notifyOnNetworkStatusChange: true, errorPolicy: 'all' },
        {
          next: ({ getSentLetterList: { pageInfo } }) =>
            pageInfo.hasNextPage ? { data: { limit: 20, cursor: pageInfo.endCursor } } : undefined,
          // `pageInfo` comes from the newer page, so the cursor moves on; keeping the loaded one
          // would ask for the same page again.
          append: (loaded, page) => ({
            getSentLetterList: {
              ...page.getSentLetterList,
              letterList: [...loaded.getSentLetterList.letterList, ...page.getSentLetterList.letterList],
            },
          }),
          rows: ({ getSentLetterList }) =>
            getSentLetterList.letterList.filter(({ isDeletedBySender }) => !isDeletedBySender),
        },
      ),
    { wrapper },
  );
  // The hook stays loading while it skips pages without visible rows, so these requests are over
  // too when `open` returns.
  await waitFor(() => expect(result.current.loading).toBe(false));
  return {
    asked,
    client,
    result,
    ids: () => result.current.rows.map(({ id }) => id),
    failNext: () => (failures = 1),
  };
}

test('a page is appended once, however often the end is reported, and none is asked for after the last', async () => {
  const { asked, ids, result } = await open([[{ id: 1 }], [{ id: 2 }]]);
  await act(async () => {
    // The first call marks itself as running before it waits, so the second returns at once.
    // Awaiting the second therefore doesn't wait for the page, and the `waitFor` below has to.
    void result.current.loadMore();
    await result.current.loadMore();
  });
  await waitFor(() => expect(ids()).toEqual([1, 2]));
  await act(() => result.current.loadMore());
  expect(asked).toEqual([null, '1']);
});

test('pages without anything to see load on, at the beginning and in the middle', async () => {
  const hidden = { id: 9, isHidden: true };
  const { asked, ids, result } = await open([[hidden], [{ id: 1 }], [hidden], [], [{ id: 2 }]]);
  expect(ids()).toEqual([1]);
  // Cursor '2' brings a hidden row and '3' an empty page, so the visible count stays at 1 and
  // loading goes on; '4' raises it to 2 and stops the loop.
  await act(() => result.current.loadMore());
  await waitFor(() => expect(ids()).toEqual([1, 2]));
  expect(asked).toEqual([null, '1', '2', '3', '4']);
});

test('a failed page leaves the list and can be asked for again', async () => {
  const { ids, failNext, result } = await open([[{ id: 1 }], [{ id: 2 }]]);
  failNext();
  await act(() => result.current.loadMore());
  expect(ids()).toEqual([1]);
  // A failed page counts as a failure of the whole only while no row is visible.
  expect(result.current.hasFailed).toBe(false);
  await act(() => result.current.loadMore());
  await waitFor(() => expect(ids()).toEqual([1, 2]));
});

test('a refused list is told, and asked for again', async () => {
  const { ids, result } = await open([[{ id: 1 }]], { refusals: 1 });
  // Null data leaves `data` undefined, so `retry` refetches the list instead of loading a page.
  expect(result.current.hasFailed).toBe(true);
  await act(async () => void (await result.current.retry()));
  await waitFor(() => expect(ids()).toEqual([1]));
});

test('a failure before the first row is told, and asked for again only on request', async () => {
  const { asked, failNext, ids, result } = await open([[{ id: 1 }], [{ id: 2 }]]);
  failNext();
  // Hiding the only row empties the view, which makes the hook ask for page '1' unprompted; that
  // request takes the failure set above.
  act(() => {
    result.current.client.cache.modify({ id: 'Letter:1', fields: { isDeletedBySender: () => true } });
  });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  // Ten times the link's delay: a hook that repeated the request by itself would show up in
  // `asked`.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(asked).toEqual([null, '1']);
  await act(async () => void (await result.current.retry()));
  await waitFor(() => expect(ids()).toEqual([2]));
});

test('rows deleted in the cache make room for those of the next page', async () => {
  const { client, ids } = await open([[{ id: 1 }], [{ id: 2 }]]);
  act(() => {
    client.cache.modify({ id: 'Letter:1', fields: { isDeletedBySender: () => true } });
  });
  await waitFor(() => expect(ids()).toEqual([2]));
});

test('a page that arrives after a reload is not put behind other rows', async () => {
  const { ids, result } = await open([[{ id: 1 }], [{ id: 2 }], [{ id: 3 }]]);
  await act(() => result.current.loadMore());
  // A call made while a request is under way is only noted for later, so the overlap below needs a
  // settled start.
  await waitFor(() => expect(result.current.isLoadingMore).toBe(false));
  // Cursor '2' overlaps a reload. If the page comes first, the reload replaces the list; if it
  // comes later, the reloaded list continues at '1', not '2', and the page is dropped.
  await act(async () => {
    void result.current.loadMore();
    await result.current.refetch();
  });
  await waitFor(() => expect(ids()).toEqual([1]));
});

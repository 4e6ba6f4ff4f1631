/*
 * Tries the paging helpers on small arrays. One test follows cursors through a list that changes
 * between pages, the other asks for limits, a cursor and an offset that must be refused.
 */
import { cursorPage, offsetPage } from './paging';

it('goes on from a place in the list, whatever comes or goes before it', () => {
  // Rows 2 and 3 share a time.
  const rows = [1, 2, 3, 4, 5].map((id) => ({ id, at: [10, 20, 20, 30, 40][id - 1] ?? 0 }));
  const page = (cursor: string | null) => {
    const { rows: found, pageInfo } = cursorPage(rows, { limit: 2, cursor }, ({ at, id }) => [at, id]);
    return { ...pageInfo, ids: found.map(({ id }) => id) };
  };
  const first = page(null);
  expect(first).toMatchObject({ ids: [5, 4], hasPrevPage: false, hasNextPage: true });
  // The row that the cursor names is deleted, and a new one comes first.
  rows.splice(3, 1);
  rows.push({ id: 6, at: 50 });
  // The list is now 6, 5, 3, 2, 1. Rows 6 and 5 stand before the place [30, 4] of the deleted row,
  // so the page starts at index 2.
  const second = page(first.endCursor);
  expect(second).toMatchObject({ ids: [3, 2], hasPrevPage: true, hasNextPage: true });
  const third = page(second.endCursor);
  expect(third).toMatchObject({ ids: [1], hasNextPage: false });
  // Nothing comes after the last row: an empty page, not an error.
  expect(page(third.endCursor)).toMatchObject({ ids: [], endCursor: null, hasNextPage: false });
});

it('refuses what is no page', () => {
  const page = (limit: number, cursor: string | null) => () =>
    cursorPage([{ id: 1 }], { limit, cursor }, ({ id }) => [id, id]);
  expect(page(0, null)).toThrow();
  expect(page(101, null)).toThrow();
  expect(page(20, 'nonsense')).toThrow();
  expect(() => offsetPage([1], { limit: 1, offset: -1 })).toThrow();
});

import type { Input } from './input';
import { invalidInput } from './refusals';

const MAX_LIMIT = 100;

/** A row's place in its list: the value it is sorted by, then its id. */
export type Place = [value: string | number, id: number];

/** Newest or highest first. */
export function sortByPlace<Row>(rows: Row[], placeOf: (row: Row) => Place): Row[] {
  return [...rows].sort((a, b) => compare(placeOf(b), placeOf(a)));
}

/**
 * One page of rows in that order. The cursor names a place and not a count, since rows come and
 * go between two pages.
 */
export function cursorPage<Row>(
  rows: Row[],
  { limit, cursor }: Input<'CursorPaginationInput'>,
  placeOf: (row: Row) => Place,
) {
  checkLimit(limit);
  const after = cursor == null ? null : readCursor(cursor);
  const sorted = sortByPlace(rows, placeOf);
  const start = after === null ? 0 : sorted.filter((row) => compare(placeOf(row), after) >= 0).length;
  const page = sorted.slice(start, start + limit);
  const cursorOf = (row: Row | undefined) => (row ? writeCursor(placeOf(row)) : null);
  return {
    rows: page,
    pageInfo: {
      startCursor: cursorOf(page[0]),
      endCursor: cursorOf(page.at(-1)),
      hasPrevPage: start > 0,
      hasNextPage: start + page.length < sorted.length,
    },
  };
}

export function offsetPage<Row>(rows: Row[], { limit, offset }: { limit: number; offset: number }): Row[] {
  checkLimit(limit);
  if (offset < 0) throw invalidInput('An offset is at least 0.');
  return rows.slice(offset, offset + limit);
}

function checkLimit(limit: number): void {
  if (limit < 1 || limit > MAX_LIMIT) throw invalidInput(`A page has 1 to ${MAX_LIMIT} rows.`);
}

function compare(a: Place, b: Place): number {
  if (a[0] !== b[0]) return a[0] < b[0] ? -1 : 1;
  return a[1] - b[1];
}

const writeCursor = (place: Place) => Buffer.from(JSON.stringify(place)).toString('base64url');

function readCursor(cursor: string): Place {
  try {
    const place: unknown = JSON.parse(Buffer.from(cursor, 'base64url').toString());
    if (Array.isArray(place) && place.length === 2 && typeof place[1] === 'number') return place as Place;
  } catch {
    // Refused below.
  }
  throw invalidInput('The cursor is none of ours.');
}

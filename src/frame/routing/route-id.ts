/** The API's numbers have 32 bits. */
const MAX_ID = 0x7fffffff;

/**
 * The id in an address, or nothing when it is none: addresses come from links too. The screen then shows
 * `UnmatchedError`.
 */
export function parseRouteId(value: string | string[] | undefined) {
  if (typeof value !== 'string' || !/^\d+$/.test(value)) return undefined;
  const id = Number(value);
  return id > 0 && id <= MAX_ID ? id : undefined;
}

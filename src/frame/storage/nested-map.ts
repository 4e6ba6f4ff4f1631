const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** True for an object whose every member is an object. */
export const isNestedObject = (value: unknown): value is Record<string, object> =>
  isObject(value) && Object.values(value).every(isObject);

/** Turns a map, with the maps in it, into plain objects that JSON can hold. */
export const convertNestedMapToNestedObject = (map: ReadonlyMap<string, unknown>): Record<string, unknown> =>
  Object.fromEntries(
    [...map].map(([key, value]) => [key, value instanceof Map ? Object.fromEntries(value) : value]),
  );

/** Turns an object of objects back into a map of maps; members that are no objects are dropped. */
export const convertNestedObjectToNestedMap = <Value>(
  object: Record<string, unknown>,
): Map<string, Map<string, Value>> =>
  new Map(
    Object.entries(object)
      .filter((entry): entry is [string, Record<string, Value>] => isObject(entry[1]))
      .map(([key, value]) => [key, new Map(Object.entries(value))]),
  );

/** ISO texts by the user's id as text, then by the key of what they are about. */
export type TimesByUser = ReadonlyMap<string, ReadonlyMap<string, string>>;

export const withTime = (times: TimesByUser, userId: string, key: string, time: string): TimesByUser =>
  new Map(times).set(userId, new Map(times.get(userId)).set(key, time));

export function withoutTime(times: TimesByUser, userId: string, key: string): TimesByUser {
  const own = new Map(times.get(userId));
  return own.delete(key) ? new Map(times).set(userId, own) : times;
}

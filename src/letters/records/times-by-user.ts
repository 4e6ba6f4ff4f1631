/** ISO texts by the user's id as text, then by the public address of a mailbox. */
export type TimesByUser = ReadonlyMap<string, ReadonlyMap<string, string>>;

export const withTime = (times: TimesByUser, userId: string, secureId: string, time: string): TimesByUser =>
  new Map(times).set(userId, new Map(times.get(userId)).set(secureId, time));

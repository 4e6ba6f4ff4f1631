/*
 * Works out when a letter ships and arrives, and derives its status from those times and the clock
 * on each call, so no status is stored.
 */
import { koreaDay, now } from '../clock';
import type { Input } from '../input';

import type { LetterRecord } from './records';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** A letter leaves the post office at 17:30 on the next day in Korea, and arrives between 18:00 and 20:00. */
export function deliveryOf(letterId: number, createdAt: string) {
  // Letter 20 arrives at 18:20, since 140 % 120 is 20. The remainder stays below 120, so 20:00
  // itself is not reached.
  const nextDay = Date.parse(koreaDay({ days: 1 }, new Date(createdAt)));
  return {
    shippingAt: new Date(nextDay + 17.5 * HOUR).toISOString(),
    scheduledArrivalAt: new Date(nextDay + 18 * HOUR + ((letterId * 7) % 120) * MINUTE).toISOString(),
  };
}

export function hasArrived({ scheduledArrivalAt }: LetterRecord): boolean {
  return scheduledArrivalAt <= now().toISOString();
}

export function statusOf(letter: LetterRecord): Input<'LetterStatus'> {
  if (letter.openedAt !== null) return 'OPENED';
  if (hasArrived(letter)) return 'ARRIVED';
  return letter.shippingAt <= now().toISOString() ? 'SHIPPING' : 'REGISTERED';
}

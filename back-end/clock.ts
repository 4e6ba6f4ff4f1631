const HOUR = 3_600_000;
const KOREA_OFFSET = 9 * HOUR;

let shift = 0;

/** The back-end's time: the machine's own, unless a test has set it. A set clock goes on ticking. */
export function now(): Date {
  return new Date(Date.now() + shift);
}

/** Null goes back to the machine's time. */
export function setClock(to: Date | null): void {
  shift = to === null ? 0 : to.getTime() - Date.now();
}

/** Midnight in Korea of today, or of another moment's day, moved by months and days. As instant text. */
export function koreaDay(move: { months?: number; days?: number } = {}, from = now()): string {
  // Korea has no summer time.
  const today = new Date(from.getTime() + KOREA_OFFSET);
  const midnight = Date.UTC(
    today.getUTCFullYear(),
    today.getUTCMonth() + (move.months ?? 0),
    today.getUTCDate() + (move.days ?? 0),
  );
  return new Date(midnight - KOREA_OFFSET).toISOString();
}

/** Midnight in Korea of a date such as 2025-03-05, as instant text. */
export function koreaMidnight(date: string): string {
  return new Date(`${date}T00:00:00+09:00`).toISOString();
}

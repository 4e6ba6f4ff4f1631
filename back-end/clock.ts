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

/** Midnight in Korea of today moved by months and days, as instant text. Korea has no summer time. */
export function koreaDay(move: { months?: number; days?: number } = {}): string {
  const today = new Date(now().getTime() + KOREA_OFFSET);
  const midnight = Date.UTC(
    today.getUTCFullYear(),
    today.getUTCMonth() + (move.months ?? 0),
    today.getUTCDate() + (move.days ?? 0),
  );
  return new Date(midnight - KOREA_OFFSET).toISOString();
}

import { useEffect, useState } from 'react';

type Rest = typeof import('./rest');

const RELOADED = 'reloaded-for-missing-piece';
let rest: Rest | undefined;

/** Fetches what a start doesn't need, once. */
export const fetchRest = async () => (rest ??= await import('./rest'));

/**
 * The same for somebody who waits for it. A release takes the code of the one before away: a new page knows the
 * new one. If that doesn't help either, the failure is the caller's.
 */
async function needRest() {
  try {
    await fetchRest();
    sessionStorage.removeItem(RELOADED);
  } catch (failure) {
    // Without a network a new page would be none.
    if (!navigator.onLine || sessionStorage.getItem(RELOADED)) throw failure;
    sessionStorage.setItem(RELOADED, 'true');
    location.reload();
    await new Promise(() => undefined);
  }
}

/** The rest of the code, for a view that can't be drawn without it. */
export function useRest() {
  const [found, setFound] = useState(rest);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (found || hasFailed) return;
    needRest().then(
      () => setFound(rest),
      () => setHasFailed(true),
    );
  }, [found, hasFailed]);

  return { rest: found, hasFailed, retry: async () => setHasFailed(false) };
}

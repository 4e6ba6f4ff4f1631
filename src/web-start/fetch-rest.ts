import { useEffect } from 'react';
import { create } from 'zustand';

interface RestState {
  rest: typeof import('./rest') | undefined;
  hasFailed: boolean;
}

const RELOADED = 'reloaded-for-missing-piece';
const RETRY_MS = 3000;
const SITE_LIMIT_MS = 15_000;

const useRestState = create<RestState>(() => ({ rest: undefined, hasFailed: false }));

let fetching: Promise<typeof import('./rest')> | undefined;

/** Fetches what a start doesn't need, once. Every view that waits for it learns of it, whoever asked. */
export async function fetchRest() {
  const known = useRestState.getState().rest;
  if (known) return known;
  fetching ??= import('./rest').finally(() => (fetching = undefined));
  const rest = await fetching;
  useRestState.setState({ rest, hasFailed: false });
  return rest;
}

/** Whether a new page could be had. The browser's own word on the network misses a connection that is only poor. */
const isSiteThere = () =>
  fetch('/', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(SITE_LIMIT_MS) }).then(
    ({ ok }) => ok,
    () => false,
  );

/**
 * The same for somebody who waits for it: tries until the network is back. A release takes the code of the one
 * before away: a new page knows the new one.
 */
async function findRest() {
  let wasThere = false;
  for (;;) {
    try {
      await fetchRest();
      sessionStorage.removeItem(RELOADED);
      return;
    } catch (failure) {
      // Code that fell silent is there, and a new page would get it no sooner.
      const isSilent = failure instanceof DOMException && failure.name === 'AbortError';
      const isThere = !isSilent && (await isSiteThere());
      // Only the code is missing, and not because the network came back a moment too late.
      if (wasThere && isThere) break;
      wasThere = isThere;
      if (isThere) continue;
      useRestState.setState({ hasFailed: true });
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
  if (sessionStorage.getItem(RELOADED)) {
    useRestState.setState({ hasFailed: true });
    return;
  }
  sessionStorage.setItem(RELOADED, 'true');
  location.reload();
  await new Promise(() => undefined);
}

let search: Promise<void> | undefined;

/** The rest of the code, if it is there. */
export const useFetchedRest = () => useRestState(({ rest }) => rest);

/** The rest of the code, for a view that can't be drawn without it. */
export function useRest() {
  const { rest, hasFailed } = useRestState();

  useEffect(() => {
    if (rest || hasFailed) return;
    search ??= findRest().finally(() => (search = undefined));
  }, [rest, hasFailed]);

  return { rest, hasFailed, retry: async () => useRestState.setState({ hasFailed: false }) };
}

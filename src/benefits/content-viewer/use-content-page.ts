import { useEffect, useRef, useState } from 'react';

import { isTrustedAddress } from '@/frame/browser/trusted-address';

import { loadDrawing } from './load-drawing';

const REPLY_LIMIT_MS = 20_000;

async function loadHtml(address: string, signal: AbortSignal) {
  const response = await fetch(address, { signal });
  if (!response.ok) throw new Error(`The page answers ${response.status}`);
  return response.text();
}

async function loadPage(address: string, signal: AbortSignal) {
  if (!isTrustedAddress(address)) throw new Error('Not an address to fetch from');
  const [html, { ContentPage }] = await Promise.all([loadHtml(address, signal), loadDrawing()]);
  return { html, ContentPage };
}

type Page = Awaited<ReturnType<typeof loadPage>>;

/** The page at an address, with what draws it. Null when it can't be had, nothing while it is on its way. */
export function useContentPage(address: string) {
  const [loaded, setLoaded] = useState<{ address: string; page: Page | null }>();
  const running = useRef<AbortController>(undefined);

  const load = async () => {
    running.current?.abort();
    const request = new AbortController();
    running.current = request;
    const timer = setTimeout(() => request.abort(), REPLY_LIMIT_MS);
    const page = await loadPage(address, request.signal).catch(() => null);
    clearTimeout(timer);
    // Another request has taken over, or the screen is gone.
    if (running.current !== request) return undefined;
    setLoaded({ address, page });
    return { data: page };
  };
  useEffect(() => {
    void load();
    return () => {
      running.current?.abort();
      running.current = undefined;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only another address is another page
  }, [address]);

  const reload = () => {
    setLoaded(undefined);
    return load();
  };
  return { page: loaded?.address === address ? loaded.page : undefined, reload };
}

import type { InMemoryCache, NormalizedCacheObject } from '@apollo/client';

import { fastStorage } from '@/device/fast-storage';

import { isDev } from '../env';
import { useAuthTokenStore } from '../session/auth-token-store';
import { whenHydrated } from '../storage/persisted';

const KEY = 'graphql-cache';
/** Writes that follow one another this closely become one. */
const GATHER_MS = 1000;

interface Kept {
  /** Whose data it is; null when nobody was signed in. */
  userId: string | null;
  data: NormalizedCacheObject;
}

/** Keeps a copy of the normalised cache on the device. */
export function createPersistor(cache: InMemoryCache) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function log(message: string) {
    if (isDev) console.debug(`[cache] ${message}`);
  }

  const currentUserId = () => useAuthTokenStore.getState().currentUserId;

  async function write() {
    timer = undefined;
    try {
      const text = JSON.stringify({ userId: currentUserId(), data: cache.extract() } satisfies Kept);
      await fastStorage.set(KEY, text);
      log(`kept ${text.length} characters`);
    } catch (error) {
      // A full device costs the next start its data, not this one.
      console.warn('[cache] not kept', error);
    }
  }

  return {
    schedule() {
      timer ??= setTimeout(() => void write(), GATHER_MS);
    },
    async restore() {
      const [text] = await Promise.all([fastStorage.get(KEY), whenHydrated(useAuthTokenStore)]);
      if (text === undefined) return;
      const { userId, data } = JSON.parse(text) as Partial<Kept>;
      // Two tabs of a browser share this copy, but each has a session of its own.
      if (!data || userId !== currentUserId()) return;
      cache.restore(data);
      log(`restored ${text.length} characters`);
    },
    async purge() {
      clearTimeout(timer);
      timer = undefined;
      await fastStorage.remove(KEY);
      log('purged');
    },
  };
}

import type { InMemoryCache, NormalizedCacheObject } from '@apollo/client';

import { fastStorage } from '@/device/fast-storage';

import { isDev } from '../env';

const KEY = 'graphql-cache';
/** Writes that follow one another this closely become one. */
const GATHER_MS = 1000;

/** Keeps a copy of the normalised cache on the device. */
export function createPersistor(cache: InMemoryCache) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function log(message: string) {
    if (isDev) console.debug(`[cache] ${message}`);
  }

  async function write() {
    timer = undefined;
    try {
      const text = JSON.stringify(cache.extract());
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
      const text = await fastStorage.get(KEY);
      if (text === undefined) return;
      cache.restore(JSON.parse(text) as NormalizedCacheObject);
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

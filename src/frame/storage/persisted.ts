import AsyncStorage from '@react-native-async-storage/async-storage';
import { useSyncExternalStore } from 'react';
import { createJSONStorage, type PersistStorage, type StateStorage } from 'zustand/middleware';

import { watchOtherTabs } from '@/device/other-tabs';

import { convertNestedMapToNestedObject, convertNestedObjectToNestedMap } from './nested-map';

type JSONOptions = Parameters<typeof createJSONStorage>[1];

/** Keeps stores as JSON. What can't be read counts as absent: a store that waits for it would never be ready. */
export function jsonStorage<State>(
  getStorage: () => StateStorage,
  options?: JSONOptions,
): PersistStorage<State> {
  const storage = createJSONStorage<State>(getStorage, options);
  if (!storage) throw new Error('There is no storage');
  return {
    ...storage,
    getItem: async (name) => {
      try {
        return await storage.getItem(name);
      } catch {
        return null;
      }
    },
  };
}

/**
 * Where persisted stores keep themselves: the device's key-value storage. What it refuses, for it can be full, lasts
 * until the app ends.
 */
export function deviceStorage<State>(options?: JSONOptions): PersistStorage<State> {
  const storage = jsonStorage<State>(() => AsyncStorage, options);
  return {
    ...storage,
    setItem: async (name, value) => {
      try {
        await storage.setItem(name, value);
      } catch {
        // Nobody waits for it.
      }
    },
  };
}

/** The same for a store with one field that is a map, which JSON can't hold. */
export const deviceStorageWithMap = <State>(field: keyof State & string) =>
  deviceStorage<State>({
    replacer: (_, value) => (value instanceof Map ? Object.fromEntries(value) : value),
    reviver: (key, value) => (key === field ? new Map(Object.entries(value as object)) : value),
  });

/** The same for a store with one field that is a map of maps. */
export const deviceStorageWithNestedMap = <State>(field: keyof State & string) =>
  deviceStorage<State>({
    replacer: (_, value) => (value instanceof Map ? convertNestedMapToNestedObject(value) : value),
    reviver: (key, value) =>
      key === field ? convertNestedObjectToNestedMap(value as Record<string, unknown>) : value,
  });

interface PersistedStore {
  persist: { hasHydrated: () => boolean; onFinishHydration: (listener: () => void) => () => void };
}

/** Whether the store holds what the device kept for it. A reset of the stores doesn't take that back. */
export const useHasHydrated = ({ persist }: PersistedStore) =>
  useSyncExternalStore(persist.onFinishHydration, persist.hasHydrated);

/** Resolves once the store holds what the device kept for it. */
export const whenHydrated = ({ persist }: PersistedStore) =>
  new Promise<void>((resolve) => {
    if (persist.hasHydrated()) return resolve();
    const stop = persist.onFinishHydration(() => {
      stop();
      resolve();
    });
  });

/** Changes a store, but not before it holds what the device kept: the two would overwrite each other. */
export function onceHydrated(store: PersistedStore, change: () => void) {
  if (store.persist.hasHydrated()) change();
  else void whenHydrated(store).then(change);
}

interface SharedStore {
  setState: (kept: never) => void;
  persist: {
    getOptions: () => { name?: string; storage?: Pick<PersistStorage<unknown>, 'getItem'> | undefined };
  };
}

/** Takes over what other tabs of the browser write. Not by `rehydrate`: the store would count as unread meanwhile. */
export function followOtherTabs({ setState, persist }: SharedStore) {
  const { name = '', storage } = persist.getOptions();
  watchOtherTabs(name, async () => {
    const kept = await storage?.getItem(name);
    if (kept) setState(kept.state as never);
  });
}

/*
 * Keeps strings in MMKV behind promises, though the store itself answers at once.
 */
import { createMMKV } from 'react-native-mmkv';

const store = createMMKV();

export const fastStorage = {
  get: async (key: string) => store.getString(key),
  set: async (key: string, value: string) => store.set(key, value),
  remove: async (key: string) => {
    store.remove(key);
  },
};

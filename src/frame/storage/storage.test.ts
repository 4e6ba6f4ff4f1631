import AsyncStorage from '@react-native-async-storage/async-storage';
import { persist } from 'zustand/middleware';

import { create, resetAllStores } from './create';
import { convertNestedMapToNestedObject, convertNestedObjectToNestedMap, isNestedObject } from './nested-map';
import { deviceStorage, whenHydrated } from './persisted';

const makeStore = (name: string) =>
  create<{ count: number; more?: string }>()(
    persist(() => ({ count: 0 }), {
      name,
      storage: deviceStorage(),
      partialize: ({ count }) => ({ count }),
    }),
  );

test('a store finds what it kept, and a reset brings it back to its first state', async () => {
  await AsyncStorage.setItem('a', JSON.stringify({ state: { count: 3 }, version: 0 }));
  const store = makeStore('a');
  await whenHydrated(store);
  expect(store.getState().count).toBe(3);
  store.setState({ more: 'x' });
  resetAllStores();
  expect(store.getState()).toEqual({ count: 0 });
  expect(JSON.parse((await AsyncStorage.getItem('a')) ?? '')).toEqual({ state: { count: 0 }, version: 0 });
});

test('a store whose kept text is damaged starts anew instead of never', async () => {
  await AsyncStorage.setItem('b', '{');
  const store = makeStore('b');
  await whenHydrated(store);
  expect(store.getState().count).toBe(0);
});

test('maps of maps survive as JSON', () => {
  const map = new Map([['7', new Map([['a', 1]])]]);
  const object = JSON.parse(JSON.stringify(convertNestedMapToNestedObject(map))) as Record<string, unknown>;
  expect(isNestedObject(object)).toBe(true);
  expect(convertNestedObjectToNestedMap({ ...object, dropped: 'text' })).toEqual(map);
  expect(isNestedObject({ ...object, dropped: 'text' })).toBe(false);
});

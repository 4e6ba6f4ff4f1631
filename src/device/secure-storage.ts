/*
 * Passes reads, writes and removals by name straight to the phone's secure store.
 */
import * as SecureStore from 'expo-secure-store';

export const secureStorage = {
  getItem: (name: string) => SecureStore.getItemAsync(name),
  setItem: (name: string, value: string) => SecureStore.setItemAsync(name, value),
  removeItem: (name: string) => SecureStore.deleteItemAsync(name),
};

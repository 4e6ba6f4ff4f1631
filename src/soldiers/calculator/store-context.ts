import { createContext, use } from 'react';
import { type StoreApi, useStore } from 'zustand';

/** A store that lives as long as the provider that makes it, and the hooks that read it. */
export function createStoreContext<State>(providerName: string) {
  const StoreContext = createContext<StoreApi<State> | null>(null);

  /** The store itself, for those who follow it without drawing. */
  function useStoreApi() {
    const store = use(StoreContext);
    if (!store) throw new Error(`Missing ${providerName}`);
    return store;
  }

  const useStoreContext = <Value>(select: (state: State) => Value) => useStore(useStoreApi(), select);

  return { StoreContext, useStoreApi, useStoreContext };
}

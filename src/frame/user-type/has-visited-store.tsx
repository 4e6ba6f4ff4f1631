import { createContext, type ReactNode, use, useState } from 'react';
import { createStore, useStore } from 'zustand';

interface HasVisitedStore {
  hasVisitedSelectUserTypeScreen: boolean;
  actions: { visitSelectUserTypeScreen: () => void };
}

const makeStore = () =>
  createStore<HasVisitedStore>((set) => ({
    hasVisitedSelectUserTypeScreen: false,
    actions: { visitSelectUserTypeScreen: () => set({ hasVisitedSelectUserTypeScreen: true }) },
  }));

const HasVisitedStoreContext = createContext<ReturnType<typeof makeStore> | null>(null);

/** Remembers for one session whether the choice of user type was shown: no advert greets a new user. */
export function HasVisitedStoreProvider({ children }: { children: ReactNode }) {
  const [store] = useState(makeStore);
  return <HasVisitedStoreContext value={store}>{children}</HasVisitedStoreContext>;
}

function useHasVisitedStore<Value>(select: (state: HasVisitedStore) => Value) {
  const store = use(HasVisitedStoreContext);
  if (!store) throw new Error('Missing HasVisitedStoreProvider');
  return useStore(store, select);
}

export const useHasVisitedSelectUserTypeScreen = () =>
  useHasVisitedStore((state) => state.hasVisitedSelectUserTypeScreen);
export const useHasVisitedActions = () => useHasVisitedStore((state) => state.actions);

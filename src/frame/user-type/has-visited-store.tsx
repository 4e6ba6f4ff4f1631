import { createProvidedStore } from '../storage/provided';

interface HasVisitedStore {
  hasVisitedSelectUserTypeScreen: boolean;
  actions: { visitSelectUserTypeScreen: () => void };
}

const { Provider, useSelect } = createProvidedStore<HasVisitedStore>(
  'Missing HasVisitedStoreProvider',
  () => (set) => ({
    hasVisitedSelectUserTypeScreen: false,
    actions: { visitSelectUserTypeScreen: () => set({ hasVisitedSelectUserTypeScreen: true }) },
  }),
);

/** Remembers for one session whether the choice of user type was shown: no advert greets a new user. */
export const HasVisitedStoreProvider = Provider;

export const useHasVisitedSelectUserTypeScreen = () =>
  useSelect((state) => state.hasVisitedSelectUserTypeScreen);
export const useHasVisitedActions = () => useSelect((state) => state.actions);

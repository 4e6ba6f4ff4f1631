import {
  create as createStore,
  type StateCreator,
  type StoreApi,
  type StoreMutatorIdentifier,
  type UseBoundStore,
} from 'zustand';

import { followOtherTabs } from './persisted';

const resets: (() => void)[] = [];

/** Makes a store that `resetAllStores` can bring back to its first state. */
export const create =
  <State>() =>
  <Mutators extends [StoreMutatorIdentifier, unknown][] = []>(
    definition: StateCreator<State, [], Mutators>,
  ) => {
    const store = createStore<State>()(definition);
    const { getInitialState, setState } = store as unknown as UseBoundStore<StoreApi<State>>;
    resets.push(() => setState(getInitialState(), true));
    // Two tabs of a browser would write each other's changes away.
    if ('persist' in store) followOtherTabs(store as never);
    return store;
  };

/** Brings every store made with the factory back to its first state, in the order of creation. */
export function resetAllStores() {
  for (const reset of resets) reset();
}

import {
  create as createStore,
  type StateCreator,
  type StoreApi,
  type StoreMutatorIdentifier,
  type UseBoundStore,
} from 'zustand';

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
    return store;
  };

/** Brings every store made with the factory back to its first state, in the order of creation. */
export function resetAllStores() {
  for (const reset of resets) reset();
}

import { type Context, createContext, type PropsWithChildren, use, useState } from 'react';
import { createStore, type StateCreator, type StoreApi, useStore } from 'zustand';

/** A context without a default: reading it outside its provider fails with `missing`. */
export function createProvidedContext<Value>(missing: string): [Context<Value | null>, () => Value] {
  const Provided = createContext<Value | null>(null);
  function useProvided() {
    const value = use(Provided);
    if (value === null) throw new Error(missing);
    return value;
  }
  return [Provided, useProvided];
}

/**
 * A store that lives as long as the provider that makes it, from that provider's first properties. Reading it
 * outside fails with `missing`.
 */
export function createProvidedStore<State, Props extends object = object>(
  missing: string,
  define: (props: Props) => StateCreator<State>,
) {
  const [StoreContext, useStoreApi] = createProvidedContext<StoreApi<State>>(missing);

  function Provider({ children, ...props }: PropsWithChildren<Props>) {
    const [store] = useState(() => createStore(define(props as unknown as Props)));
    return <StoreContext value={store}>{children}</StoreContext>;
  }

  return {
    Provider,
    /** The store itself, for those who follow it without drawing. */
    useStoreApi,
    useSelect: <Value,>(select: (state: State) => Value) => useStore(useStoreApi(), select),
  };
}

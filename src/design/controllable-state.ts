import { useState } from 'react';

/** Whether the caller controls the value, and the value that counts. */
export function useControllableProp<T>(prop: T | undefined, state: T): [isControlled: boolean, value: T] {
  return prop === undefined ? [false, state] : [true, prop];
}

interface ControllableState<T> {
  value?: T | undefined;
  defaultValue: T;
  onChange?: ((value: T) => void) | undefined;
  shouldUpdate?: (current: T, next: T) => boolean;
}

/** A value that the caller may keep, or leave to the control. */
export function useControllableState<T>({
  value: prop,
  defaultValue,
  onChange,
  shouldUpdate = (current, next) => !Object.is(current, next),
}: ControllableState<T>) {
  const [state, setState] = useState(defaultValue);
  const [isControlled, value] = useControllableProp(prop, state);

  const setValue = (next: T | ((current: T) => T)) => {
    const nextValue = typeof next === 'function' ? (next as (current: T) => T)(value) : next;
    if (!shouldUpdate(value, nextValue)) return;
    if (!isControlled) setState(nextValue);
    onChange?.(nextValue);
  };
  return [value, setValue] as const;
}

import { useLayoutEffect, useRef, useState } from 'react';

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

  // A setter kept by a timer or a gesture still reaches the handlers of today.
  const latest = useRef({ value, isControlled, onChange, shouldUpdate });
  useLayoutEffect(() => {
    latest.current = { value, isControlled, onChange, shouldUpdate };
  });

  const setValue = (next: T | ((current: T) => T)) => {
    const now = latest.current;
    const nextValue = typeof next === 'function' ? (next as (current: T) => T)(now.value) : next;
    if (!now.shouldUpdate(now.value, nextValue)) return;
    if (!now.isControlled) {
      now.value = nextValue;
      setState(nextValue);
    }
    now.onChange?.(nextValue);
  };
  return [value, setValue] as const;
}

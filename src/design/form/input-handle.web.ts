import type { TextInput } from 'react-native';

/** The browser's input by another name selects text as the phone's does. */
export const inputHandle = (view: TextInput & Partial<HTMLInputElement>) =>
  Object.assign(view, {
    setSelection: (start: number, end = start) => view.setSelectionRange?.(start, end),
  });

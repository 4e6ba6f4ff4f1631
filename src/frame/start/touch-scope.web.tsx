import type { KeyboardEvent } from 'react';
import { View } from 'react-native';

import type * as phone from './touch-scope';

const SPACE = ' ';
/** Keys that the browser itself understands only on its own links and fields, not on what the app draws as such. */
const unheardKeys: Record<string, string> = {
  link: 'Enter',
  radio: SPACE,
  checkbox: SPACE,
  tab: SPACE,
  menuitem: SPACE,
};

function press(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const key = unheardKeys[target.getAttribute('role') ?? ''];
  if (event.key !== key || target.matches('a, button, input')) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

/** A browser needs no scope for touches, but one for keys. */
export const TouchScope: typeof phone.TouchScope = ({ children }) => (
  <View className="flex-1" {...{ onKeyDownCapture: press }}>
    {children}
  </View>
);

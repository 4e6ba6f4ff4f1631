import { useIsFocused } from 'expo-router';
import type { PropsWithChildren } from 'react';

import { createProvidedContext } from '@/frame/storage/provided';

const [FocusStatusContext, useFocusStatusContext] = createProvidedContext<{ isFocused: boolean }>(
  'Missing FocusStatusContextProvider',
);
export { useFocusStatusContext };

/** Tells the soldiers of a screen whether it is the one in front. */
export function FocusStatusProvider({ children }: PropsWithChildren) {
  return <FocusStatusContext value={{ isFocused: useIsFocused() }}>{children}</FocusStatusContext>;
}

import { useFocusEffect } from 'expo-router';
import { createContext, type PropsWithChildren, use, useCallback, useState } from 'react';

const FocusStatusContext = createContext<{ isFocused: boolean } | null>(null);

/** Tells the soldiers of a screen whether it is the one in front. */
export function FocusStatusProvider({ children }: PropsWithChildren) {
  const [isFocused, setIsFocused] = useState(true);
  useFocusEffect(
    // Another function would count as another focus.
    useCallback(() => {
      setIsFocused(true);
      return () => setIsFocused(false);
    }, []),
  );
  return <FocusStatusContext value={{ isFocused }}>{children}</FocusStatusContext>;
}

export function useFocusStatusContext() {
  const context = use(FocusStatusContext);
  if (!context) throw new Error('Missing FocusStatusContextProvider');
  return context;
}

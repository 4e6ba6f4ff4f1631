import { createContext, type RefObject, use } from 'react';
import type { View } from 'react-native';

/** The view that sharing makes a picture of. */
export const CaptureViewRefContext = createContext<{ captureViewRef: RefObject<View | null> } | null>(null);

export function useCaptureViewRefContext() {
  const context = use(CaptureViewRefContext);
  if (!context) throw new Error('Missing CaptureViewRefContextProvider');
  return context;
}

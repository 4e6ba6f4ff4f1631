import { type RefObject } from 'react';
import type { View } from 'react-native';
import { createProvidedContext } from '@/frame/storage/provided';

/** The view that sharing makes a picture of. */
export const [CaptureViewRefContext, useCaptureViewRefContext] = createProvidedContext<{
  captureViewRef: RefObject<View | null>;
}>('Missing CaptureViewRefContextProvider');

import { type PropsWithChildren, type RefObject, useRef } from 'react';
import type { View } from 'react-native';

import { createProvidedContext } from '@/frame/storage/provided';

const [PostDetailViewRefContext, usePostDetailViewRefContext] = createProvidedContext<{
  postDetailViewRef: RefObject<View | null>;
}>('Missing PostDetailViewRefContextProvider');

export { usePostDetailViewRefContext };

/** The part of the screen that is shared as a picture. */
export function PostDetailViewRefProvider({ children }: PropsWithChildren) {
  const postDetailViewRef = useRef<View>(null);
  return <PostDetailViewRefContext value={{ postDetailViewRef }}>{children}</PostDetailViewRefContext>;
}

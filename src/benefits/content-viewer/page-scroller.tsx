import { createContext, type ReactNode, type RefObject, use, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import { CustomScrollView } from '@/design/scroll/custom-scroll-view';

type Heading = RefObject<View | null>;

const PageScrollerContext = createContext<{
  /** Takes note of a heading that the page's own links can lead to; answers the function that forgets it. */
  register: (id: string, heading: Heading) => () => void;
  scrollTo: (id: string) => void;
} | null>(null);

export const usePageScroller = () => use(PageScrollerContext);

export function PageScroller({ children }: { children: ReactNode }) {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [headings] = useState(() => new Map<string, Heading>());

  const register = (id: string, heading: Heading) => {
    headings.set(id, heading);
    return () => void headings.delete(id);
  };
  const scrollTo = (id: string) => {
    if (!content.current) return;
    // Asked only now: an opened toggle list or a picture above may have moved it.
    headings
      .get(id)
      ?.current?.measureLayout(content.current, (_, y) =>
        scrollView.current?.scrollTo({ y, animated: true }),
      );
  };
  return (
    <PageScrollerContext value={{ register, scrollTo }}>
      <CustomScrollView ref={scrollView} className="flex-1">
        <View ref={content} collapsable={false}>
          {children}
        </View>
      </CustomScrollView>
    </PageScrollerContext>
  );
}

import type { PropsWithChildren } from 'react';
import { Pressable, View } from 'react-native';

import { CelebrityListItemContainer, CelebrityListItemProfile } from '@/cheer/celebrity-list-item';

import type { ListedCelebrity } from './documents';

interface CelebrityRowProps {
  data: ListedCelebrity;
  className: string;
  /** For the part before the row's end. */
  onPress?: () => void;
}

/** A celebrity without a rank, and what stands at the row's end. */
export function CelebrityRow({ data, className, onPress, children }: PropsWithChildren<CelebrityRowProps>) {
  const Main = onPress ? Pressable : View;
  return (
    <CelebrityListItemContainer className={className}>
      <Main {...(onPress && { role: 'link', onPress })} className="h-full flex-1 flex-row items-center gap-2">
        <CelebrityListItemProfile size="sm" data={data} />
      </Main>
      {children}
    </CelebrityListItemContainer>
  );
}

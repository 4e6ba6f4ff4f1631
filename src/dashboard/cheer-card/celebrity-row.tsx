import type { PropsWithChildren } from 'react';
import { Pressable, View } from 'react-native';

import { getCheerScore, useCelebrityLabels } from '@/cheer/celebrity-labels';
import {
  CelebrityListItemContainer,
  CelebrityListItemContent,
  CelebrityListItemProfileImage,
} from '@/cheer/celebrity-list-item';

import type { ListedCelebrity } from './documents';

interface CelebrityRowProps {
  data: ListedCelebrity;
  className: string;
  /** For the part before the row's end. */
  onPress?: () => void;
}

/** A celebrity without a rank, and what stands at the row's end. */
export function CelebrityRow({ data, className, onPress, children }: PropsWithChildren<CelebrityRowProps>) {
  const { dDay, isBirthday } = useCelebrityLabels(data);
  const Main = onPress ? Pressable : View;
  return (
    <CelebrityListItemContainer className={className}>
      <Main {...(onPress && { role: 'link', onPress })} className="h-full flex-1 flex-row items-center gap-2">
        <CelebrityListItemProfileImage
          profileImageUrl={data.profileImageUrl}
          isBirthday={isBirthday}
          size="sm"
        />
        <CelebrityListItemContent
          groupName={data.groupName}
          name={data.name}
          englishName={data.englishName}
          cheerScore={getCheerScore(data.totalCheerMessageCount)}
          dDay={dDay}
          isBirthday={isBirthday}
        />
      </Main>
      {children}
    </CelebrityListItemContainer>
  );
}

import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';

interface GuideMentProps {
  /** The first line. */
  children: ReactNode;
  description: string;
  count: number;
}

/** What to do on a step of the way to a menu, and how many candidates there are. */
export function GuideMent({ children, description, count }: GuideMentProps) {
  return (
    <View className="gap-1 border-b border-semantic-line-normal px-4 py-5">
      <Text className="font-bold text-title1">{children}</Text>
      <Text className="text-body2 text-semantic-text-alternative">{description}</Text>
      <Text className="text-body2 text-semantic-text-alternative">식단표 후보 수 : {count}개</Text>
    </View>
  );
}

export function GuideMentLoading() {
  return (
    <View className="gap-1 border-b border-semantic-line-normal px-4 py-5">
      <Placeholder.Text width={240} fontSize={20} lineHeight={28} />
      <Placeholder.Text width={300} fontSize={14} lineHeight={20} />
      <Placeholder.Text width={110} fontSize={14} lineHeight={20} />
    </View>
  );
}

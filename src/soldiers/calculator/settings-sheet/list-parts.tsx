/*
 * Gives the sections of the settings sheet a common look for their headings and row titles.
 */
import { View } from 'react-native';

import { ListTitle as SharedListTitle } from '@/design/list/list';
import { Text } from '@/design/text/text';

export function SectionHeader({ title }: { title: string }) {
  return (
    <View className="h-10 justify-end px-4">
      <Text numberOfLines={1} className="font-medium text-caption1 text-semantic-text-alternative">
        {title}
      </Text>
    </View>
  );
}

/**
 * An enabled title passes no class, which leaves the shared title its own colour.
 */
export function ListTitle({ title, isDisabled = false }: { title: string; isDisabled?: boolean }) {
  return (
    <SharedListTitle className={isDisabled ? 'text-semantic-text-disable' : undefined}>
      {title}
    </SharedListTitle>
  );
}

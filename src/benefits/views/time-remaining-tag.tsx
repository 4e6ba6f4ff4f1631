/*
 * Lays a short text over its parent's top left corner, outside the layout's flow, so it takes no
 * room from the picture.
 */
import { View } from 'react-native';

import { Text } from '@/design/text/text';

/** Fits the top left corner of a card. */
export function TimeRemainingTag({ children }: { children: string }) {
  return (
    <View className="absolute left-0 top-0 rounded-br-[10px] rounded-tl-[10px] bg-semantic-fill-danger-subtle px-2 py-1">
      <Text className="font-semibold text-caption1 text-semantic-text-danger-strong">{children}</Text>
    </View>
  );
}

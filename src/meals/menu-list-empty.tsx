/*
 * Fills the free space with a bear and a centred description, for places that have no menus to
 * list.
 */
import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { Text } from '@/design/text/text';

export function MenuListEmpty({ description }: { description: string }) {
  return (
    <View className="flex-1 items-center justify-center gap-4 p-4">
      <DotsBear />
      <Text className="text-center text-title3 text-semantic-text-alternative">{description}</Text>
    </View>
  );
}

import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { Text } from '@/design/text/text';

/** Stands in place of a list without rows. */
export function NothingYet({ title, description }: { title: string; description?: string }) {
  return (
    <View className="flex-1 items-center justify-center gap-4 px-4">
      <DotsBear />
      <View className="items-center">
        <Text className="text-center text-title3 text-semantic-text-alternative">{title}</Text>
        {description !== undefined && (
          <Text className="text-center text-semantic-text-alternative">{description}</Text>
        )}
      </View>
    </View>
  );
}

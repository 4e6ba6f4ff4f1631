/*
 * Draws the message for a meal card without dishes; the emoji is hidden from screen readers, which
 * read just the description.
 */
import { View } from 'react-native';

import { Text } from '@/design/text/text';

export function FoodDashBoardFallback({ description }: { description: string }) {
  return (
    <View className="flex-row items-center gap-3">
      <Text aria-hidden className="text-[32px] leading-[40px]">
        🍚
      </Text>
      <Text className="shrink font-semibold text-title2 text-semantic-text-neutral">{description}</Text>
    </View>
  );
}

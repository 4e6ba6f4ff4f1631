import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { cn } from '@/design/cn';
import { Text } from '@/design/text/text';

interface NothingYetProps {
  title: string;
  description?: string;
  titleClassName?: string;
}

/** Stands in place of a list without rows. */
export function NothingYet({ title, description, titleClassName }: NothingYetProps) {
  return (
    <View className="flex-1 items-center justify-center gap-4 px-4">
      <DotsBear />
      <View className="items-center">
        <Text className={cn('text-center text-title3 text-semantic-text-alternative', titleClassName)}>
          {title}
        </Text>
        {description !== undefined && (
          <Text className="text-center text-semantic-text-alternative">{description}</Text>
        )}
      </View>
    </View>
  );
}

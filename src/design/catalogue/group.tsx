/*
 * Lays out the catalogue: Group puts a second-level heading above its children, and Row wraps
 * small items onto new lines when they run out of width.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '../text/text';

export function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View className="gap-3">
      <Text role="heading" aria-level={2} className="px-4 font-semibold text-title2">
        {title}
      </Text>
      {children}
    </View>
  );
}

export const Row = ({ children }: { children: ReactNode }) => (
  <View className="flex-row flex-wrap items-center gap-2 px-4">{children}</View>
);

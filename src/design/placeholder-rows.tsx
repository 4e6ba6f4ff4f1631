import type { ComponentType } from 'react';
import { View } from 'react-native';

/** Holds the place of a list that is loading. */
export const PlaceholderRows = ({ as: Row }: { as: ComponentType }) => (
  <View className="flex-1 overflow-hidden">
    {Array.from({ length: 10 }, (_, index) => (
      <Row key={index} />
    ))}
  </View>
);

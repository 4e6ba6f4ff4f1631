import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

export interface CustomFlatListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

export function CustomFlatList<Item>(props: CustomFlatListProps<Item>) {
  return <FlatList showsVerticalScrollIndicator={false} {...props} />;
}

import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { cssInterop } from 'nativewind';
import type { Ref } from 'react';

cssInterop(FlashList, { contentContainerClassName: 'contentContainerStyle' });

interface CustomRecyclerListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
  contentContainerClassName?: string | undefined;
}

export function CustomRecyclerList<Item>(props: CustomRecyclerListProps<Item>) {
  return <FlashList showsVerticalScrollIndicator={false} {...props} />;
}

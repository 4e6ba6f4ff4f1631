import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { cssInterop } from 'nativewind';
import type { Ref } from 'react';

import { RefreshControl } from './refresh-control';

cssInterop(FlashList, { contentContainerClassName: 'contentContainerStyle' });

interface CustomRecyclerListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
  contentContainerClassName?: string | undefined;
}

export function CustomRecyclerList<Item>({
  refreshing = false,
  onRefresh,
  ...props
}: CustomRecyclerListProps<Item>) {
  return (
    <FlashList
      // On a low phone some lists stand in a screen that scrolls, which would take every drag.
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      // The list's own one does nothing in a browser.
      {...(onRefresh && {
        refreshControl: <RefreshControl refreshing={refreshing ?? false} onRefresh={onRefresh} />,
      })}
      {...props}
    />
  );
}

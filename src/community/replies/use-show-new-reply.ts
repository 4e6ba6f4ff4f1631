import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';

import { isUnderWay } from './temporary-id';

/** For a list: moves it to the reply that its reader has just sent. */
export function useShowNewReply<Row extends { id: number }>(rows: readonly Row[]) {
  const ref = useRef<FlashListRef<Row>>(null);
  const lastId = rows.at(-1)?.id;
  return {
    ref,
    // Before it has been drawn, the end of the list isn't known.
    onContentSizeChange: () => {
      if (lastId !== undefined && isUnderWay(lastId)) void ref.current?.scrollToEnd({ animated: true });
    },
  };
}

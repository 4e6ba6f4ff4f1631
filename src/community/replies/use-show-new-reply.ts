import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';

import { isUnderWay } from './temporary-id';

/** Moves a list to the reply that its reader has just sent. */
export function useShowNewReply<Row extends { id: number }>(rows: readonly Row[]) {
  const ref = useRef<FlashListRef<Row>>(null);
  const lastId = rows.at(-1)?.id;
  useEffect(() => {
    if (lastId !== undefined && isUnderWay(lastId)) ref.current?.scrollToEnd({ animated: true });
  }, [lastId]);
  return ref;
}

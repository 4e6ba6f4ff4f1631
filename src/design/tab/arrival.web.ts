import { useEffect, useEffectEvent } from 'react';

import type { ArrivalProps } from './arrival';

/** In pages. */
const NEAR = 0.1;

/** Tells when a page has all but come to its place. */
export function Arrival({ index, position, onArrive }: ArrivalProps) {
  const follow = useEffectEvent(({ value }: { value: number }) => {
    if (Math.abs(value - index) < NEAR) onArrive();
  });
  useEffect(() => {
    const id = position.addListener((state) => follow(state));
    return () => position.removeListener(id);
  }, [position]);
  return null;
}

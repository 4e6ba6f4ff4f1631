import { type RefObject, useState } from 'react';
import type { ViewToken } from 'react-native';

import { type BenefitStatSource, DEFAULT_VIEWABILITY_CONFIG, useAddBenefitStat } from './benefit-stat';

const always: RefObject<boolean> = { current: true };

/**
 * Counts each benefit of a list once, when it is first seen. Keys are benefit ids. Everything here stays the same for
 * the list's life, as a list demands: what changes is read through `isOnScreenRef`, which tells whether the list itself
 * is to be seen.
 */
export function useImpressions(source: BenefitStatSource, isOnScreenRef = always) {
  const addStat = useAddBenefitStat();
  const [impressions] = useState(() => {
    const isSent = new Map<string, boolean>();
    const send = (key: string) => {
      isSent.set(key, true);
      addStat(Number(key), source, 'ADVERTISING_MATERIAL_VIEW_COUNT');
    };
    const onViewableItemsChanged = ({ viewableItems }: { viewableItems: ViewToken[] }) => {
      for (const { key } of viewableItems) {
        if (isSent.get(key)) continue;
        if (isOnScreenRef.current) send(key);
        else isSent.set(key, false);
      }
    };
    return {
      viewabilityConfigCallbackPairs: [
        { viewabilityConfig: DEFAULT_VIEWABILITY_CONFIG, onViewableItemsChanged },
      ],
      /** Counts what was seen while the list itself wasn't. */
      sendHeldBack: () => {
        for (const [key, sent] of isSent) if (!sent) send(key);
      },
      /** From now on everything counts once more. */
      startAnew: () => isSent.clear(),
    };
  });
  return impressions;
}

import { type RefObject, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';

import { DEFAULT_VIEWABILITY_CONFIG } from '@/benefits/records/benefit-stat';
import { createProvidedContext } from '@/frame/storage/provided';

import type { Slot } from './slots';

interface BenefitVisibility {
  isViewable: boolean;
  /** The same, for callbacks that run between two drawings. */
  isViewableRef: RefObject<boolean>;
}

/** Whether the benefits are on screen. As a context, no other card is drawn anew when that changes. */
export const [BenefitVisibilityContext, useBenefitVisibility] = createProvidedContext<BenefitVisibility>(
  'Missing BenefitVisibilityContextProvider',
);

/** Watches the home screen's list for its benefits. */
export function useWatchBenefits() {
  const isViewableRef = useRef(false);
  const [isViewable, setIsViewable] = useState(false);
  // The list accepts no other pair later on.
  const [pairs] = useState(() => [
    {
      viewabilityConfig: DEFAULT_VIEWABILITY_CONFIG,
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<Slot>[] }) => {
        isViewableRef.current = viewableItems.some(({ item }) => item === 'BENEFIT');
        setIsViewable(isViewableRef.current);
      },
    },
  ]);
  return { visibility: { isViewable, isViewableRef }, viewabilityConfigCallbackPairs: pairs };
}

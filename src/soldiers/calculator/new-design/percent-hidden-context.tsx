/*
 * Tells the components below whether this soldier's percentage is hidden. The provider reads the
 * flag from the user's own link to the soldier and puts it into context, where PercentTrack picks
 * it up.
 */
import type { PropsWithChildren } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';

export const isPercentHiddenProviderFragment = graphql(`
  fragment IsPercentHiddenProviderFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

const [IsPercentHiddenContext, useIsPercentHiddenContext] = createProvidedContext<{
  isPercentHidden: boolean;
}>('Missing IsPercentHiddenContextProvider');
export { useIsPercentHiddenContext };

interface IsPercentHiddenProviderProps extends PropsWithChildren {
  data: FragmentOf<typeof isPercentHiddenProviderFragment>;
}

export function IsPercentHiddenProvider({ data, children }: IsPercentHiddenProviderProps) {
  // `userSoldier` can be missing; the percentage then counts as visible, since the fallback is
  // false.
  const { userSoldier } = readFragment(isPercentHiddenProviderFragment, data);
  return (
    <IsPercentHiddenContext value={{ isPercentHidden: userSoldier?.hidePercentage ?? false }}>
      {children}
    </IsPercentHiddenContext>
  );
}

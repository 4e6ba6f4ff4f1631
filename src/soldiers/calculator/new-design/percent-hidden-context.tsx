import { createContext, type PropsWithChildren, use } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

export const isPercentHiddenProviderFragment = graphql(`
  fragment IsPercentHiddenProviderFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

const IsPercentHiddenContext = createContext<{ isPercentHidden: boolean } | null>(null);

interface IsPercentHiddenProviderProps extends PropsWithChildren {
  data: FragmentOf<typeof isPercentHiddenProviderFragment>;
}

export function IsPercentHiddenProvider({ data, children }: IsPercentHiddenProviderProps) {
  const { userSoldier } = readFragment(isPercentHiddenProviderFragment, data);
  return (
    <IsPercentHiddenContext value={{ isPercentHidden: userSoldier?.hidePercentage ?? false }}>
      {children}
    </IsPercentHiddenContext>
  );
}

export function useIsPercentHiddenContext() {
  const context = use(IsPercentHiddenContext);
  if (!context) throw new Error('Missing IsPercentHiddenContextProvider');
  return context;
}

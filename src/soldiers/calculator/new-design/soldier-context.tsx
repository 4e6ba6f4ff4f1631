import { createContext, type PropsWithChildren, use } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useIsRepresentative } from '@/soldiers/records/representative';
import type { SoldierInstance } from '@/soldiers/records/soldier-context';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';

import { getKoreaStartOfDay } from '@/soldiers/status/korea-midnight';
import { SoldierStatusStoreProvider } from '@/soldiers/status/soldier-status-store';

export const soldierProviderInCalculatorPageFragment = graphql(
  `
    fragment SoldierProviderInCalculatorPageFragment on SoldierV2 {
      id
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

interface SoldierContextValue {
  soldier: SoldierInstance;
  isRepresentativeSoldier: boolean;
  /** Position of the soldier's page. */
  index: number;
}

const SoldierContext = createContext<SoldierContextValue | null>(null);

interface SoldierProviderProps extends PropsWithChildren {
  data: FragmentOf<typeof soldierProviderInCalculatorPageFragment>;
  index: number;
}

export function SoldierProvider({ data, index, children }: SoldierProviderProps) {
  const record = readFragment(soldierProviderInCalculatorPageFragment, data);
  const isRepresentativeSoldier = useIsRepresentative(record.id);
  const soldier = createSoldierInstance(record);

  return (
    <SoldierStatusStoreProvider
      initialIsInMilitaryService={soldier.isInMilitaryService()}
      initialIsBeforeEnlistment={getKoreaStartOfDay() < soldier.startDate()}
    >
      <SoldierContext value={{ soldier, isRepresentativeSoldier, index }}>{children}</SoldierContext>
    </SoldierStatusStoreProvider>
  );
}

export function useSoldierContext() {
  const context = use(SoldierContext);
  if (!context) throw new Error('Missing SoldierContextProvider');
  return context;
}

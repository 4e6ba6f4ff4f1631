/*
 * Turns the raw record of one soldier into a soldier instance and gives it, with the page's index,
 * to the tree below through SoldierPageProvider.
 */
import type { PropsWithChildren } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';
import { SoldierPageProvider } from '@/soldiers/status/soldier-page';

export const soldierProviderInCalculatorPageFragment = graphql(
  `
    fragment SoldierProviderInCalculatorPageFragment on SoldierV2 {
      id
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

interface SoldierProviderProps extends PropsWithChildren {
  data: FragmentOf<typeof soldierProviderInCalculatorPageFragment>;
  index: number;
}

/**
 * The record is unmasked first, yet createSoldierInstance takes it as its own masked fragment, so
 * new fields for the instance belong in CreateSoldierInstanceFragment and not here.
 */
export function SoldierProvider({ data, index, children }: SoldierProviderProps) {
  const record = readFragment(soldierProviderInCalculatorPageFragment, data);
  return (
    <SoldierPageProvider soldier={createSoldierInstance(record)} index={index}>
      {children}
    </SoldierPageProvider>
  );
}

import type { ReactNode } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';

import { createSoldierInstance, createSoldierInstanceFragment } from './soldier-instance';

export const soldierProviderFragment = graphql(
  `
    fragment SoldierProviderFragment on SoldierV2 {
      id
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

export type SoldierInstance = ReturnType<typeof createSoldierInstance>;

export const [SoldierContext, useSoldierContext] = createProvidedContext<{ soldier: SoldierInstance }>(
  'Missing SoldierContextProvider',
);

interface SoldierProviderProps {
  data: FragmentOf<typeof soldierProviderFragment>;
  children: ReactNode;
}

/** Hands the service calendar of one soldier to the settings and details screens. */
export function SoldierProvider({ data, children }: SoldierProviderProps) {
  const soldier = createSoldierInstance(readFragment(soldierProviderFragment, data));
  return <SoldierContext value={{ soldier }}>{children}</SoldierContext>;
}

export const [IsRepresentativeSoldierContext, useIsRepresentativeSoldierContext] = createProvidedContext<{
  isRepresentativeSoldier: boolean;
}>('Missing IsRepresentativeSoldierContextProvider');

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
  /** The moment that all figures speak of. Without it each reads the clock. */
  now?: Date;
  children: ReactNode;
}

/** Hands the service calendar of one soldier to the settings and details screens. */
export function SoldierProvider({ data, now, children }: SoldierProviderProps) {
  const soldier = createSoldierInstance(readFragment(soldierProviderFragment, data), now);
  return <SoldierContext value={{ soldier }}>{children}</SoldierContext>;
}

export const [IsRepresentativeSoldierContext, useIsRepresentativeSoldierContext] = createProvidedContext<{
  isRepresentativeSoldier: boolean;
}>('Missing IsRepresentativeSoldierContextProvider');

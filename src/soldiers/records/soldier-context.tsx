import { createContext, type ReactNode, use } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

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

const SoldierContext = createContext<{ soldier: SoldierInstance } | null>(null);

interface SoldierProviderProps {
  data: FragmentOf<typeof soldierProviderFragment>;
  children: ReactNode;
}

/** Hands the service calendar of one soldier to the settings and details screens. */
export function SoldierProvider({ data, children }: SoldierProviderProps) {
  const soldier = createSoldierInstance(readFragment(soldierProviderFragment, data));
  return <SoldierContext value={{ soldier }}>{children}</SoldierContext>;
}

export function useSoldierContext() {
  const value = use(SoldierContext);
  if (!value) throw new Error('Missing SoldierContextProvider');
  return value;
}

export const IsRepresentativeSoldierContext = createContext<{ isRepresentativeSoldier: boolean } | null>(
  null,
);

export function useIsRepresentativeSoldierContext() {
  const value = use(IsRepresentativeSoldierContext);
  if (!value) throw new Error('Missing IsRepresentativeSoldierContextProvider');
  return value;
}

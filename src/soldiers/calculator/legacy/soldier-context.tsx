import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';

import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';
import { themeIdOf, ThemeIdStyleMap } from '@/soldiers/records/themes';

import { usePresentCongratsFragment } from '../congrats/use-present-congrats';
import { getKoreaStartOfDay } from '@/soldiers/status/korea-midnight';
import { SoldierStatusStoreProvider } from '@/soldiers/status/soldier-status-store';

export const soldierProviderFragment = graphql(
  `
    fragment SoldierProviderFragment on SoldierV2 {
      id
      name
      themeId
      profileImageUrl
      profileProduct {
        id
        imageUrl
      }
      ...CreateSoldierInstanceFragment
      ...UsePresentCongratsFragment
    }
  `,
  [createSoldierInstanceFragment, usePresentCongratsFragment],
);

interface SoldierContextValue {
  data: ResultOf<typeof soldierProviderFragment>;
  soldier: ReturnType<typeof createSoldierInstance>;
  /** The place of the soldier's page in the pager. */
  index: number;
}

const SoldierContext = createContext<SoldierContextValue | null>(null);

interface SoldierProviderProps {
  data: FragmentOf<typeof soldierProviderFragment>;
  index: number;
  children: ReactNode;
}

export function SoldierProvider({ data: masked, index, children }: SoldierProviderProps) {
  const data = readFragment(soldierProviderFragment, masked);
  const soldier = createSoldierInstance(data);

  return (
    <SoldierStatusStoreProvider
      initialIsInMilitaryService={soldier.isInMilitaryService()}
      initialIsBeforeEnlistment={getKoreaStartOfDay() < soldier.startDate()}
    >
      <SoldierContext value={{ data, soldier, index }}>
        <View className="flex-1" style={ThemeIdStyleMap[themeIdOf(data.themeId)]}>
          {children}
        </View>
      </SoldierContext>
    </SoldierStatusStoreProvider>
  );
}

export function useSoldierContext() {
  const value = use(SoldierContext);
  if (!value) throw new Error('Missing SoldierContextProvider');
  return value;
}

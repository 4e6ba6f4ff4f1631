/*
 * Turns one soldier's GraphQL data into everything a legacy calculator page reads. SoldierProvider
 * unmasks the fragment once, builds the soldier instance from it for SoldierPageProvider, and
 * shares the plain record through a second context. Components below take raw fields such as the
 * name from useSoldierRecord, and computed dates and ranks from the instance.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';
import { themeIdOf, ThemeIdStyleMap } from '@/soldiers/records/themes';
import { SoldierPageProvider } from '@/soldiers/status/soldier-page';

import { usePresentCongratsFragment } from '../congrats/use-present-congrats';
import { profileImageFragment } from '../profile-image';

export const soldierProviderFragment = graphql(
  `
    fragment SoldierProviderFragment on SoldierV2 {
      id
      name
      themeId
      ...CreateSoldierInstanceFragment
      ...ProfileImageFragment
      ...UsePresentCongratsFragment
    }
  `,
  [createSoldierInstanceFragment, profileImageFragment, usePresentCongratsFragment],
);

/** The record behind the page's soldier. */
const [SoldierRecordContext, useSoldierRecord] = createProvidedContext<
  ResultOf<typeof soldierProviderFragment>
>('Missing SoldierContextProvider');
export { useSoldierRecord };

interface SoldierProviderProps extends PropsWithChildren {
  data: FragmentOf<typeof soldierProviderFragment>;
  index: number;
}

/**
 * Instance and record come from the same `data`, so the two contexts describe the same soldier.
 * The themed View sits inside both and wraps the children, which puts the soldier's theme style
 * above the whole page.
 */
export function SoldierProvider({ data, index, children }: SoldierProviderProps) {
  const record = readFragment(soldierProviderFragment, data);
  return (
    <SoldierPageProvider soldier={createSoldierInstance(record)} index={index}>
      <SoldierRecordContext value={record}>
        <View className="flex-1" style={ThemeIdStyleMap[themeIdOf(record.themeId)]}>
          {children}
        </View>
      </SoldierRecordContext>
    </SoldierPageProvider>
  );
}

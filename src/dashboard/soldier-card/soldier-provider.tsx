/*
 * Gives one soldier's page its surroundings. The masked data is read once, turned into a soldier
 * instance and provided together with the page's index, and the children are drawn inside a View
 * styled for the soldier's theme.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';
import { dashboardThemeIdStyleMap, themeIdOf } from '@/soldiers/records/themes';
import { SoldierPageProvider } from '@/soldiers/status/soldier-page';

export const soldierProviderInDashboardFragment = graphql(
  `
    fragment SoldierProviderInDashboardFragment on SoldierV2 {
      id
      themeId
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

interface SoldierProviderProps extends PropsWithChildren {
  data: FragmentOf<typeof soldierProviderInDashboardFragment>;
  /** The place of the soldier's page. */
  index: number;
}

/** What a page stands on: the soldier's calendar, status and colours. */
export function SoldierProvider({ data, index, children }: SoldierProviderProps) {
  // The record has two uses: whole, it makes the instance, and its themeId, passed through
  // themeIdOf, is the key into the style map.
  const record = readFragment(soldierProviderInDashboardFragment, data);
  return (
    <SoldierPageProvider soldier={createSoldierInstance(record)} index={index}>
      <View style={dashboardThemeIdStyleMap[themeIdOf(record.themeId)]}>{children}</View>
    </SoldierPageProvider>
  );
}

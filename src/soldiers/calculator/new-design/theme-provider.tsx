/*
 * Wraps a page in a View whose style is chosen by the soldier's theme.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { calculatorThemeIdStyleMap, themeIdOf } from '@/soldiers/records/themes';

export const ThemeProviderFragment = graphql(`
  fragment ThemeProviderFragment on SoldierV2 {
    id
    themeId
  }
`);

interface ThemeProviderProps extends PropsWithChildren {
  data: FragmentOf<typeof ThemeProviderFragment>;
}

/** Gives a page its soldier's colours. */
export function ThemeProvider({ data, children }: ThemeProviderProps) {
  // The stored themeId passes through themeIdOf before it indexes the style map; looking it up
  // directly would skip that step and could find no entry.
  const { themeId } = readFragment(ThemeProviderFragment, data);
  return <View style={calculatorThemeIdStyleMap[themeIdOf(themeId)]}>{children}</View>;
}

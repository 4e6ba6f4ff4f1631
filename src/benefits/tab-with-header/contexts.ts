import type { SharedValue } from 'react-native-reanimated';

import { createProvidedContext } from '@/frame/storage/provided';

export interface RestingPoint {
  tabKey: string | undefined;
  y: number;
}

interface RootContextValue {
  /** Of the whole tab view. */
  tabHeight: number;
  headerHeight: number;
  tabBarHeight: number;
  /** The room that the pages leave at their top: header and tab bar. */
  contentInset: number;
  /** The shown list's offset. The header stands by it. */
  currentScrollY: SharedValue<number>;
  focusedTabKey: SharedValue<string | undefined>;
  /** Where the last movement has come to rest, for the lists of the other tabs to follow. */
  restingPoint: SharedValue<RestingPoint>;
  /** Where a drag of the header leads the shown list. */
  draggedTo: SharedValue<number>;
  /** Counts the times that the header was pulled down to refresh the shown list. */
  refreshPulls: SharedValue<number>;
}

export const [RootContext, useRootContext] = createProvidedContext<RootContextValue>(
  'useRootContext must be used within Root',
);

/** The key of the tab whose page this is. */
export const [TabKeyContext, useTabKeyContext] = createProvidedContext<string>(
  'useTabKeyContext must be used within a Tab',
);

/*
 * Wraps one page of the pager in its own status store, its index and its soldier, so that whatever
 * is inside can read them without props. The index hook is exported for the page's content.
 */
import type { PropsWithChildren } from 'react';

import { createProvidedContext } from '@/frame/storage/provided';
import { SoldierContext, type SoldierInstance } from '@/soldiers/records/soldier-context';
import { getKoreaStartOfDay } from '@/frame/clock/korea-midnight';

import { SoldierStatusStoreProvider } from './soldier-status-store';

const [SoldierPageIndexContext, useSoldierPageIndex] = createProvidedContext<number>(
  'Missing SoldierPageProvider',
);
export { useSoldierPageIndex };

interface SoldierPageProviderProps extends PropsWithChildren {
  soldier: SoldierInstance;
  /** The place of the soldier's page in the pager. */
  index: number;
}

/** What every page of a pager of soldiers stands on. */
export function SoldierPageProvider({ soldier, index, children }: SoldierPageProviderProps) {
  // Seeds the store by the same rules as its later refreshes. The comparison is strict: a start
  // date equal to today's Korean midnight no longer counts as before enlistment.
  return (
    <SoldierStatusStoreProvider
      initialIsInMilitaryService={soldier.isInMilitaryService()}
      initialIsBeforeEnlistment={getKoreaStartOfDay() < soldier.startDate()}
    >
      <SoldierPageIndexContext value={index}>
        <SoldierContext value={{ soldier }}>{children}</SoldierContext>
      </SoldierPageIndexContext>
    </SoldierStatusStoreProvider>
  );
}

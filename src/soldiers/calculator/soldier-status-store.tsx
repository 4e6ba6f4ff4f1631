import { useFocusEffect } from 'expo-router';
import { type PropsWithChildren, useCallback, useEffect, useRef, useState } from 'react';
import { createStore } from 'zustand';

import { watchForeground } from '@/device/foreground';
import type { CareerSoldier } from '@/service-calendar/career-soldier';
import type { GeneralSoldier } from '@/service-calendar/general-soldier';

import { useFocusStatusContext } from './focus-status';
import { getKoreaStartOfDay, useKoreaMidnightInterval } from './korea-midnight';
import { createStoreContext } from './store-context';

interface SoldierStatus {
  isInMilitaryService: boolean;
  isBeforeEnlistment: boolean;
  /** The Korean day of the last refresh. Always a new object: its readers draw at every refresh. */
  midnightTimestamp: Date | undefined;
}

const { StoreContext, useStoreApi, useStoreContext } = createStoreContext<SoldierStatus>(
  'SoldierStatusStoreProvider',
);

interface SoldierStatusStoreProviderProps extends PropsWithChildren {
  initialIsInMilitaryService?: boolean;
  initialIsBeforeEnlistment?: boolean;
}

/** Holds what changes with the day about one soldier. */
export function SoldierStatusStoreProvider({
  children,
  initialIsInMilitaryService = false,
  initialIsBeforeEnlistment = false,
}: SoldierStatusStoreProviderProps) {
  const [store] = useState(() =>
    createStore<SoldierStatus>(() => ({
      isInMilitaryService: initialIsInMilitaryService,
      isBeforeEnlistment: initialIsBeforeEnlistment,
      midnightTimestamp: undefined,
    })),
  );
  return <StoreContext value={store}>{children}</StoreContext>;
}

export const useIsInMilitaryService = () => useStoreContext((state) => state.isInMilitaryService);
export const useIsBeforeEnlistment = () => useStoreContext((state) => state.isBeforeEnlistment);
export const useMidnightTimestamp = () => useStoreContext((state) => state.midnightTimestamp);

/**
 * A figure of the day: worked out again at every refresh. A soldier answers by the clock, but the React compiler
 * takes the same soldier for the same answer: it leaves this hook alone.
 */
export function useDayFigure<Figure>(figure: () => Figure) {
  'use no memo';
  useMidnightTimestamp();
  return figure();
}

interface SoldierPosition {
  soldier: GeneralSoldier | CareerSoldier;
  index: number;
  /** The page in view. */
  page: number;
}

/** Keeps the soldier in view right: over midnight, back on the screen, back in the app. */
export function useSoldierStatusSubscription({ soldier, index, page }: SoldierPosition) {
  const { isFocused } = useFocusStatusContext();
  const { setState } = useStoreApi();
  const shownDay = useRef(getKoreaStartOfDay().getTime());

  // The focus effect runs anew whenever it gets another function: it must change with these values alone.
  const refresh = useCallback(() => {
    const today = getKoreaStartOfDay();
    // Only the page in view does the work. Its neighbours follow the day, or a swipe would show yesterday's figures.
    if (!isFocused || (page !== index && shownDay.current === today.getTime())) return;
    shownDay.current = today.getTime();
    setState({
      isInMilitaryService: soldier.isInMilitaryService(),
      isBeforeEnlistment: today < soldier.startDate(),
      midnightTimestamp: today,
    });
  }, [index, isFocused, page, setState, soldier]);

  useKoreaMidnightInterval(refresh);
  useFocusEffect(refresh);
  useEffect(() => watchForeground({ onReturn: refresh }), [refresh]);
}

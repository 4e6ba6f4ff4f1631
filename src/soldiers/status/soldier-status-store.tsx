import { useCallback, useRef } from 'react';

import { createProvidedStore } from '@/frame/storage/provided';
import type { CareerSoldier } from '@/service-calendar/career-soldier';
import type { GeneralSoldier } from '@/service-calendar/general-soldier';
import { useDayRefresh } from '@/frame/clock/day-refresh';
import { getKoreaStartOfDay } from '@/frame/clock/korea-midnight';

import { useFocusStatusContext } from './focus-status';

interface SoldierStatus {
  isInMilitaryService: boolean;
  isBeforeEnlistment: boolean;
  /** The Korean day of the last refresh. Always a new object: its readers draw at every refresh. */
  midnightTimestamp: Date | undefined;
}

interface InitialStatus {
  initialIsInMilitaryService?: boolean;
  initialIsBeforeEnlistment?: boolean;
}

const { Provider, useSelect, useStoreApi } = createProvidedStore<SoldierStatus, InitialStatus>(
  'Missing SoldierStatusStoreProvider',
  ({ initialIsInMilitaryService = false, initialIsBeforeEnlistment = false }) =>
    () => ({
      isInMilitaryService: initialIsInMilitaryService,
      isBeforeEnlistment: initialIsBeforeEnlistment,
      midnightTimestamp: undefined,
    }),
);

/** Holds what changes with the day about one soldier. */
export const SoldierStatusStoreProvider = Provider;

export const useIsInMilitaryService = () => useSelect((state) => state.isInMilitaryService);
export const useIsBeforeEnlistment = () => useSelect((state) => state.isBeforeEnlistment);
export const useMidnightTimestamp = () => useSelect((state) => state.midnightTimestamp);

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

  useDayRefresh(refresh);
}
